/*
 * Draws the entries of a tray as a horizontal row of small jackets, with placeholders for those
 * that are still loading. `trayRow` works out from the number of entries and the window's width
 * whether the row scrolls and which margins it gets. Pressing a jacket logs an event and opens the
 * product's page, and the audio flag decides both the kind of jacket and the page.
 */
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { toggled } from "@/platform/toggled";
import { logEvent } from "@/services/analytics/analyticsService";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import type { Pdp, RequestEntry } from "@/types";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { AudiobookPlaceholder } from "@/ui/elements/product/AudiobookPlaceholder";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { JacketSizes, jacketWidths } from "@/ui/elements/product/jacketSizes";
import { IconTypes } from "@/ui/elements/product/placeholderIconTypes";
import { trayRow } from "./trayRow";

type TrayContentProps = {
  /**
   * Entries without data are drawn as placeholders, so the caller has to remove those that will
   * not get any.
   */
  entries: RequestEntry<Pdp>[];
  /**
   * Compared with the id of each book to outline the product whose page is open.
   */
  currentPdpId: number;
  /**
   * Passed on to the page that opens, except to an audiobook's page.
   */
  origin?: string;
  isAudioSelectionCategory: boolean;
};

/**
 * Shared by jackets, placeholders and the audiobook frame, so that a jacket takes the place of its
 * placeholder at the same size.
 */
const size = JacketSizes.Mini;
/** Pages of the award. Their books come from other months, so they aren't opened as selections. */
const originsWithoutSelections = ["YRVN Winner Announcement", "Yrvn"];

export const TrayContent = ({
  entries,
  currentPdpId,
  origin,
  isAudioSelectionCategory,
}: TrayContentProps) => {
  const { navigate } = useAppNavigation();
  const { width } = useWindowDimensions();

  // The audio flag is tested first and wins over the origin. The events aren't awaited, so logging
  // doesn't hold up the navigation.
  const open = ({ pdpId, title }: Pdp) => {
    const params = { itemId: pdpId, pageTitle: title };
    if (isAudioSelectionCategory) {
      void logEvent("clicked_audiopdp_tray_thumbnail", { pdpId });
      navigate("audioPdp", params);
    } else if (origin === "YRVN 2023") {
      // This branch passes no `isSelection` at all, unlike the one below.
      void logEvent("clicked_yrvn_2023_thumbnail", { pdpId });
      navigate("pdp", { ...params, origin });
    } else {
      // A missing origin becomes an empty string, which isn't in the list, so `isSelection` is
      // true. With the origin "Yrvn" it is false.
      void logEvent("clicked_pdp_tray_thumbnail", { pdpId });
      navigate("pdp", {
        ...params,
        isSelection: !originsWithoutSelections.includes(origin ?? ""),
        origin,
      });
    }
  };

  // Pending entries are counted as well, so the layout stays the same when their books arrive.
  const row = trayRow(entries.length, width, 12);

  // An audiobook has a single cover, whereas a book takes the list of images gathered from its
  // products.
  const jacketOf = (book: Pdp) => {
    const look = { size, hasShadow: true, activebordered: book.pdpId === currentPdpId };
    return isAudioSelectionCategory ? (
      <AudiobookJacket {...look} img={book.audiobook?.coverImage} />
    ) : (
      <BookJacket {...look} imgs={getProductImageArray(book.products)} progressive />
    );
  };

  return (
    <ScrollView
      horizontal
      scrollEnabled={row.scrolls}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={row.content}
    >
      {entries.map(({ data }, position) => {
        // The margin depends on the position alone, so a placeholder and the jacket that follows
        // it are spaced alike.
        const style = { marginRight: row.marginAfter(position) };
        // Without data there is no id, so the key is made from the position. The placeholder can't
        // be pressed, as there is no page to open yet.
        if (!data) {
          return (
            <View key={`pending-${position}`} style={style}>
              {isAudioSelectionCategory ? (
                <AudiobookPlaceholder size={size} iconType={IconTypes.BlankBrowse} />
              ) : (
                <HardcoverPlaceholder size={size} iconType={IconTypes.BlankBrowse} />
              )}
            </View>
          );
        }
        // The product's id is the key, so a product must not occur twice in the entries. Positions
        // in the label count from 0.
        return (
          <Pressable
            key={data.pdpId}
            accessibilityRole="button"
            accessibilityLabel={`pdp-minitray-index-${position}, ${data.title}`}
            {...toggled(data.pdpId === currentPdpId)}
            onPress={() => open(data)}
            style={[isAudioSelectionCategory && styles.audiobook, style]}
          >
            {jacketOf(data)}
          </Pressable>
        );
      })}
    </ScrollView>
  );
};

// The room below is for the shadows of the jackets, which would be cut off.
const styles = StyleSheet.create({
  row: { flexGrow: 0, paddingTop: 12, paddingBottom: 6 },
  audiobook: { width: jacketWidths[size], height: jacketWidths[size] },
});
