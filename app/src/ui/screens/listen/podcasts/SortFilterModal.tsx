/*
 * Keeps a draft of the filter and the order in local state and hands both to the podcast context
 * in one call when the button is pressed. Both radio groups come from one generic section, which
 * marks the choice that equals the selected value and reports a press upward. The parent owns
 * whether the sheet is open.
 */
import { useContext, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { PodcastContext } from "@/providers/PodcastProvider";
import type { PodcastFilter, PodcastSort } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Checkmark } from "@/ui/elements/icons/Checkmark";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { H5, P1Alt } from "@/ui/elements/text";

/**
 * Pairs a row's text with the value that goes to the context. The value is also the row's React
 * key, so it must be unique within its list.
 */
interface Choice<Value> {
  label: string;
  value: Value;
}

const filters: Choice<PodcastFilter>[] = [
  { label: "All episodes", value: "all" },
  { label: "Unplayed", value: "unplayed" },
];
const orders: Choice<PodcastSort>[] = [
  { label: "Newest to oldest", value: "newToOld" },
  { label: "Oldest to newest", value: "oldToNew" },
];

interface SectionProps<Value> {
  title: string;
  choices: Choice<Value>[];
  selected: Value;
  onSelect: (value: Value) => void;
}

/**
 * One type parameter ties the choices, the selected value and the handler together, so a sort
 * order can't be passed to the filter's section. `extends string` lets the value serve as a key.
 */
const Section = <Value extends string>({ title, choices, selected, onSelect }: SectionProps<Value>) => (
  <View accessibilityRole="radiogroup" aria-label={title} style={styles.section}>
    <H5 headingLevel={2} bottom={8}>
      {title}
    </H5>
    {choices.map(({ label, value }) => {
      const isSelected = value === selected;
      const face = isSelected ? "FoldGrotesquePro-Medium" : "FoldGrotesquePro-Regular";
      return (
        <Pressable
          key={value}
          accessibilityRole="radio"
          aria-checked={isSelected}
          onPress={() => onSelect(value)}
          style={styles.choice}
        >
          <P1Alt custom={{ fontFamily: face }}>{label}</P1Alt>
          {isSelected && <Checkmark size={24} color="primary5" />}
        </Pressable>
      );
    })}
  </View>
);

interface SortFilterModalProps {
  open: boolean;
  setIsOpenFilterModal: (isOpen: boolean) => void;
  isTRLK: boolean;
}

/** Nothing changes in the list before "View results". */
export const SortFilterModal = ({ open, setIsOpenFilterModal, isTRLK }: SortFilterModalProps) => {
  const { updateSortAndFilterOptions } = useContext(PodcastContext);
  const [filterOption, setFilterOption] = useState<PodcastFilter>("all");
  const [sortOption, setSortOption] = useState<PodcastSort>("newToOld");
  const close = () => setIsOpenFilterModal(false);
  // Doesn't wait for the update: the sheet closes at once while the context works. `isTRLK` tells
  // the context which podcast the options are for.
  const apply = () => {
    void updateSortAndFilterOptions({ sortOption, filterOption }, isTRLK);
    close();
  };
  return (
    <SlideModal visible={open} closeAction={close} noHeader top={0}>
      <View style={styles.content}>
        <Section title="Filter" choices={filters} selected={filterOption} onSelect={setFilterOption} />
        <Section title="Sort By" choices={orders} selected={sortOption} onSelect={setSortOption} />
        <Button isFullWidth onPress={apply}>
          View results
        </Button>
      </View>
    </SlideModal>
  );
};

const styles = StyleSheet.create({
  content: { width: "100%" },
  section: { marginBottom: 24 },
  choice: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
  },
});
