import { NavigationContext } from "@react-navigation/native";
import { hashKey, useQuery } from "@tanstack/react-query";
import { useContext, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from "react";
import { signedInMember } from "@/services/account/signedInMember";
import { clubReads, forgetUnread, keyOf, type ReadName } from "@/services/clubReads";
import { logger } from "@/services/logger";
import { isRefusedSignIn } from "@/services/outcome";
import { retryDelay } from "@/services/retryDelay";

/** The `asOf` for which each cached read was last repeated. */
const followed = new WeakMap<object, unknown>();

interface ReadOptions {
  /** Nothing is read while this is false. */
  isWanted?: boolean;
  /** For what a page can't do without: also retries by itself, at growing intervals, until a response comes. */
  isVital?: boolean;
  /** Reads anew each time that the member returns to the page, or the app wakes on it. */
  changesOften?: boolean;
  /** The log line for a failed read. */
  failure?: string;
  /**
   * The month, the day and the like. When it changes, the response is read anew, with retries at growing intervals. The
   * old one shows meanwhile.
   */
  asOf?: unknown;
}

/**
 * The one way in which a page reads from the club: when it opens, and after a failure once more when the member returns
 * to it, the app wakes or the connection returns. Pages that read by the same name share the response.
 */
export const useClubRead = <Answer>(
  name: ReadName,
  read: () => Promise<Answer>,
  { isWanted = true, isVital = false, changesOften = false, failure, asOf }: ReadOptions = {},
) => {
  const member = useSyncExternalStore(signedInMember.subscribe, signedInMember.id);
  const [reader, setReader] = useState(member);
  if (member !== undefined && member !== reader) setReader(member);
  // Nothing is read for a member who has just signed out. `comeBack` resets this when a visitor opens the page later.
  const hasLeft = member === undefined && reader !== undefined;
  // Undefined in sheets and providers, which are mounted outside of the screens.
  const navigation = useContext(NavigationContext);
  const queryKey = keyOf(name, member);
  const subject = typeof name === "string" ? name : name[0];
  const { data, isError, isFetched, isStale, refetch } = useQuery(
    {
      queryKey,
      queryFn: async () => {
        try {
          return { answer: await read() };
        } catch (error) {
          logger.warn(failure ?? `Not read: ${subject}`, error);
          throw error;
        }
      },
      staleTime: changesOften ? 0 : Number.POSITIVE_INFINITY,
      enabled: isWanted && !hasLeft,
      refetchInterval: ({ state: { data, status, error, errorUpdateCount } }) => {
        // Otherwise last month's response would stay under the new month's title.
        const isMissed = data ? asOf !== undefined && status === "error" : isVital && errorUpdateCount > 0;
        return isMissed && !isRefusedSignIn(error) ? retryDelay(errorUpdateCount) : false;
      },
    },
    clubReads,
  );
  const hash = hashKey(queryKey);
  useEffect(() => () => forgetUnread(hash), [hash]);

  const readAgain = () => void refetch({ cancelRefetch: false });

  const comeBack = useEffectEvent(() => {
    if (hasLeft) setReader(undefined);
    else if (isStale) readAgain();
  });
  useEffect(() => navigation?.addListener("focus", () => comeBack()), [navigation]);

  // When the club ends a sign-in, the page in front stays, and reads anew for the visitor.
  useEffect(() => {
    if (hasLeft && navigation?.isFocused()) setReader(undefined);
  }, [hasLeft, navigation]);

  const readAsOf = useRef(asOf);
  const follow = useEffectEvent(() => {
    const question = clubReads.getQueryCache().find({ queryKey });
    // Of the components that share the response, only the first repeats the read.
    if (!question || followed.get(question) === asOf) return;
    followed.set(question, asOf);
    void clubReads.invalidateQueries({ queryKey, exact: true });
  });
  useEffect(() => {
    const before = readAsOf.current;
    readAsOf.current = asOf;
    // The first known value, such as the month after the start, is no change.
    if (before !== undefined && before !== asOf) follow();
  }, [asOf]);

  return {
    /** Undefined until it has arrived. */
    answer: data?.answer,
    isHere: data !== undefined,
    /** The read has failed, and none is pending. */
    hasFailed: isError && !data,
    /** The first read has ended, successfully or not. For a page that also works without a response. */
    hasEnded: isFetched,
    readAgain,
  };
};
