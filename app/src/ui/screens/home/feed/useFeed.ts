import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { dynamicHomeApi } from "@/api/dynamicHomeApi";
import { useAccount } from "@/providers/AccountProvider";
import { findFeature } from "@/services/features/showAppFeature";
import { logger } from "@/services/logger";
import { isClubBusy } from "@/services/outcome";
import { retryDelay } from "@/services/retryDelay";
import { useFollow } from "@/services/useFollow";
import { useWakes } from "@/services/useWakes";
import { store, useAppSelector } from "@/store";
import type { AllReactions, DHContent } from "@/types";

const takesReactions = () =>
  findFeature(store.getState().ui.appFeatures, "DH Reactions")?.status === "Active";

/** The feed, read when it opens and each time that the member comes back to it, or wakes the app on it. */
export const useFeed = () => {
  const isSkipped = Boolean(useAccount()?.account?.cycleActions?.cycleResponseIsSkip);
  const month = useAppSelector((state) => state.store?.currentCycle?.id);
  const isFocused = useIsFocused();
  const wakes = useWakes();
  const [content, setContent] = useState<DHContent>();
  const [hasFailed, setHasFailed] = useState(false);
  /** Counts the reads that have failed in a row because the club was busy. */
  const [losses, setLosses] = useState(0);
  const [allReactions, setAllReactions] = useState<AllReactions>({});
  const reads = useRef({ begun: 0, shown: 0 });

  const read = async (accepts: (answer: DHContent) => boolean) => {
    const own = ++reads.current.begun;
    const answer = await dynamicHomeApi.getDHContent();
    // A slow response must not bring back the feed of before a skip.
    if (own > reads.current.shown && accepts(answer)) {
      reads.current.shown = own;
      setContent(answer);
    }
    return answer;
  };

  const readFirst = useEffectEvent((isMounted: () => boolean) => {
    read(({ cards }) => isMounted() && Boolean(cards?.length)).catch((error) =>
      logger.warn("TCL: getDHContent -> e", error),
    );
  });
  useEffect(() => {
    let isMounted = true;
    readFirst(() => isMounted);
    return () => {
      isMounted = false;
    };
  }, []);

  const refresh = () => {
    const readAll = async () => {
      setHasFailed(false);
      const fresh = await read(() => true).catch((error) => {
        setHasFailed(true);
        if (isClubBusy(error)) setLosses((count) => count + 1);
        throw error;
      });
      setLosses(0);
      if (!takesReactions()) return;
      const ids = (fresh.cards ?? []).map(({ id }) => id);
      setAllReactions(await dynamicHomeApi.getSummaryCardReactions(ids));
    };
    readAll().catch((error) => logger.warn("TCL: fetchFreshCards -> e", error));
  };
  // The cards depend on the month and on whether it is skipped; both may change while the feed is open.
  useFollow([isFocused, wakes, isSkipped, month], () => {
    if (isFocused) refresh();
  });

  // Otherwise last month's cards would stay in the new month until the member comes back to the feed.
  const isOutdated = losses > 0 && content !== undefined && isFocused;
  const readAgain = useEffectEvent(refresh);
  useEffect(() => {
    if (!isOutdated) return;
    const timer = setTimeout(readAgain, retryDelay(losses));
    return () => clearTimeout(timer);
  }, [isOutdated, losses]);

  return { content, hasFailed, refresh, allReactions };
};
