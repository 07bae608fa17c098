import { useContext } from "react";
import { audiobookApi } from "@/api/audiobookApi";
import { useAccount } from "@/providers/AccountProvider";
import { areLost, isForSale, useCategoryThumbnails, useThumbnailLoader } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { RegionContext } from "@/providers/RegionProvider";
import { SortFilterContext } from "@/providers/SortFilterProvider";
import { filterBooks, MOST_LOVED, sortBooks } from "@/services/catalogue/sortAndFilter";
import { useClubRead } from "@/services/useClubRead";
import { useFollow } from "@/services/useFollow";
import type { BookshelfReview, Pdp } from "@/types";

/** The titles for the filter `MOST_LOVED`, requested once it is chosen. After a failure the filter hides nothing. */
export const useMostLovedTitles = () => {
  const { categoryFilter } = useContext(MerchExp118Context);
  const isWanted = useContext(SortFilterContext).filteredBy.has(MOST_LOVED);
  const list = useCategoryThumbnails("members’-most-loved", categoryFilter, true, {
    limit: isWanted ? undefined : 0,
  });
  return {
    isPending: isWanted && (list.pending || Boolean(list.data?.some(({ pending }) => pending))),
    titles: list.data ? new Set(list.data.map(({ data }) => data?.title)) : undefined,
  };
};

/** The `pdpId`s of the member's audiobooks; none until they are loaded. */
const usePurchasedIds = (isWanted: boolean, bookshelfLength: number) => {
  const isMember = Boolean(useAccount()?.account?.id);
  const { answer } = useClubRead("purchasedIds", audiobookApi.getAllAudioBooks, {
    isWanted: isWanted && isMember,
    asOf: bookshelfLength,
  });
  return (answer ?? []).map(({ pdpId }) => pdpId);
};

const pageNumber = ({ pdpId }: Pdp) => pdpId;

/** A category's books, sorted and filtered by the nearest `SortFilterContext`. The member's own come separately. */
export const useCategoryBooks = (ids: (number | string)[], bookshelf: BookshelfReview[]) => {
  const load = useThumbnailLoader();
  const { regionCountryCode } = useContext(RegionContext);
  const { filteredByAudiobooks } = useContext(MerchExp118Context);
  const { sortedBy, updateSortedBy, filteredBy } = useContext(SortFilterContext);
  const purchased = usePurchasedIds(filteredByAudiobooks, bookshelf.length);
  const mostLoved = useMostLovedTitles();

  const listed = ids
    .map((id) => load(id))
    .filter(
      (entry) =>
        isForSale(entry, regionCountryCode) &&
        !entry.data?.tessaronSuppress &&
        !(filteredByAudiobooks && entry.data && !entry.data.audiobook),
    );
  const owned = new Set(filteredByAudiobooks ? purchased : bookshelf.map(({ pdpId }) => pdpId));
  const others = listed.filter(({ data }) => !data || !owned.has(data.pdpId));
  const own = listed.filter(({ data }) => data && owned.has(data.pdpId));
  const matching = (books: typeof listed) => filterBooks(books, filteredBy, mostLoved.titles);

  // If some of the books are the member's own, newly chosen filters end the sorting.
  // Each choice is a new Set, so this runs for every one.
  useFollow([filteredBy], () => {
    if (own.length > 0 && filteredBy.size > 0) updateSortedBy("");
  });

  return {
    isPending: listed.some(({ pending }) => pending) || mostLoved.isPending,
    isLost: areLost(listed),
    toBrowse: sortBooks(matching(others), sortedBy),
    // A sort that is chosen after the filters shows all of the member's own books again.
    own: sortedBy ? sortBooks(own, sortedBy, pageNumber) : matching(own),
  };
};
