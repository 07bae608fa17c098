/*
 * Joins a survey to the frame of the flow after joining. The caller names the survey, its place in
 * the flow and the route that follows; once `ClubSurvey` calls `nextStep`, the page navigates
 * there.
 */
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { ClubSurvey } from "@/ui/components/survey/ClubSurvey";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { PageHeader } from "@/ui/elements/text/Headers";
import { PostJoinPage } from "./PostJoinPage";

type PostJoinQuestionProps = {
  surveyId: number;
  question: string;
  /**
   * Counted against the total in `PostJoinPage`, which is 5, or 7 with the new questions.
   */
  step: number;
  multipleChoice?: boolean;
  isNameless?: boolean;
  /**
   * Typed as a route name, so a misspelt page fails to compile.
   */
  next: RouteName;
};

/** One question to a new member. */
export const PostJoinQuestion = ({
  surveyId,
  question,
  step,
  multipleChoice,
  isNameless,
  next,
}: PostJoinQuestionProps) => {
  const { navigate } = useAppNavigation();
  return (
    <PostJoinPage step={step}>
      <PageSection top={20}>
        <PageHeader top={0} bottom={0}>
          {question}
        </PageHeader>
        <ClubSurvey
          id={surveyId}
          multipleChoice={multipleChoice}
          isNameless={isNameless}
          buttonText="Next"
          nextStep={() => navigate(next)}
        />
      </PageSection>
    </PostJoinPage>
  );
};
