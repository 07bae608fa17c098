/*
 * Shows the third and last survey question, the one that takes several answers, and leads home as
 * its next step.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { SurveyPage } from "./SurveyPage";
import { useSurvey } from "./useSurvey";

export const AudiobooksPlatformSurvey = () => {
  const { goHome } = useAppNavigation();
  return (
    <SurveyPage
      survey={useSurvey(43)}
      headline="Where are you currently listening to audiobooks?"
      dek="Select all that apply."
      multipleChoice
      buttonText="Submit"
      step={3}
      steps={3}
      nextStep={goHome}
    />
  );
};
