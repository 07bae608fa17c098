import { useEffect, useRef, useState } from "react";
import { productApi } from "@/api/productApi";
import { reviewApi } from "@/api/reviewApi";
import { logger } from "@/services/logger";
import type { MemberReview, RatingsDistribution, ReviewFilter } from "@/types";

interface Selection {
  filter: ReviewFilter;
  /** How many reviews in all, counted from the first. */
  limit: number;
}

interface Shown extends Selection {
  pdpId: number;
  /** Read anew with every list, so that the counts are those of now. */
  counts: RatingsDistribution;
  reviews: MemberReview[];
}

const step = 5;

/** The members' reviews of one book. Of overlapping loads only the last one counts. */
export const useReviews = (pdpId: number) => {
  const [shown, setShown] = useState<Shown>();
  const [selection, setSelection] = useState<Selection>({ filter: "loved", limit: step });
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const lastLoad = useRef(0);

  const load = async (next: Selection) => {
    const own = ++lastLoad.current;
    setSelection(next);
    try {
      const { ratingsDistribution } = await productApi.getPdp(pdpId);
      const reviews = await reviewApi.getInitialReviews(pdpId, next.filter, next.limit);
      if (own !== lastLoad.current) return;
      setShown({ ...next, pdpId, counts: ratingsDistribution ?? {}, reviews: reviews ?? [] });
    } catch (error) {
      logger.warn("The reviews could not be read", error);
      // The marked button goes back to what the list on the screen shows.
      if (own === lastLoad.current && shown?.pdpId === pdpId) {
        setSelection({ filter: shown.filter, limit: shown.limit });
      }
    }
    if (own === lastLoad.current) setIsLoadingMore(false);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another book is loaded with the selection in force
  useEffect(() => {
    setIsLoadingMore(false);
    void load(selection);
    return () => {
      lastLoad.current++;
    };
  }, [pdpId]);

  return {
    /** None while the book on the screen is another one than the book of the list. */
    shown: shown?.pdpId === pdpId ? shown : undefined,
    filter: selection.filter,
    isLoadingMore,
    loadMore: () => {
      if (isLoadingMore) return;
      setIsLoadingMore(true);
      void load({ ...selection, limit: selection.limit + step });
    },
    /** The active filter chosen again, or none, shows the reviews of every rating. */
    choose: (filter: ReviewFilter | null) =>
      void load({ filter: filter && filter !== selection.filter ? filter : "all", limit: step }),
  };
};
