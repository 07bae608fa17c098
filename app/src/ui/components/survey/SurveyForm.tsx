import { surveyApi } from "@/api/surveyApi";
import type { Survey } from "@/types";
import { SurveyQuestions, type SurveyQuestionsProps } from "./SurveyQuestions";

export type SurveyFormProps = Omit<
  SurveyQuestionsProps,
  "surveyId" | "surveyName" | "surveyQuestions" | "setSurveyResponse"
> & {
  /** Sends the answer without the survey's name: the club knows this survey by its number alone. */
  isNameless?: boolean;
};

/** Shows the questions of a survey and sends the answer. While the survey is loading there is only the button. */
export const SurveyForm = ({
  survey,
  isNameless = false,
  ...question
}: SurveyFormProps & { survey: Survey | undefined }) => {
  const { parents, children } = survey?.surveyQuestions ?? {};
  return (
    <SurveyQuestions
      {...question}
      surveyId={survey?.id}
      surveyName={isNameless ? undefined : survey?.name}
      surveyQuestions={{ parents: parents ?? [], children: children ?? [] }}
      setSurveyResponse={(answer) => void surveyApi.setSurveyResponse(answer)}
    />
  );
};
