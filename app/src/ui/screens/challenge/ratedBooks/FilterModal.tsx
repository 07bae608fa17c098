/*
 * Lets the member pick which rated books to see, in a sheet with one radio line per filter. The
 * choice is held here until it is confirmed, and then goes to the parent through setCurrentFilter.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { capitalize } from "@/services/capitalize";
import { countRatedBooksByFilter } from "@/services/challenge/ratedBooks";
import type { BookshelfReview, RatedBooksFilter } from "@/types";
import { RatingIcon } from "@/ui/components/rating/RatingIcon";
import { Button } from "@/ui/elements/form/Button";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { FilterLineItem } from "./FilterLineItem";

type Props = {
  /** All books of the tab. */
  bookList?: BookshelfReview[];
  visible: boolean;
  closeAction: () => void;
  setCurrentFilter: (filter: RatedBooksFilter) => void;
};

const filters: RatedBooksFilter[] = ["all", "loved", "liked", "disliked"];

/** A choice takes effect with "View results". Closing the sheet discards it. */
export const FilterModal = ({ bookList = [], visible, closeAction, setCurrentFilter }: Props) => {
  const { filter } = useReadingChallenge2024();
  const [chosen, setChosen] = useState<RatedBooksFilter>();
  // Until something is tapped, the filter in use is marked. With "all" in use, a tap on "liked"
  // makes pending "liked", and closing brings back "all".
  const pending = chosen ?? filter;

  // Clearing the choice first matters because the component can stay mounted while hidden: the
  // next opening would otherwise show the discarded choice.
  const close = () => {
    setChosen(undefined);
    closeAction();
  };
  // pending was fixed at render, so clearing chosen does not alter what is passed on. closeAction
  // is not called here, so hiding the sheet is up to the parent.
  const viewResults = () => {
    logEvent(`Clicked_RC_RatedBooksPage_FilterBy_${pending}`);
    setChosen(undefined);
    setCurrentFilter(pending);
  };
  return (
    <SlideModal title="filter to see" visible={visible} closeAction={close} closeByTouchOutside>
      <View accessibilityRole="radiogroup" accessibilityLabel="Filter to see" style={styles.list}>
        {filters.map((value) => (
          <FilterLineItem
            key={value}
            icon={value === "all" ? null : <RatingIcon rating={value} size={24} />}
            copy={`${capitalize(value)} (${countRatedBooksByFilter(bookList, value)})`}
            isActive={value === pending}
            action={() => setChosen(value)}
          />
        ))}
      </View>
      <Button isFullWidth top={20} onPress={viewResults}>
        View results
      </Button>
    </SlideModal>
  );
};

const styles = StyleSheet.create({ list: { width: "100%" } });
