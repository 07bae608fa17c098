/*
 * Lists the top-level options with their nested questions, keeps the answers in one state object
 * and submits them with the button. Each change goes through `handleChange` to a function of
 * surveyState that returns the next state, and the ids derived from it decide what is marked and
 * what is unfolded. On submit the encoded answer goes to `setSurveyResponse`, and then `nextStep`
 * runs, even when there was no survey id to send with.
 */
import { useRef, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { DOUBLE_TAP_MS } from "@/services/wait";
import type { SurveyQuestionLists, SurveyResponse } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Error as ErrorBanner } from "@/ui/elements/form/Error";
import { SurveyHeader } from "./SurveyHeader";
import { type ChangeAnswer, SurveyQuestion } from "./SurveyQuestion";
import {
  changeCheckbox,
  changeText,
  childrenOf,
  encodeResponse,
  flaggedIds,
  pickRadio,
  startSurvey,
} from "./surveyState";

export type SurveyQuestionsProps = {
  /** Absent while the survey is loading; an answer without it is not sent. */
  surveyId?: number;
  surveyName?: string;
  surveyQuestions: SurveyQuestionLists;
  setSurveyResponse: (answer: SurveyResponse) => void;
  /** Gets the name of the first selected top-level option. */
  nextStep: (label?: string) => void;
  buttonText: string;
  headline?: string;
  dek?: string;
  noDek?: boolean;
  multipleChoice?: boolean;
  mustComplete?: boolean;
  /**
   * Limits checkboxes only, counting nested ones as well. Absent or 0 means no limit.
   */
  maxChoice?: number;
  customStyle?: StyleProp<ViewStyle>;
};

/** Shows one survey of the server and hands over the answer. The member goes on without waiting for the response. */
export const SurveyQuestions = ({
  surveyId,
  surveyName,
  surveyQuestions,
  setSurveyResponse,
  nextStep,
  buttonText,
  headline,
  dek,
  noDek = false,
  multipleChoice = false,
  mustComplete = false,
  maxChoice,
  customStyle,
}: SurveyQuestionsProps) => {
  // Seeds the state from the lists of the first render only. Questions that arrive later are not
  // seeded, and their ids join the state as the member answers.
  const [state, setState] = useState(() => startSurvey(surveyQuestions));
  // A ref, because noting the time of a press needs no new render. Starting at 0 lets the first
  // press through.
  const submittedAt = useRef(0);
  const selectedQuestions = flaggedIds(state.selectedQuestions);
  const openQuestions = flaggedIds(state.openQuestions);

  // Works from the last state rather than the rendered one, so that changes made before the next
  // render build on each other.
  const handleChange: ChangeAnswer = (id, type, value, name) =>
    setState((last) => {
      if (type === "checkbox") {
        return changeCheckbox(last, surveyQuestions, { id, isTicked: value === true, maxChoice });
      }
      return type === "radio"
        ? pickRadio(last, surveyQuestions, { id, name })
        : changeText(last, id, String(value));
    });

  const count = selectedQuestions.length;
  // Without `mustComplete` an empty answer may be submitted. With it, several choices need at
  // least one selected option and a single choice needs exactly one; typed text doesn't count.
  const isComplete = !mustComplete || (multipleChoice ? count > 0 : count === 1);

  const captureSurveyData = () => {
    // A second press within `DOUBLE_TAP_MS` would otherwise send the answer and move on twice.
    if (Date.now() - submittedAt.current < DOUBLE_TAP_MS) return;
    submittedAt.current = Date.now();
    if (surveyId) {
      setSurveyResponse({
        surveyId,
        response: encodeResponse(state),
        source: "app",
        surveyName,
        klaviyoResponse: state.klaviyoResponse,
      });
    }
    // "First" follows the order of the flags, not of the presses: with 15, 12, 11 seeded, pressing
    // Time and then Price gives "Price". The label is undefined when nothing is selected or the
    // first id is not a top-level one.
    nextStep(surveyQuestions.parents.find(({ id }) => id === selectedQuestions[0])?.name);
  };

  // Used when `dek` is absent or empty; `noDek` removes the line altogether.
  const defaultDek = multipleChoice ? "Select all that apply." : "Please select one option.";
  const answers = { selectedQuestions, surveyResponses: state.surveyResponses, handleChange };
  return (
    <View style={customStyle}>
      {state.error && <ErrorBanner>{state.error}</ErrorBanner>}
      {headline && <SurveyHeader hed={headline} dek={noDek ? undefined : dek || defaultDek} />}
      <View style={styles.options}>
        {surveyQuestions.parents.map((question) => {
          // Nested questions stay rendered while their option is closed and are only hidden by
          // style.
          const children = childrenOf(surveyQuestions, question.id);
          return (
            <View key={question.id}>
              <SurveyQuestion question={question} {...answers} />
              {children.length > 0 && (
                <View style={[styles.children, !openQuestions.includes(question.id) && styles.hidden]}>
                  {children.map((child) => (
                    <SurveyQuestion key={child.id} question={child} {...answers} />
                  ))}
                </View>
              )}
            </View>
          );
        })}
      </View>
      <View style={styles.action}>
        <Button
          isFullWidth
          isDisabled={state.error !== null || !isComplete}
          accessibilityLabel={buttonText}
          onPress={captureSurveyData}
        >
          {buttonText}
        </Button>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  options: { marginTop: 24, gap: 24 },
  children: { marginTop: 24, marginLeft: 28, gap: 24 },
  hidden: { display: "none" },
  action: { marginTop: 24 },
});
