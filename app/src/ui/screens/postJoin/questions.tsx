/*
 * Defines the questions between the confirmation, which is step 1, and the avatar choice. Each
 * page names its successor, so the order of the flow lives in the `next` values and must agree
 * with the `step` numbers.
 */
import { PostJoinQuestion } from "./PostJoinQuestion";
import { useHasNewQuestions } from "./useHasNewQuestions";
import { useHoldPrompts } from "./useHoldPrompts";

export const PostJoinSurvey = () => {
  useHoldPrompts();
  return (
    <PostJoinQuestion
      surveyId={1}
      question="How did you hear about us?"
      step={2}
      multipleChoice
      isNameless
      next="postJoinSurveyTwo"
    />
  );
};

/**
 * Here the flow forks: with the new questions it runs through steps 4 to 6, otherwise straight to
 * the avatar. `PostJoinPage` reads the same hook for its total.
 */
export const PostJoinSurveyTwo = () => {
  useHoldPrompts();
  return (
    <PostJoinQuestion
      surveyId={21}
      question="How long did you consider RDVN before joining?"
      step={3}
      isNameless
      next={useHasNewQuestions() ? "tourlark" : "chooseAvatar"}
    />
  );
};

export const Tourlark = () => (
  <PostJoinQuestion
    surveyId={30}
    question="Are you interested in our podcast, Tourlark?"
    step={4}
    next="audiobooksPref"
  />
);

export const AudiobooksPref = () => (
  <PostJoinQuestion surveyId={31} question="Are you interested in audiobooks?" step={5} next="occupation" />
);

export const Occupation = () => (
  <PostJoinQuestion
    surveyId={32}
    question="Which of the following best describes your current occupation or industry?"
    step={6}
    next="chooseAvatar"
  />
);
