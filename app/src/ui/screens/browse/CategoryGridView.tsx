/*
 * Lays out a whole category as one scrolling list. `useCategoryBooks` splits the ids into books to
 * browse and books that the member has, and both are cut into rows of three that share the list
 * with a title row between them. Loading, failure and an empty filter result appear around the
 * rows, while the given header stays in place.
 */
import { type ReactElement, useContext } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { SortFilterContext } from "@/providers/SortFilterProvider";
import type { BookshelfReview } from "@/types";
import { CategorySectionHeader } from "@/ui/components/product/CategorySectionHeader";
import { ListWithAnimatedPosition } from "@/ui/containers/frames/ListWithAnimatedPosition";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { BookRow, type BookRowProps, rowsOf } from "./BookRow";
import { GridSkeleton } from "./GridSkeleton";
import { NothingFound } from "./NothingFound";
import { useCategoryBooks } from "./useCategoryBooks";

type CategoryGridViewProps = {
  /** Absent if the Readicon wasn't found, which the header says. */
  pdpIdList?: (number | string)[];
  bookshelf: BookshelfReview[];
  setScrollPosition?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  isFreeAudiobookCategory?: boolean;
  /** What stands above the books and scrolls with them. */
  header?: ReactElement;
};

/**
 * A row is either books or a title, told apart by whether it has a `title`. `BookRowProps` must
 * therefore never gain a property of that name.
 */
type Row = { key: string } & (BookRowProps | { title: string });

/** A page with all books of a category, and under them those that the member has. */
export const CategoryGridView = ({
  pdpIdList,
  bookshelf,
  setScrollPosition,
  isFreeAudiobookCategory,
  header,
}: CategoryGridViewProps) => {
  const { showAudioMerch } = useContext(MerchExp118Context);
  const { filteredBy, updateShowFilter } = useContext(SortFilterContext);
  // The hook can't be skipped, so a missing list is read as an empty one. The difference still
  // matters for `hasNoMatch` below.
  const { isPending, isLost, toBrowse, own } = useCategoryBooks(pdpIdList ?? [], bookshelf);

  // Five books give the keys `browse-0` and `browse-3`. The prefix keeps them apart from `own-0`,
  // since both grids count from zero in the same list.
  const keyed = (grid: string, books: typeof own, look: Partial<BookRowProps> = {}): Row[] =>
    rowsOf(books).map((row) => ({ ...row, ...look, key: `${grid}-${row.first}` }));
  const ownTitle = showAudioMerch ? "In your library" : "Your books";
  const ownRows = own.length > 0 ? [{ key: "own", title: ownTitle }, ...keyed("own", own)] : [];
  // Looks only at the books to browse. If a filter leaves nothing but books that the member has,
  // the message appears and those books are still listed under it. An empty category without
  // filters doesn't show it.
  const hasNoMatch = pdpIdList && !isPending && !isLost && toBrowse.length === 0 && filteredBy.size > 0;

  return (
    <ListWithAnimatedPosition
      data={isPending ? [] : [...keyed("browse", toBrowse, { isFreeAudiobookCategory }), ...ownRows]}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { key: _, ...item } }) =>
        "title" in item ? (
          <CategorySectionHeader header={item.title} customStyles={{ marginTop: 40 }} />
        ) : (
          <BookRow {...item} />
        )
      }
      header={
        <>
          {header}
          {isLost && <ComponentErrorBlock top={20} />}
          {hasNoMatch && <NothingFound onEditFilters={() => updateShowFilter(true)} />}
        </>
      }
      footer={isPending ? <GridSkeleton /> : null}
      initialNumToRender={6}
      windowSize={5}
      showDividerOnScroll
      customOnScroll={setScrollPosition}
      contentContainerStyle={{ paddingBottom: 100 }}
    />
  );
};
