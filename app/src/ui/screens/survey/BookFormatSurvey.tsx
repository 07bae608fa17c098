/*
 * Shows the second survey question and lets the route's `showThirdSurvey` decide whether a third
 * one follows or the survey ends at home.
 */
import { useRoute } from "@react-navigation/native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { SurveyPage } from "./SurveyPage";
import { useSurvey } from "./useSurvey";

export const BookFormatSurvey = () => {
  const { navigate, goHome } = useAppNavigation();
  const survey = useSurvey(42);
  // Without params the flag is false: the counter reads "2 of 2", the button "Submit".
  const { showThirdSurvey = false } = (useRoute().params ?? {}) as { showThirdSurvey?: boolean };
  return (
    <SurveyPage
      survey={survey}
      headline="How do you plan on bookworming with us?"
      dek="Please select one option."
      buttonText={showThirdSurvey ? "Next" : "Submit"}
      step={2}
      steps={showThirdSurvey ? 3 : 2}
      nextStep={() => {
        if (showThirdSurvey) navigate("audiobooksPlatform", { transition: "fadeIn" });
        else goHome();
      }}
    />
  );
};
