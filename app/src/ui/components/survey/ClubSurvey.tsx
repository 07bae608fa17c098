import { useState } from "react";
import { surveyApi } from "@/api/surveyApi";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import type { Survey } from "@/types";
import { SurveyQuestions, type SurveyQuestionsProps } from "./SurveyQuestions";

type ClubSurveyProps = Omit<
  SurveyQuestionsProps,
  "surveyId" | "surveyName" | "surveyQuestions" | "setSurveyResponse"
> & { id: number };

/** A survey of the club by its number. Without its questions, too, the button leads on. */
export const ClubSurvey = ({ id, ...question }: ClubSurveyProps) => {
  const [survey, setSurvey] = useState<Survey>();
  useAsyncEffect(async () => {
    const read = await tryRead("The survey did not load", () => surveyApi.getSurvey(id));
    return () => setSurvey(read);
  }, [id]);
  const { parents = [], children = [] } = survey?.surveyQuestions ?? {};
  return (
    <SurveyQuestions
      key={survey?.id}
      {...question}
      surveyId={survey?.id}
      surveyName={survey?.name}
      surveyQuestions={{ parents, children }}
      setSurveyResponse={(answer) => void surveyApi.setSurveyResponse(answer)}
    />
  );
};
