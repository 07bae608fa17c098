/*
 * Fits the shared display of the member's own rating with the 2024 badge status and a notice for a
 * book marked as not read.
 */
import { NotReadNotice, OwnRating } from "../rating/OwnRating";
import { ChallengeStatus } from "./ChallengeStatus";

export const DidNotReadBlock = () => (
  <NotReadNotice title="You didn’t read this book!">
    This book was added to the Books you haven't read page. You can go to this page to rate this book at any
    time.
  </NotReadNotice>
);

export const MyBookRating = () => (
  <OwnRating notReadBlock={<DidNotReadBlock />} status={<ChallengeStatus />} editSize={16} />
);
