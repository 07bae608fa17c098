import { NavigationContext } from "@react-navigation/native";
import { hashKey, useQuery } from "@tanstack/react-query";
import { useContext, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from "react";
import { signedInMember } from "@/services/account/signedInMember";
import { clubReads, forgetUnread, keyOf, type ReadName } from "@/services/clubReads";
import { logger } from "@/services/logger";

const FIRST_RETRY_MS = 4000;
/** A good hour. A browser's timer that is set weeks ahead goes off at once. */
const MOST_DOUBLINGS = 10;

/** What each question was last read anew for. */
const followed = new WeakMap<object, unknown>();

interface ReadOptions {
  /** Nothing is asked without it. */
  isWanted?: boolean;
  /** For what a page cannot do without: asks by itself too, ever more seldom, while no answer comes. */
  isVital?: boolean;
  /** Read anew each time that the page is come back to, or the app wakes on it. */
  changesOften?: boolean;
  /** What the log says of a lost answer. */
  failure?: string;
  /** The month, the day and the like: with another one the answer is read anew, and the old one shows meanwhile. */
  asOf?: unknown;
}

/**
 * The one way in which a page reads from the club: when it opens, and once more when it is come back to, the app wakes
 * or the connection returns, if the answer got lost. Pages that ask for the same name share the answer.
 */
export const useClubRead = <Answer>(
  name: ReadName,
  read: () => Promise<Answer>,
  { isWanted = true, isVital = false, changesOften = false, failure, asOf }: ReadOptions = {},
) => {
  const member = useSyncExternalStore(signedInMember.subscribe, signedInMember.id);
  const [reader, setReader] = useState(member);
  if (member !== undefined && member !== reader) setReader(member);
  // Nothing is asked for somebody on the way out; a visitor who comes to the page later is another matter.
  const hasLeft = member === undefined && reader !== undefined;
  // Sheets and providers stand outside of the screens.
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
      refetchInterval: ({ state }) =>
        isVital && !state.data && state.errorUpdateCount > 0
          ? FIRST_RETRY_MS * 2 ** Math.min(state.errorUpdateCount - 1, MOST_DOUBLINGS)
          : false,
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

  // A sign-in that the club has ended leaves the visitor on the page in front.
  useEffect(() => {
    if (hasLeft && navigation?.isFocused()) setReader(undefined);
  }, [hasLeft, navigation]);

  const readAsOf = useRef(asOf);
  const follow = useEffectEvent(() => {
    const question = clubReads.getQueryCache().find({ queryKey });
    // One of those that share the answer asks for them all.
    if (!question || followed.get(question) === asOf) return;
    followed.set(question, asOf);
    void clubReads.invalidateQueries({ queryKey, exact: true });
  });
  useEffect(() => {
    const before = readAsOf.current;
    readAsOf.current = asOf;
    // Not known before, such as the month during the start, it was no other one.
    if (before !== undefined && before !== asOf) follow();
  }, [asOf]);

  return {
    /** None until it has arrived. */
    answer: data?.answer,
    isHere: data !== undefined,
    /** The last question got no answer, and none is under way. */
    hasFailed: isError && !data,
    /** The first question has come to its end, whatever came of it. For a page that goes without an answer. */
    hasEnded: isFetched,
    readAgain,
  };
};
