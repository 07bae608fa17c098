import type { ReadingChallengeStats } from "@/types";

/** A badge's label for screen readers: "Book Boss, 3 of 15 books". */
export const badgeLabel = ({ current, goal, designMetaData }: ReadingChallengeStats) => {
  const { challengeName = "", type = "" } = designMetaData ?? {};
  const count = current == null || goal == null ? "" : `${current} of ${goal} ${type}`.trim();
  return [challengeName, count].filter(Boolean).join(", ");
};
