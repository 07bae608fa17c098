/*
 * Gives the shared rating form its 2024 status block and submit label.
 */
import { type RateBookProps, RatingForm } from "../rating/RatingForm";
import { ChallengeStatus } from "./ChallengeStatus";

export const RateBook = (props: RateBookProps) => (
  <RatingForm {...props} submitLabel="Submit" Status={ChallengeStatus} />
);
