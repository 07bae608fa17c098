import type { ReadingChallengeStats } from "@/types";

/** What a badge is called where it can't be seen: "Book Boss, 3 of 15 books". */
export const badgeLabel = ({ current, goal, designMetaData }: ReadingChallengeStats) => {
  const { challengeName = "", type = "" } = designMetaData ?? {};
  const count = current == null || goal == null ? "" : `${current} of ${goal} ${type}`.trim();
  return [challengeName, count].filter(Boolean).join(", ");
};
