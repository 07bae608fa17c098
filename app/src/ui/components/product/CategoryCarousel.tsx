/*
 * Loads a category by its url name and shows its books as a horizontal tray that reads more near
 * its end. The exported component only adds an error boundary; `Tray` does the work, so an error
 * thrown while it renders stays inside this one tray. The books and the category's record come
 * from separate hooks, so the heading, the link and the report must cope with a missing record.
 * When the last book of a fully read tray comes into view, one analytics event is sent.
 */
import { useContext, useRef, useState } from "react";
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { areLost, useCategory, useCategoryThumbnails, withoutLost } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { analyticsService } from "@/services/analytics/analyticsService";
import type { Pdp, RequestEntry } from "@/types";
import { InViewPort } from "@/ui/components/shared/InViewPort";
import { Link } from "@/ui/elements/navigation/Link";
import { type JacketSize, JacketSizes, jacketWidths } from "@/ui/elements/product/jacketSizes";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BookListItem } from "./BookListItem";
import { CategorySectionHeader } from "./CategorySectionHeader";
import { ListBlockSkeleton } from "./ListBlockSkeleton";
import { PdpTrayHeader } from "./PdpTrayHeader";

export type CategoryCarouselProps = {
  /** The category's url name. */
  category: string;
  size?: JacketSize;
  showGenre?: boolean;
  showBadges?: boolean;
  showViewAll?: boolean;
  /** The look of a tray on a product page. */
  isPdpBookTray?: boolean;
  /** The tray of the current month's selections. */
  isCurrentSelections?: boolean;
  /**
   * Handed on to each book unchanged; the tray does not use it.
   */
  origin?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  customStyles?: StyleProp<ViewStyle>;
  /**
   * Passed to the header, which still receives the "View all" link.
   */
  hideHeader?: boolean;
};

/** Books that a tray reads at once; the next ones when its end is near. */
export const trayStep = 12;

/**
 * Sizes without an entry get 20, so a small tray has gaps of 20 and a mini one 10.
 */
const gaps: Partial<Record<JacketSize, number>> = { medium: 30, mini: 10, miniXs: 10 };

/** A horizontal tray of one category's books. */
export const CategoryCarousel = (props: CategoryCarouselProps) => (
  <ErrorBoundary>
    <Tray {...props} />
  </ErrorBoundary>
);

const Tray = ({
  category,
  size = JacketSizes.Small,
  showGenre,
  showBadges,
  showViewAll = false,
  isPdpBookTray = false,
  isCurrentSelections = false,
  origin,
  wrapperStyle,
  customStyles,
  hideHeader = false,
}: CategoryCarouselProps) => {
  const { categoryFilter, filteredByAudiobooks } = useContext(MerchExp118Context);
  const { navigate } = useAppNavigation();
  // The limit only rises, by 12 beyond the entries present, each time the list's end is reached
  // and `hasMore` is true.
  const [limit, setLimit] = useState(trayStep);
  const thumbnails = useCategoryThumbnails(category, categoryFilter, true, {
    limit,
    // Under the audiobook filter a book without an audiobook is refused; otherwise all are
    // accepted.
    accepts: ({ audiobook }) => !filteredByAudiobooks || Boolean(audiobook),
  });
  const record = useCategory(category, categoryFilter).data;
  // Holds the name of the last tray reported. A ref survives renders without causing one, and
  // comparing names lets another category in the same component be reported afresh.
  const reportedTray = useRef<string>(undefined);

  // Stands after all hooks, whose order must not change between renders. A tray that is still
  // pending goes on, so its header can appear before the books.
  if (!thumbnails.pending && !thumbnails.data?.length) return null;

  const entries = thumbnails.data ?? [];
  // The list and the last position use these books, while the limit counts all entries, lost ones
  // included.
  const books = withoutLost(entries);
  const width = jacketWidths[size] ?? jacketWidths.large;
  const gap = gaps[size] ?? 20;

  const reportEnd = (isInView: boolean) => {
    // Without the record there is no tray name to send, so nothing is marked as reported and a
    // later call can still succeed.
    if (!isInView || !record || reportedTray.current === record.name) return;
    reportedTray.current = record.name;
    analyticsService.trackScreenView("seen_end_of_spotlights_tray", undefined, undefined, {
      trayName: record.name,
      trayOrigin: filteredByAudiobooks ? "Audiobooks" : "Hardcover",
    });
  };

  // Until the record is there, the `category` prop serves as the group id, so the link already
  // works.
  const viewAll = showViewAll && (
    <Link
      type="center"
      size={isPdpBookTray ? 16 : 14}
      onPress={() =>
        isCurrentSelections
          ? navigate("allMonths")
          : navigate("addonsDetail", { groupId: record?.url ?? category, groupType: "category" })
      }
    >
      {isCurrentSelections ? "View all months" : "View all"}
    </Link>
  );

  const renderItem = ({ item, index }: { item: RequestEntry<Pdp>; index: number }) => {
    // The last place is measured on the books shown, so it moves on as more are loaded. With two
    // books, index 1 is last and gets no numbered label.
    const isLast = index === books.length - 1;
    const book = item.pending ? (
      <ListBlockSkeleton stacked size={size} />
    ) : (
      <BookListItem
        thumbnail={item.data}
        size={size}
        showGenre={showGenre}
        showBadges={showBadges}
        showAudioIcon={false}
        origin={origin}
        accessibilityLabel={isLast ? undefined : `carousel-item-${index}`}
      />
    );
    // The view port watcher waits until nothing more can be read. Otherwise the end of the first
    // 12 books would count as the end of the tray.
    return (
      <View style={[{ width }, index === 0 && styles.first, isLast && styles.last]}>
        {isLast && !thumbnails.hasMore ? <InViewPort onChange={reportEnd}>{book}</InViewPort> : book}
      </View>
    );
  };

  // Errors replace only the list: the header stays above the error block, and the list itself
  // waits until the first answer is in.
  return (
    <View style={[isCurrentSelections && styles.currentSelections, wrapperStyle]}>
      {isPdpBookTray ? (
        <PdpTrayHeader header={record?.name} navLink={viewAll} hideHeader={hideHeader} />
      ) : (
        <CategorySectionHeader header={record?.name} navLink={viewAll} hideHeader={hideHeader} />
      )}
      {areLost(entries) && <ComponentErrorBlock top={16} />}
      {!thumbnails.pending && !areLost(entries) && (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          removeClippedSubviews={false}
          data={books}
          onEndReached={() => thumbnails.hasMore && setLimit(entries.length + trayStep)}
          renderItem={renderItem}
          keyExtractor={({ data }, index) => String(data?.pdpId ?? index)}
          ItemSeparatorComponent={() => <View style={{ width: gap }} />}
          style={[styles.tray, customStyles]}
          contentContainerStyle={styles.books}
        />
      )}
    </View>
  );
};

/**
 * The outer margins sit on the first and last items and not on the container. A single book is
 * both, so it gets 20 on either side.
 */
const styles = StyleSheet.create({
  currentSelections: { paddingVertical: 20, backgroundColor: ColorPalette.gray1 },
  tray: { marginTop: 16 },
  // Room for the shadows of the jackets.
  books: { paddingBottom: 8 },
  first: { marginLeft: 20 },
  last: { marginRight: 20 },
});
