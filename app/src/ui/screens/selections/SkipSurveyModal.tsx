import { useIsFocused } from "@react-navigation/native";
import { shuffle } from "es-toolkit/array/shuffle";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Keyboard, type ScrollView } from "react-native";
import { surveyApi } from "@/api/surveyApi";
import { latePart } from "@/navigation/latePart";
import { JUMP_MS, KeyboardScrollView, showFocusedField } from "@/platform/keyboard";
import { logger } from "@/services/logger";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import type { Survey, SurveyQuestionLists } from "@/types";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";

const SurveyQuestions = latePart(
  async () => (await import("@/ui/components/survey/SurveyQuestions")).SurveyQuestions,
);

const SKIP_SURVEY = 29;

/** Shuffles the reasons, so that none is picked for its place. Those with a `priority` stay last. */
const inAskingOrder = ({ parents, children }: SurveyQuestionLists): SurveyQuestionLists => ({
  parents: [
    ...shuffle((parents ?? []).filter(({ priority }) => !priority)),
    ...(parents ?? []).filter(({ priority }) => priority),
  ],
  children: children ?? [],
});

type SkipSurveyModalProps = { showModal: boolean; closeAction: () => void };

/** Asks for the reason after a skip. Only an answer closes it. */
export const SkipSurveyModal = ({ showModal, closeAction }: SkipSurveyModalProps) => {
  const dispatch = useAppDispatch();
  const [survey, setSurvey] = useState<Survey>();
  const [hasForm, setHasForm] = useState(false);
  const scroller = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // After a slow skip the member may be on another page, which the question would cover.
  const isInFront = useIsFocused();
  const isAsked = showModal && isInFront;

  const goOn = () => {
    closeAction();
    timer.current = setTimeout(() => dispatch(setTempData({ postSkipSurvey: "completed" })), 1000);
  };

  /** Goes on to the confirmation of the skip if the survey can't be loaded. */
  const goOnWithout = useEffectEvent(() => {
    // Another read may have loaded the survey, and the member may be answering it.
    if (!survey || !hasForm) goOn();
  });
  const read = useEffectEvent(async (isAsking: () => boolean) => {
    try {
      const [loaded] = await Promise.all([
        survey ?? surveyApi.getSurvey(SKIP_SURVEY),
        // The form's code loads only after a skip, so that it doesn't slow down the home's own requests.
        isAsked && SurveyQuestions.fetch().then(() => setHasForm(true)),
      ]);
      const surveyQuestions = inAskingOrder(loaded.surveyQuestions);
      // Keeps the first answer if two reads overlap: a second one would shuffle the reasons again.
      setSurvey((held) => held ?? { ...loaded, surveyQuestions });
    } catch (error) {
      logger.error("The skip survey did not load", error);
      if (isAsking()) goOnWithout();
    }
  });
  // Read ahead of time, and once more if it is still missing when it is needed.
  useEffect(() => {
    let isAsking = isAsked;
    void read(() => isAsking);
    return () => {
      isAsking = false;
    };
  }, [isAsked]);

  useEffect(() => {
    let jump: ReturnType<typeof setTimeout>;
    const keyboard = [
      Keyboard.addListener("keyboardWillShow", () => {
        scroller.current?.scrollToEnd({ animated: true });
        clearTimeout(jump);
        jump = setTimeout(() => showFocusedField(scroller.current), JUMP_MS);
      }),
      Keyboard.addListener("keyboardWillHide", () => scroller.current?.scrollTo({ y: 0 })),
    ];
    return () => {
      clearTimeout(timer.current);
      clearTimeout(jump);
      for (const listener of keyboard) listener.remove();
    };
  }, []);

  if (!survey) return null;
  return (
    <PageModal visible={isAsked && hasForm} noHeader top={40}>
      <KeyboardScrollView ref={scroller}>
        <SurveyQuestions
          surveyId={survey.id}
          surveyQuestions={survey.surveyQuestions}
          setSurveyResponse={(answer) => void surveyApi.setSurveyResponse(answer)}
          nextStep={goOn}
          headline="What’s the top reason you’re skipping this month?"
          noDek
          buttonText="Next"
        />
      </KeyboardScrollView>
    </PageModal>
  );
};
