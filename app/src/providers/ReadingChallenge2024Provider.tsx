/*
 * Provides the reading challenge's state and operations through one context. The provider creates
 * the challenge once, subscribes to its state with `useMemberState`, and merges that state with
 * the operations into the context value. On each render it also derives `bookChallengeStats` from
 * the current challenge and the active book, so these are never stored. Without a provider,
 * consumers get the first state and operations that do nothing.
 */
import { createContext, type ReactNode, useContext, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { AppVersionContext } from "@/providers/AppVersionContext";
import { useMemberState } from "@/providers/memberState";
import { getBookChallengeStats } from "@/services/challenge/readingChallengeRules";
import { useLatest } from "@/services/useLatest";
import type { ChallengeBadge } from "@/types";
import { type ChallengeState, firstState } from "./readingChallenge/challengeState";
import { createReadingChallenge } from "./readingChallenge/createReadingChallenge";

type Operations = ReturnType<typeof createReadingChallenge>["operations"];

export type ReadingChallenge2024ContextValue = Omit<
  ChallengeState,
  "hasBadgesToShow" | "isLoading" | "isReadingRewards"
> &
  Operations & { isLoading?: boolean; bookChallengeStats: ChallengeBadge[] };

const nothing = () => {};
const nothingYet = async () => {};
/**
 * Takes out the fields that the context type omits, so that the rest can be spread into the
 * default value.
 */
const {
  hasBadgesToShow: _pending,
  isLoading: _loading,
  isReadingRewards: _reading,
  ...firstValues
} = firstState;

export const ReadingChallenge2024Context = createContext<ReadingChallenge2024ContextValue>({
  ...firstValues,
  params: { rating: undefined },
  bookChallengeStats: [],
  getReadingChallenge: async () => undefined,
  getRCRewards: nothingYet,
  saveBookshelfRating: async () => undefined,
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

/** Despite its name, it provides the challenge of every year. */
export const ReadingChallenge2024Provider = ({ children }: { children?: ReactNode }) => {
  // The challenge is created only once, so it gets the account and version through refs; plain
  // values would stay those of the first render.
  const latestAccount = useLatest(useAccount());
  const latestVersion = useLatest(useContext(AppVersionContext));
  const [{ challenge, operations }] = useState(() =>
    createReadingChallenge({
      account: () => latestAccount.current,
      appVersion: () => latestVersion.current,
    }),
  );
  // `isLoading` stays in the value here, while the default lacks it, which is why its type is
  // optional.
  const { hasBadgesToShow: _, isReadingRewards: __, ...state } = useMemberState(challenge);

  return (
    <ReadingChallenge2024Context.Provider
      value={{
        ...state,
        ...operations,
        bookChallengeStats: getBookChallengeStats(state.readingChallenge, state.activeBook),
      }}
    >
      {children}
    </ReadingChallenge2024Context.Provider>
  );
};

export const useReadingChallenge2024 = () => useContext(ReadingChallenge2024Context);
