/*
 * Gives the survey questions their common page: a scrolling frame with room for the keyboard, and
 * in it a form with a counter below. `SurveyFrame` can also stand alone, as it does for the
 * introduction and the spinner of `PostCycleSurvey`.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { KeyboardScrollView } from "@/platform/keyboard";
import type { Survey } from "@/types";
import { SurveyForm, type SurveyFormProps } from "@/ui/components/survey/SurveyForm";
import { FootRoom } from "@/ui/containers/frames/FootRoom";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ScreenCounter } from "./ScreenCounter";

/** The frame of the questions after a month's answer. */
export const SurveyFrame = ({ children }: { children: ReactNode }) => {
  // The insets pad the content and not the page, so the white ground reaches the edges of the
  // screen.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ErrorBoundary>
      <KeyboardScrollView
        style={look.page}
        contentContainerStyle={{ paddingTop: top, paddingBottom: bottom }}
      >
        <PageSection top={56} bottom={0}>
          {children}
        </PageSection>
        <FootRoom />
      </KeyboardScrollView>
    </ErrorBoundary>
  );
};

/**
 * The texts and `nextStep` go to the form untouched. `multipleChoice` also sets the limit: without
 * it `maxChoice` is 1, with it there is none. `survey` is undefined while it is being read.
 */
type SurveyPageProps = Pick<
  SurveyFormProps,
  "headline" | "dek" | "buttonText" | "nextStep" | "multipleChoice"
> & { survey: Survey | undefined; step: number; steps: number };

/** One question with its place among the others. */
export const SurveyPage = ({ survey, step, steps, ...question }: SurveyPageProps) => (
  <SurveyFrame>
    <SurveyForm
      {...question}
      survey={survey}
      mustComplete
      maxChoice={question.multipleChoice ? undefined : 1}
    />
    <ScreenCounter currentScreen={step} totalScreens={steps} top={16} />
  </SurveyFrame>
);

const look = StyleSheet.create({ page: { flex: 1, backgroundColor: ColorPalette.white } });
