/*
 * Turns the hardcover and audiobook reads into what one tab of the selections page lists, and maps
 * an experiment variant to display flags. Both exported functions are pure and keep no state, so
 * the caller decides whether exclusives are split off and passes that in.
 */
import type { CategoryProducts } from "@/providers/catalogueLoaders";
import type { Pdp, RequestEntry } from "@/types";

export type MerchType = "hardcovers" | "audiobooks";

interface Exp181Facts {
  exp181Variant: number;
  canJoin: boolean;
}

/** What experiment 181 changes for members; prospects never take part. */
export const getExp181EarlyReleaseLoggedInFlags = ({ exp181Variant, canJoin }: Exp181Facts) => {
  // Variant 1 turns on the first two flags and variant 2 all four. If canJoin is true, or the
  // variant is another number, all four are false.
  const isIn = !canJoin && (exp181Variant === 1 || exp181Variant === 2);
  const isFully = isIn && exp181Variant === 2;
  return {
    seesRdvnEarlyExclusives: isIn,
    seesUpdatedHeaders: isIn,
    seesUpdatedMemberFaves: isFully,
    seesUpdatedSkipBlock: isFully,
  };
};

const isExclusive = ({ data }: RequestEntry<Pdp>) => Boolean(data?.rdvnEarlyExclusiveReleaseDate);

/**
 * A read that is pending or failed counts as empty, even if it carries data.
 */
const entriesOf = (read: CategoryProducts) => (!read.pending && !read.error && read.data) || [];

interface Reads {
  hardcovers: CategoryProducts;
  audiobooks: CategoryProducts;
}

/** The cards of the open tab. An early exclusive leaves the list for a block of its own, but still counts. */
export const selectionLists = (reads: Reads, tab: MerchType, seesExclusives: boolean) => {
  const entries = entriesOf(reads[tab]);
  const movesExclusives = tab === "hardcovers" && seesExclusives;
  // With five hardcovers of which one is exclusive, pdpList has four entries and count stays 5.
  const pdpList = movesExclusives ? entries.filter((entry) => !isExclusive(entry)) : entries;
  const exclusive = movesExclusives ? (entries.find(isExclusive)?.data ?? undefined) : undefined;
  return {
    pdpList,
    exclusive,
    count: pdpList.length + (exclusive ? 1 : 0),
    hasOtherTab: entriesOf(reads[tab === "hardcovers" ? "audiobooks" : "hardcovers"]).length > 0,
  };
};
