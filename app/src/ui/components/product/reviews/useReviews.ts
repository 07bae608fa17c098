import { useState } from "react";
import { productApi } from "@/api/productApi";
import { reviewApi } from "@/api/reviewApi";
import { useClubRead } from "@/services/useClubRead";
import type { MemberReview, RatingsDistribution, ReviewFilter } from "@/types";

interface Selection {
  filter: ReviewFilter;
  /** How many reviews are read, always from the first one on. */
  limit: number;
}

interface Shown extends Selection {
  pdpId: number;
  /** Read again with every list, so that the counts are current. */
  counts: RatingsDistribution;
  reviews: MemberReview[];
}

const step = 5;

/** The members' reviews of one book. The list on the screen stays until the newly chosen one has loaded. */
export const useReviews = (pdpId: number) => {
  const [held, setHeld] = useState<Shown>();
  const [selection, setSelection] = useState<Selection>({ filter: "loved", limit: step });
  const { filter, limit } = selection;
  // `undefined` while the list still belongs to another book.
  const shown = held?.pdpId === pdpId ? held : undefined;

  const readReviews = async (): Promise<Shown> => {
    const { ratingsDistribution } = await productApi.getPdp(pdpId);
    const reviews = await reviewApi.getInitialReviews(pdpId, filter, limit);
    return { ...selection, pdpId, counts: ratingsDistribution ?? {}, reviews: reviews ?? [] };
  };
  const isChosenShown = shown?.filter === filter && shown.limit === limit;
  const { answer, hasFailed } = useClubRead(["reviews", pdpId, filter, limit], readReviews, {
    isWanted: !isChosenShown,
  });
  if (answer && !isChosenShown) setHeld(answer);
  // After a failure the selected rating is again that of the list on the screen.
  if (hasFailed && shown && !isChosenShown) setSelection({ filter: shown.filter, limit: shown.limit });

  const isLoadingMore = shown !== undefined && shown.filter === filter && shown.limit < limit;
  return {
    shown,
    filter,
    isLoadingMore,
    loadMore: () => {
      if (!isLoadingMore) setSelection({ filter, limit: limit + step });
    },
    /** The active filter chosen again, or none, shows the reviews of every rating. */
    choose: (next: ReviewFilter | null) =>
      setSelection({ filter: next && next !== filter ? next : "all", limit: step }),
  };
};
