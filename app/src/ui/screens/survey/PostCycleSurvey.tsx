/*
 * Opens the listening survey with an introduction and then asks its first question. Until the
 * survey is read a spinner stands in, and the introduction gives way once its button is pressed.
 * The answer's label decides what `BookFormatSurvey` is told through the route, and so whether a
 * third question comes.
 */
import { useEffect, useState } from "react";
import { useWindowDimensions } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { settings } from "@/settings";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/slices/tempData";
import { Button } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { H2, P1 } from "@/ui/elements/text";
import { SurveyFrame, SurveyPage } from "./SurveyPage";
import { useSurvey } from "./useSurvey";

/**
 * Compared letter for letter with the chosen label, so these must match the survey's own wording.
 */
const listeners = ["Regularly", "On occasion"];

const Introduction = ({ onGoOn }: { onGoOn: () => void }) => {
  // A window 390 wide gives an image of 350 by 280.
  const width = useWindowDimensions().width - 40;
  return (
    <SurveyFrame>
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}surveyImages/audio_survey.png` }}
        contentFit="contain"
        style={{ width, height: width / 1.25 }}
      />
      <H2 center headingLevel={1} top={24} bottom={12}>
        Let us get to know you better.
      </H2>
      <P1 center bottom={24}>
        Answer three (very) quick questions about how you do your reading.
      </P1>
      <Button isFullWidth accessibilityLabel="LetsGo" onPress={onGoOn}>
        Let’s go
      </Button>
    </SurveyFrame>
  );
};

/** The survey about listening. The number of questions depends on whether the member listens. */
export const PostCycleSurvey = () => {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const survey = useSurvey(41);
  const [hasBegun, setHasBegun] = useState(false);
  // `void` drops the result of the dispatch, which React would otherwise take for the effect's
  // clean-up.
  useEffect(() => void dispatch(setTempData({ postCycleSurvey: true })), [dispatch]);

  // Also the state after a failed read, until `useSurvey` has led home.
  if (!survey) {
    return (
      <SurveyFrame>
        <Spinner size="medium" />
      </SurveyFrame>
    );
  }
  if (!hasBegun) return <Introduction onGoOn={() => setHasBegun(true)} />;
  // "Regularly" adds `showThirdSurvey: true` to the params. Another label, or none, spreads
  // nothing, and the next page falls back to false.
  return (
    <SurveyPage
      survey={survey}
      headline="Do you listen to audiobooks?"
      dek="Please select one option."
      buttonText="Next"
      step={1}
      steps={3}
      nextStep={(label) =>
        navigate("bookFormat", {
          transition: "fadeIn",
          ...(label && listeners.includes(label) && { showThirdSurvey: true }),
        })
      }
    />
  );
};
