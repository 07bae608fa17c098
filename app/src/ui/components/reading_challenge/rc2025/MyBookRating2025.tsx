/*
 * Fills the shared view of a member's own rating with the 2025 status block and the notice for a
 * book marked as not read.
 */
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { NotReadNotice, OwnRating } from "../rating/OwnRating";
import { ChallengeStatus2025 } from "./ChallengeStatus2025";

export const DidNotReadBlock2025 = () => (
  <NotReadNotice title="You didn’t read this book.">
    This book was added to the “Books you haven't read” page. You can rate it at any time.
  </NotReadNotice>
);

/**
 * White replaces the grey that the badge row uses by default.
 */
export const MyBookRating2025 = () => (
  <OwnRating
    notReadBlock={<DidNotReadBlock2025 />}
    status={<ChallengeStatus2025 badgeMaskColor={ColorPalette.white} />}
    editSize={14}
  />
);
