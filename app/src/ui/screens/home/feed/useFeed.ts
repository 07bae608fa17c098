import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { dynamicHomeApi } from "@/api/dynamicHomeApi";
import { logger } from "@/services/logger";
import { store } from "@/store";
import type { AllReactions, DHContent } from "@/types";

const takesReactions = () =>
  store.getState().ui.appFeatures?.find(({ feature }) => feature === "DH Reactions")?.status === "Active";

/** The feed, read when it opens and each time that the member comes back to it. */
export const useFeed = () => {
  const [content, setContent] = useState<DHContent>();
  const [hasFailed, setHasFailed] = useState(false);
  const [allReactions, setAllReactions] = useState<AllReactions>({});
  const reads = useRef({ begun: 0, shown: 0 });

  const read = useCallback(async (accepts: (answer: DHContent) => boolean) => {
    const own = ++reads.current.begun;
    const answer = await dynamicHomeApi.getDHContent();
    // A slow answer must not bring back the feed of before a skip.
    if (own > reads.current.shown && accepts(answer)) {
      reads.current.shown = own;
      setContent(answer);
    }
    return answer;
  }, []);

  useEffect(() => {
    let isMounted = true;
    read(({ cards }) => isMounted && Boolean(cards?.length)).catch((error) =>
      logger.warn("TCL: getDHContent -> e", error),
    );
    return () => {
      isMounted = false;
    };
  }, [read]);

  const refresh = useCallback(() => {
    const readAll = async () => {
      setHasFailed(false);
      const fresh = await read(() => true).catch((error) => {
        setHasFailed(true);
        throw error;
      });
      if (!takesReactions()) return;
      const ids = (fresh.cards ?? []).map(({ id }) => id);
      setAllReactions(await dynamicHomeApi.getSummaryCardReactions(ids));
    };
    readAll().catch((error) => logger.warn("TCL: fetchFreshCards -> e", error));
  }, [read]);
  useFocusEffect(refresh);

  return { content, hasFailed, refresh, allReactions };
};
