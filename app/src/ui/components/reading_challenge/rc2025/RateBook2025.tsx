/*
 * Sets the rating form up for 2025. The label and status follow the spread, so callers can't
 * override them.
 */
import { type RateBookProps, RatingForm } from "../rating/RatingForm";
import { ChallengeStatus2025 } from "./ChallengeStatus2025";

export const RateBook2025 = (props: RateBookProps) => (
  <RatingForm {...props} submitLabel="Submit review" Status={ChallengeStatus2025} />
);
