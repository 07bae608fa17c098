/*
 * Loads the member's challenge, shelf and rewards, saves ratings, and holds the state of the
 * rating flow and the badge cards. Operations only patch the fields they know about. Every patch
 * then passes through `changeState`, which finds newly completed badges, completes the open book
 * from the shelf and clears what was preselected for a rating. Requests write through a handle
 * from `begin`, so that a late answer can't overwrite a state it no longer belongs to.
 */
import { readingChallengeApi } from "@/api/readingChallengeApi";
import type { AccountContextValue } from "@/providers/AccountProvider";
import { createMemberState } from "@/providers/memberState";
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
import { type ChallengeState, changeState, firstState, noReviews, occasionOf } from "./challengeState";

/**
 * Functions rather than values, so that each operation sees the account as it is at the time of
 * the call.
 */
interface Surroundings {
  account: () => AccountContextValue | undefined;
  appVersion: () => string | undefined;
}

type SetAccount = (account: Account) => void;

/** The member's challenge and shelf, and the one rating flow that any screen can open. */
export const createReadingChallenge = ({ account, appVersion }: Surroundings) => {
  const challenge = createMemberState(firstState, changeState);
  const { get, set, begin } = challenge;

  // Returns what was found rather than a yes or no, because `closeTierCompletedModal` needs the
  // message's id.
  const popupMessage = (tier: number) => {
    const year = getLatestReadingChallengeYear(get().readingChallenge);
    return hasActiveAccountMessage(account()?.account, `Reading Challenge ${year} Tier ${tier} Popup`);
  };

  const setActiveBook = (book?: BookshelfReview | Pdp | null) =>
    set({ activeBook: parseBookByType(get().bookshelf, book) });

  const operations = {
    /**
     * Never throws. Does nothing while the first load or a rating is pending. Resolves to false if the request failed.
     */
    getReadingChallenge: async (): Promise<false | undefined> => {
      if (get().isLoading) return;
      const load = begin("challenge");
      // Later loads keep the old record on the screen until the new one is here.
      if (!Object.keys(get().readingChallenge).length) load.set({ isLoading: true });
      // True until a load has succeeded. After that, a failed reload leaves `shelfStatus` at
      // "here" and the old shelf in place.
      const isFirst = get().shelfStatus !== "here";
      // Taken before the request. If midnight passes during the wait, the record keeps the old day
      // and still counts as outdated.
      const occasion = occasionOf(account()?.account, new Date().toDateString());
      if (isFirst) load.set({ shelfStatus: "awaited" });
      try {
        const answer = await readingChallengeApi.getBookshelfAndRC();
        // One patch for all fields, so that nobody sees "here" together with the old shelf. Parts
        // missing from the answer become empty.
        load.set({
          readingChallenge: answer?.readingChallenge ?? {},
          bookshelf: answer?.bookshelf ?? [],
          reviewStats: answer?.reviewStats ?? noReviews,
          shelfStatus: "here",
          occasion,
        });
      } catch (e) {
        logger.warn("TCL: getReadingChallenge -> e", e);
        if (isFirst) load.set({ shelfStatus: "failed" });
        return false;
      } finally {
        load.set({ isLoading: false });
      }
    },

    getRCRewards: async () => {
      if (get().isReadingRewards) return;
      const load = begin("rewards");
      const finish = () => load.set({ isReadingRewards: false });
      load.set({ isReadingRewards: true });
      try {
        load.set({ rcRewards: await readingChallengeApi.getRCRewards(finish, finish) });
      } catch (e) {
        logger.warn("TCL: getRCRewards -> e", e);
      }
    },

    /** Resolves to false if the request failed. A book that wasn't on the shelf yet comes with the next load. */
    saveBookshelfRating: async (
      ratingAccount: Account,
      setAccount: SetAccount,
      pdpId: number,
      rating: BookRating | null | undefined,
      review: string | null | undefined,
      isNewRating: boolean,
    ): Promise<false | undefined> => {
      const save = begin();
      save.set({ isLoading: true });
      try {
        const answer = await readingChallengeApi.saveBookshelfRating(
          get().bookshelf,
          ratingAccount,
          (changed) => {
            // The handle guards only its own writes. The account lies outside this state, so an
            // outdated save has to be stopped here.
            if (save.isCurrent()) setAccount(changed);
          },
          pdpId,
          rating,
          review,
          isNewRating,
        );
        // Without an answer, the shelf and the rating step stay as they are. The result is
        // undefined, not false, as nothing failed.
        if (!answer) return;
        const { saved } = answer;
        // Works on the shelf and the open book as they are now, not as they were when the request
        // began. Leaving the step "rate" clears the preselected rating, and the new record may
        // bring badges. Their card waits until both the step and the book are closed.
        save.set(({ bookshelf, activeBook }) => ({
          activeBook: { ...activeBook, ...saved },
          bookshelf: bookshelf.map((entry) => (entry.pdpId === pdpId ? saved : entry)),
          readingChallenge: answer.readingChallenge ?? {},
          reviewStats: answer.reviewStats ?? noReviews,
          rateStep: "myRating",
        }));
      } catch (e) {
        logger.warn("TCL: saveRating -> e", e);
        return false;
      } finally {
        save.set({ isLoading: false });
      }
    },

    // While this list has entries, `changeState` doesn't look for new badges.
    // `clearJustAchievedBadges` empties it.
    addJustAchievedBadge: (badge: ReadingChallengeStats) =>
      set({ justAchievedBadges: [...get().justAchievedBadges, badge] }),

    /** Closes the card of completed badges. If they complete a tier, its congratulations open next. */
    clearJustAchievedBadges: () => {
      // Tier 1 goes first if both tiers have a message. If neither has one,
      // `showCongratsModalTier` keeps its value.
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
      // Other numbers have no popup message, so closing just hides the modal.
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
        // If the minimum version can't be read, the member isn't asked to update.
        return false;
      }
    },

    setActiveBook,
    setRateStep: (rateStep?: RateStep | null) => set({ rateStep }),
    setRateLocation: (rateLocation?: string | null) => set({ rateLocation }),
    setFilter: (filter: RatedBooksFilter) => set({ filter }),
    // Merged, so a field that isn't passed keeps its value. Clearing the rating takes an explicit
    // null.
    setParams: (params: ChallengeState["params"]) => set({ params: { ...get().params, ...params } }),
  };

  return { challenge, operations };
};
