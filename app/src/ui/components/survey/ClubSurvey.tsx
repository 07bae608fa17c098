import { useState } from "react";
import { surveyApi } from "@/api/surveyApi";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import type { Survey } from "@/types";
import { SurveyForm, type SurveyFormProps } from "./SurveyForm";

/** A survey of the club by its number. If its questions can't be read, the button still leads on. */
export const ClubSurvey = ({ id, ...question }: SurveyFormProps & { id: number }) => {
  const [survey, setSurvey] = useState<Survey>();
  useAsyncEffect(async () => {
    const read = await tryRead("The survey did not load", () => surveyApi.getSurvey(id));
    return () => setSurvey(read);
  }, [id]);
  return <SurveyForm {...question} survey={survey} />;
};
