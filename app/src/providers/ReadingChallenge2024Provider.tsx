import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from "react";
import { useAccount } from "@/providers/AccountProvider";
import { AppVersionContext } from "@/providers/AppVersionContext";
import { getBookChallengeStats } from "@/services/challenge/readingChallengeRules";
import { useLatest } from "@/services/useLatest";
import type { ChallengeBadge } from "@/types";
import { type ChallengeState, firstState } from "./readingChallenge/challengeState";
import { createReadingChallenge } from "./readingChallenge/createReadingChallenge";

type Operations = ReturnType<typeof createReadingChallenge>["operations"];

export type ReadingChallenge2024ContextValue = Omit<ChallengeState, "hasBadgesToShow" | "isLoading"> &
  Operations & { isLoading?: boolean; bookChallengeStats: ChallengeBadge[] };

const nothing = () => {};
const nothingYet = async () => {};
const { hasBadgesToShow: _pending, isLoading: _loading, ...firstValues } = firstState;

export const ReadingChallenge2024Context = createContext<ReadingChallenge2024ContextValue>({
  ...firstValues,
  params: { rating: undefined },
  bookChallengeStats: [],
  getReadingChallenge: nothingYet,
  getRCRewards: nothingYet,
  saveBookshelfRating: nothingYet,
  addJustAchievedBadge: nothing,
  clearJustAchievedBadges: nothing,
  closeTierCompletedModal: nothing,
  shouldShowUpdateYourAppScreen2025: async () => false,
  setActiveBook: nothing,
  setRateStep: nothing,
  setRateLocation: nothing,
  setFilter: nothing,
  setParams: nothing,
});

/** Serves the challenge of every year. */
export const ReadingChallenge2024Provider = ({ children }: { children?: ReactNode }) => {
  const accountContext = useAccount();
  const latestAccount = useLatest(accountContext);
  const latestVersion = useLatest(useContext(AppVersionContext));
  const [challenge] = useState(() =>
    createReadingChallenge({
      account: () => latestAccount.current,
      appVersion: () => latestVersion.current,
    }),
  );
  const { hasBadgesToShow: _, ...state } = useSyncExternalStore(challenge.subscribe, challenge.get);

  // Before the effects of the screens, which load for the member who has just signed in.
  const accountId = accountContext?.account?.id;
  useLayoutEffect(() => challenge.setOwner(accountId), [challenge, accountId]);

  return (
    <ReadingChallenge2024Context.Provider
      value={{
        ...state,
        ...challenge.operations,
        bookChallengeStats: getBookChallengeStats(state.readingChallenge, state.activeBook),
      }}
    >
      {children}
    </ReadingChallenge2024Context.Provider>
  );
};

export const useReadingChallenge2024 = () => useContext(ReadingChallenge2024Context);
