/*
 * Shows a loaded category as a horizontal tray under a heading with a "View all" link.
 * `CarouselView` asks `useCategoryThumbnails` for a limited number of books, passing a filter and,
 * on iOS, a new order, and raises the limit as the reader nears the end. The tray then takes one
 * of three forms: a skeleton, an error block or the list, in which single books may still be
 * pending. `ViewAll` picks its destination from the category, the selections flag and the current
 * route.
 */
import { useContext, useState } from "react";
import { FlatList, Platform, StyleSheet, View } from "react-native";
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { areLost, useCategoryThumbnails, withoutLost } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { MonthString } from "@/services/monthNames";
import type { Category } from "@/types";
import { Link } from "@/ui/elements/navigation/Link";
import { type JacketSize, JacketSizes } from "@/ui/elements/product/jacketSizes";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { useScreenStyles } from "@/ui/useScreenStyles";
import { trayStep } from "./CategoryCarousel";
import { CategorySectionHeader } from "./CategorySectionHeader";
import { ListBlock } from "./ListBlock";
import { ListBlockSkeleton } from "./ListBlockSkeleton";

type CarouselViewProps = {
  category: Category;
  /**
   * Removes only the link; the heading stays unless `showCategoryTitle` is false too.
   */
  noViewAll?: boolean;
  showCategoryTitle?: boolean;
  origin?: string;
  isSelections?: boolean;
  showBadges?: boolean;
  showGenre?: boolean;
  isMostLoved?: boolean;
  /**
   * Sets the jackets in the list. The skeleton of the whole tray is small whatever is given here.
   */
  size?: JacketSize;
};

/** Whether a category keeps its order, as those of the award, of the members' favourites and of the months do. */
const keepsOrder = (name: string) =>
  ["YRVN winners and finalists", "Member Faves"].includes(name) ||
  name.toLowerCase().includes("yrvn finalists") ||
  MonthString.includes(name.split(" ")[0] ?? "");

/** On iOS, moves the books that the member already has to the end. */
const useOwnBooksLast = (name: string) => {
  // Read before the early return, because a hook has to run on every render.
  const { bookshelf } = useReadingChallenge2024();
  // Without a function to arrange them, the books stay in the category's order.
  if (Platform.OS !== "ios" || keepsOrder(name)) return undefined;
  // A set of `unknown` lets ids that are numbers or strings be looked up alike. Nothing is
  // converted, so the string "7" does not match the number 7.
  const owned = new Set<unknown>(bookshelf.map(({ pdpId }) => pdpId));
  // Two filters keep the order within each group: with 2 and 3 owned, the ids 1, 2, 3, 4 become 1,
  // 4, 2, 3.
  return (ids: (number | string)[]) => [
    ...ids.filter((id) => !owned.has(id)),
    ...ids.filter((id) => owned.has(id)),
  ];
};

const ViewAll = ({ category, isSelections }: { category: Category; isSelections: boolean }) => {
  const { navigate } = useAppNavigation();
  const { routeName } = useScreenStyles();
  const { url, viewAll } = category;

  // Comes before the server's own link, so a tray of selections outside the months page leads
  // there even when `viewAll` is set. On that page itself the link would go nowhere new, so the
  // later cases apply.
  if (isSelections && routeName !== "allMonths") {
    return (
      <Link size={16} onPress={() => navigate("allMonths")}>
        View all months
      </Link>
    );
  }
  if (viewAll?.appPath) {
    // The server names a route. An unknown name does nothing.
    return (
      <Link size={14} bottom={5} onPress={() => navigate(viewAll.appPath as RouteName)}>
        {viewAll.text}
      </Link>
    );
  }
  const openCategory = () => {
    // The url serves as the group id, so without one the link stays visible but a press does
    // nothing.
    if (!url) return;
    const params = { groupId: url, groupType: "category" } as const;
    // Finalists go first, so that a url such as "yrvn-finalists-2024" opens their own page even
    // within the selections.
    if (url.includes("yrvn-finalists")) navigate("yrvnFinalists", params);
    else if (isSelections) navigate("allMonths", params);
    else navigate("addonsDetail", params);
  };
  return (
    <Link size={16} onPress={openCategory}>
      View all
    </Link>
  );
};

/** A horizontal tray with the books of a category that has already loaded. */
export const CarouselView = ({
  category,
  noViewAll = false,
  showCategoryTitle = true,
  origin,
  isSelections = false,
  showBadges = true,
  showGenre = true,
  isMostLoved = false,
  size = JacketSizes.Small,
}: CarouselViewProps) => {
  // The filter comes from the context around the tray and is part of the request for the books.
  const { categoryFilter } = useContext(MerchExp118Context);
  // Starts at 12. At the end of the list it becomes the number of entries plus 12, so 12 entries
  // lead to a limit of 24.
  const [limit, setLimit] = useState(trayStep);
  const { pending, data, hasMore } = useCategoryThumbnails(category.url, categoryFilter, true, {
    limit,
    // Suppressed books are refused here, in the loader, so they never become entries and leave no
    // gap in the tray.
    accepts: ({ tessaronSuppress }) => !tessaronSuppress,
    arrange: useOwnBooksLast(category.name),
  });
  // Lost books are still among these entries. The growing limit counts from this list and not from
  // the shorter one on the screen, so books that failed do not hold it back.
  const entries = data ?? [];
  return (
    <View>
      {showCategoryTitle && (
        <CategorySectionHeader
          header={category.name}
          navLink={noViewAll ? null : <ViewAll category={category} isSelections={isSelections} />}
          isMostLoved={isMostLoved}
        />
      )}
      {pending ? (
        <CarouselSkeleton />
      ) : areLost(entries) ? (
        <ComponentErrorBlock top={16} />
      ) : (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={withoutLost(entries)}
          keyExtractor={(entry, index) => String(entry.data?.pdpId ?? index)}
          onEndReached={() => hasMore && setLimit(entries.length + trayStep)}
          renderItem={({ item, index }) =>
            item.pending ? (
              <ListBlockSkeleton stacked size={size} />
            ) : (
              <ListBlock
                thumbnail={item.data}
                size={size}
                stacked
                origin={origin}
                showBadges={showBadges}
                showGenre={showGenre}
                isForSelections={isSelections}
                itemWidth={133}
                // Counts from 1: the space before the first book has the index 0.
                index={index + 1}
              />
            )
          }
          ItemSeparatorComponent={() => <View style={{ width: 16 }} />}
          style={styles.tray}
          contentContainerStyle={styles.books}
        />
      )}
    </View>
  );
};

/**
 * Always three small placeholders; the words in the array serve only as their keys. A narrow
 * window cuts off the last ones through the hidden overflow.
 */
export const CarouselSkeleton = () => (
  <ErrorBoundary>
    <View accessibilityLabel="Loading" style={styles.skeleton}>
      {["first", "second", "third"].map((place) => (
        <ListBlockSkeleton key={place} stacked size={JacketSizes.Small} />
      ))}
    </View>
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  tray: { marginTop: 16 },
  // Room for the shadows of the jackets below, and for the space of a separator at either end.
  books: { paddingHorizontal: 20, paddingBottom: 8 },
  skeleton: { flexDirection: "row", gap: 37, marginTop: 16, paddingHorizontal: 38, overflow: "hidden" },
});
