/*
 * Turns one survey record into the control for its type and reports changes through
 * `handleChange`. Options read their state from `selectedQuestions` and text fields from
 * `surveyResponses`, both by the record's id, so the answers live in the parent.
 */
import { StyleSheet } from "react-native";
import type { SurveyQuestionRecord, SurveyQuestionType } from "@/types";
import { Checkbox } from "@/ui/elements/form/Checkbox";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { Input } from "@/ui/elements/form/Input";
import { RadioButton } from "./RadioButton";

/**
 * The value depends on the type: true or false from a checkbox, true from a radio button, and the
 * whole current text from a field. Only radio buttons pass the name.
 */
export type ChangeAnswer = (
  id: number,
  type: SurveyQuestionType,
  value: boolean | string,
  name?: string,
) => void;

type SurveyQuestionProps = {
  question: SurveyQuestionRecord;
  selectedQuestions: number[];
  surveyResponses: Readonly<Record<number, string>>;
  handleChange: ChangeAnswer;
};

/** One option or text field of a survey. */
export const SurveyQuestion = ({
  question: { id, name, type },
  selectedQuestions,
  surveyResponses,
  handleChange,
}: SurveyQuestionProps) => {
  const isSelected = selectedQuestions.includes(id);
  // A question with no stored text yet, as when the survey loaded after the first render, starts
  // with an empty field.
  const text = surveyResponses[id] ?? "";
  const changeText = (typed: string) => handleChange(id, type, typed);

  if (type === "checkbox") {
    return (
      <Checkbox
        initialValue={isSelected}
        fontSize={16}
        action={(isTicked) => handleChange(id, type, isTicked)}
      >
        {name}
      </Checkbox>
    );
  }
  if (type === "radio") {
    return (
      <RadioButton isActive={isSelected} action={(isPicked) => handleChange(id, type, isPicked, name)}>
        {name}
      </RadioButton>
    );
  }
  if (type === "text")
    return <Input label={name} placeholder={name} value={text} onChangeText={changeText} />;
  if (type === "textarea") {
    return (
      <DynamicInput
        placeholder="Please specify"
        accessibilityLabel={name}
        value={text}
        onChangeText={changeText}
        custom={styles.field}
      />
    );
  }
  // A type without a control here takes up no field and raises no error.
  return null;
};

const styles = StyleSheet.create({
  // The field keeps room for an error, which a survey never shows.
  field: { marginBottom: -24 },
});
