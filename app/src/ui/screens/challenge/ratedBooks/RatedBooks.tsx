/*
 * Shows the login form without an account, and otherwise the member's rated books in two tabs, as
 * a list or a grid. The shelf comes from the challenge provider and is narrowed step by step: by
 * tab, by filter, then into rows that the chosen view draws. The filter panel gets the books of
 * the tab before filtering, so its counts do not shrink with the current choice. A pressed or
 * linked book goes back to the provider as the active one.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { getRatedBooks, getRatedByBookRating } from "@/services/challenge/ratedBooks";
import type { BookshelfReview } from "@/types";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { EmptyBookshelf } from "@/ui/components/reading_challenge/EmptyBookshelf";
import { LoadingContent } from "@/ui/components/shared/LoadingContent";
import type { ViewType } from "@/ui/components/shared/ViewTypeToggle";
import { ListWithAnimatedPosition } from "@/ui/containers/frames/ListWithAnimatedPosition";
import { Tabs } from "@/ui/elements/navigation/Tabs";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { FilterPanel } from "./FilterPanel";
import { columnCount, GridView } from "./GridView";
import { ListView } from "./ListView";

/**
 * The order matters: the index is currentTab, and both views compare it with 1 to recognise added
 * books.
 */
const tabs = [{ title: "From your box" }, { title: "Added by you" }];

/**
 * Seven books at a length of 3 give Math.ceil(7 / 3) = 3 rows, of 3, 3 and 1 books, as slice stops
 * at the end of the array. No books give no rows.
 */
const rowsOf = (books: BookshelfReview[], length: number) =>
  Array.from({ length: Math.ceil(books.length / length) }, (_, row) =>
    books.slice(row * length, (row + 1) * length),
  );

/** The books that the member has rated. */
export const RatedBooks = () => (useAccount().account ? <RatedShelf /> : <LoginForm />);

const RatedShelf = () => {
  const { account } = useAccount();
  const challenge = useReadingChallenge2024();
  const { bookshelf, filter, isLoading, shelfStatus, getReadingChallenge } = challenge;
  const { setActiveBook, setRateStep } = challenge;
  const { pdpId } = useRouteParams("myRating");
  // The function runs on the first render only, so a policy that changes later does not pull the
  // member away from the tab they are on.
  const [currentTab, setCurrentTab] = useState(() => (account?.policy?.type === "User" ? 1 : 0));
  const [displayView, setDisplayView] = useState<ViewType>("list");

  // As an effect event it sees the latest shelf and loading state, though the effect depends on
  // the account alone. A shelf with books, or a load under way, is not asked for again.
  const readShelf = useEffectEvent(() => {
    if (bookshelf.length === 0 && !isLoading) void getReadingChallenge();
  });
  // A layout effect runs before the first paint, which would otherwise show an empty shelf for a moment.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another record can mean another shelf
  useLayoutEffect(() => readShelf(), [account]);

  // Only books with a ship date can be opened this way; for another id the page stays as it is.
  const openRating = useEffectEvent((id: number) => {
    const book = bookshelf.find((entry) => entry.shipDate && entry.pdpId === id);
    if (!book) return;
    setRateStep("myRating");
    setActiveBook(book);
  });
  // A link to one of the member's ratings opens that rating.
  useEffect(() => {
    // The parameter may arrive as text while ids are compared strictly, so "12" has to become 12
    // first.
    if (pdpId) openRating(Number.parseInt(String(pdpId), 10));
  }, [pdpId]);

  // On the first tab both sides must be true, on the second both false, so a book falls into
  // exactly one tab.
  const tabBooks = bookshelf.filter(({ shipDate }) => Boolean(shipDate) === (currentTab === 0));
  const shownBooks = filter === "all" ? getRatedBooks(tabBooks) : getRatedByBookRating(tabBooks, filter);
  const isGrid = displayView === "grid";
  // The capital letter is needed: JSX would take a lowercase name for a built-in element. The row
  // length below follows the same isGrid, so the view and its rows change together.
  const BookView = isGrid ? GridView : ListView;
  // In the footer loading is asked first, so the spinner wins over a failed status while a load
  // runs. EmptyBookshelf gets the filtered books and is used only when neither applies.
  return (
    <View style={styles.page}>
      <Tabs activeTab={currentTab} action={setCurrentTab} tabs={tabs} />
      <ListWithAnimatedPosition
        data={rowsOf(shownBooks, isGrid ? columnCount : 1)}
        keyExtractor={([first], row) => String(first?.pdpId ?? row)}
        renderItem={({ item }) => (
          <BookView
            bookList={item}
            setRateStep={setRateStep}
            setActiveBook={setActiveBook}
            currentTab={currentTab}
          />
        )}
        header={<FilterPanel bookList={tabBooks} displayView={displayView} setDisplayView={setDisplayView} />}
        footer={
          isLoading ? (
            <Spinner size="medium" top={40} />
          ) : shelfStatus === "failed" ? (
            <LoadingContent hasFailed onRetry={getReadingChallenge} />
          ) : (
            <EmptyBookshelf bookList={shownBooks} currentTab={currentTab} />
          )
        }
        contentContainerStyle={styles.content}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  // Keeps the last books clear of the mini player, which covers the page's bottom edge.
  content: { paddingBottom: 100 },
});
