/*
 * Shows the challenge links, except to prospects, who get nothing.
 */
import { ChallengeLinks } from "../ChallengeLinks";

export const RCBottomLinksBlock = ({ canJoin }: { canJoin: boolean }) =>
  canJoin ? null : <ChallengeLinks hasPastVictories booksNotRead="booksNotRead2025" />;
