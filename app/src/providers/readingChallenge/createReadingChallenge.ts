import { readingChallengeApi } from "@/api/readingChallengeApi";
import type { AccountContextValue } from "@/providers/AccountProvider";
import { parseBookByType } from "@/services/challenge/bookshelfReviews";
import {
  getLatestReadingChallengeYear,
  hasActiveAccountMessage,
  isAppVersionDeprecated,
} from "@/services/challenge/readingChallengeRules";
import { logger } from "@/services/logger";
import type {
  Account,
  BookRating,
  BookshelfReview,
  Pdp,
  RatedBooksFilter,
  RateStep,
  ReadingChallengeStats,
} from "@/types";
import { type ChallengeState, changeState, firstState, noReviews } from "./challengeState";

interface Surroundings {
  account: () => AccountContextValue | undefined;
  appVersion: () => string | undefined;
}

type SetAccount = (account: Account) => void;

/** The member's challenge and shelf, and the one rating flow that any screen can open. */
export const createReadingChallenge = ({ account, appVersion }: Surroundings) => {
  let state = firstState;
  let owner: number | undefined;
  let isReadingRewards = false;
  const listeners = new Set<() => void>();

  const set = (patch: Partial<ChallengeState>) => {
    state = changeState(state, patch);
    for (const listener of listeners) listener();
  };

  /** For a task that waits: changes the state only while the member who began it is signed in. */
  const setFor = (member: number | undefined) => (patch: Partial<ChallengeState>) => {
    if (member === owner) set(patch);
  };

  const popupMessage = (tier: number) => {
    const year = getLatestReadingChallengeYear(state.readingChallenge);
    return hasActiveAccountMessage(account()?.account, `Reading Challenge ${year} Tier ${tier} Popup`);
  };

  const setActiveBook = (book?: BookshelfReview | Pdp | null) =>
    set({ activeBook: parseBookByType(state.bookshelf, book) });

  const operations = {
    getReadingChallenge: async () => {
      if (state.isLoading) return;
      const update = setFor(owner);
      // Later loads keep the old record on the screen until the new one is here.
      if (!Object.keys(state.readingChallenge).length) set({ isLoading: true });
      try {
        const answer = await readingChallengeApi.getBookshelfAndRC();
        update({
          readingChallenge: answer?.readingChallenge ?? {},
          bookshelf: answer?.bookshelf ?? [],
          reviewStats: answer?.reviewStats ?? noReviews,
        });
      } catch (e) {
        logger.warn("TCL: getReadingChallenge -> e", e);
      } finally {
        update({ isLoading: false });
      }
    },

    getRCRewards: async () => {
      if (isReadingRewards) return;
      const member = owner;
      const finish = () => {
        if (member === owner) isReadingRewards = false;
      };
      isReadingRewards = true;
      try {
        const rcRewards = await readingChallengeApi.getRCRewards(finish, finish);
        setFor(member)({ rcRewards });
      } catch (e) {
        logger.warn("TCL: getRCRewards -> e", e);
      }
    },

    /** Never fails towards its caller. A book that is new on the shelf comes with the next load. */
    saveBookshelfRating: async (
      ratingAccount: Account,
      setAccount: SetAccount,
      pdpId: number,
      rating: BookRating | null | undefined,
      review: string | null | undefined,
      isNewRating: boolean,
    ) => {
      const member = owner;
      const update = setFor(member);
      set({ isLoading: true });
      try {
        const answer = await readingChallengeApi.saveBookshelfRating(
          state.bookshelf,
          ratingAccount,
          (changed) => {
            if (member === owner) setAccount(changed);
          },
          pdpId,
          rating,
          review,
          isNewRating,
        );
        const saved = answer?.bookshelf[0];
        if (!saved) return;
        update({
          activeBook: parseBookByType(state.bookshelf, saved),
          bookshelf: state.bookshelf.map((entry) => (entry.pdpId === pdpId ? saved : entry)),
          readingChallenge: answer.readingChallenge,
          reviewStats: answer.reviewStats,
          rateStep: "myRating",
        });
      } catch (e) {
        logger.warn("TCL: saveRating -> e", e);
      } finally {
        update({ isLoading: false });
      }
    },

    addJustAchievedBadge: (badge: ReadingChallengeStats) =>
      set({ justAchievedBadges: [...state.justAchievedBadges, badge] }),

    /** Closes the card of completed badges. A tier that is complete with them is congratulated next. */
    clearJustAchievedBadges: () => {
      const tier = [1, 2].find(popupMessage);
      set({
        isBadgeCompletedModalVisible: false,
        hasBadgesToShow: false,
        justAchievedBadges: [],
        ...(tier && { showCongratsModalTier: tier }),
      });
    },

    closeTierCompletedModal: (tier: number) => {
      set({ showCongratsModalTier: 0 });
      const messageId = tier === 1 || tier === 2 ? popupMessage(tier)?.id : undefined;
      if (messageId) void account()?.markMessageAsSeen(messageId);
    },

    /** Whether the installed app is too old for the challenge of 2025. */
    shouldShowUpdateYourAppScreen2025: async () => {
      try {
        const minimum = await readingChallengeApi.getAppVersionForRC2025UpdateAppScreen();
        return isAppVersionDeprecated(appVersion(), minimum);
      } catch (e) {
        logger.warn("TCL: shouldShowUpdateYourAppScreen2025 -> e", e);
        return false;
      }
    },

    setActiveBook,
    setRateStep: (rateStep?: RateStep | null) => set({ rateStep }),
    setRateLocation: (rateLocation?: string | null) => set({ rateLocation }),
    setFilter: (filter: RatedBooksFilter) => set({ filter }),
    setParams: (params: ChallengeState["params"]) => set({ params: { ...state.params, ...params } }),
  };

  return {
    get: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    operations,
    /** Nothing of one member is kept for the next. */
    setOwner: (next: number | undefined) => {
      if (next === owner) return;
      owner = next;
      isReadingRewards = false;
      set(firstState);
    },
  };
};
