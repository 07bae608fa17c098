/*
 * Turns loaded entries into rows of books, filtered and sorted as `SortFilterContext` says.
 * Waiting, loss and an empty result each have their own view, checked in that order before any row
 * is built.
 */
import { useContext } from "react";
import { areLost } from "@/providers/catalogueLoaders";
import { SortFilterContext } from "@/providers/SortFilterProvider";
import { AUDIOBOOKS, filterBooks, sortBooks } from "@/services/catalogue/sortAndFilter";
import type { Pdp, RequestEntry } from "@/types";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { BookRow, rowsOf } from "./BookRow";
import { NothingFound } from "./NothingFound";
import { useMostLovedTitles } from "./useCategoryBooks";

type SortedGridViewProps = { thumbnails: RequestEntry<Pdp>[]; showGenre?: boolean };

/** A few books of a category in a grid that does not scroll by itself. */
export const SortedGridView = ({ thumbnails, showGenre }: SortedGridViewProps) => {
  const { sortedBy, filteredBy, updateShowFilter } = useContext(SortFilterContext);
  const mostLoved = useMostLovedTitles();
  // Waits even if the most loved filter is off, since `filterBooks` is handed the titles in either
  // case.
  if (mostLoved.isPending) return <Spinner size="large" top={20} />;
  if (areLost(thumbnails)) return <ComponentErrorBlock top={16} />;
  const books = sortBooks(filterBooks(thumbnails, filteredBy, mostLoved.titles), sortedBy);
  // Only an empty result under filters gets the message. Without filters an empty list draws no
  // rows and says nothing.
  if (books.length === 0 && filteredBy.size > 0) {
    return <NothingFound onEditFilters={() => updateShowFilter(true)} />;
  }
  return rowsOf(books).map((row) => (
    <BookRow key={row.first} {...row} showGenre={showGenre} isAudiobook={filteredBy.has(AUDIOBOOKS)} />
  ));
};
