/*
 * Draws the row above the rated books: a toggle between the two views, and the current filter with
 * the number of books it matches, which opens a modal for choosing another. The filter lives in
 * the challenge provider and so outlasts a change of tab, the view belongs to the parent, and only
 * the modal's open state is kept here.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { capitalize } from "@/services/capitalize";
import { countRatedBooksByFilter } from "@/services/challenge/ratedBooks";
import type { BookshelfReview } from "@/types";
import { type ViewType, ViewTypeToggle } from "@/ui/components/shared/ViewTypeToggle";
import { IconSort } from "@/ui/elements/icons/IconSort";
import { H6Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { FilterModal } from "./FilterModal";

type Props = {
  /** All books of the tab. */
  bookList: BookshelfReview[];
  displayView: ViewType;
  setDisplayView: (view: ViewType) => void;
};

export const FilterPanel = ({ bookList, displayView, setDisplayView }: Props) => {
  const { filter, setFilter } = useReadingChallenge2024();
  const [isOpen, setIsOpen] = useState(false);
  // Without a single rated book in the tab the whole row goes, the view toggle included. The hooks
  // stand above this return because React needs the same hooks in the same order on each render.
  if (!bookList.some(({ rating }) => rating)) return null;
  const toggle = () => {
    logEvent("Clicked_RC_RatedBooksPage_Filter");
    setIsOpen(!isOpen);
  };
  return (
    <View style={styles.row}>
      <ViewTypeToggle activeView={displayView} toggleAction={setDisplayView} custom={styles.views} />
      <Pressable accessibilityRole="button" hitSlop={12} onPress={toggle} style={styles.filter}>
        <H6Alt>{`${capitalize(filter)} (${countRatedBooksByFilter(bookList, filter)})`}</H6Alt>
        <IconSort />
      </Pressable>
      <FilterModal
        bookList={bookList}
        visible={isOpen}
        closeAction={() => setIsOpen(false)}
        setCurrentFilter={(chosen) => {
          // The filter changes only here, with the choice that the modal hands over. Closing by
          // closeAction leaves it as it was.
          setFilter(chosen);
          setIsOpen(false);
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: 20,
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  views: { marginHorizontal: -10, borderBottomWidth: 0 },
  filter: { flexDirection: "row", alignItems: "center", gap: 8 },
});
