/*
 * Draws a two-part pill and the two sheets it opens, one for filters and one for sorting. The
 * choices live in `SortFilterContext`: the option lists write them, and the pill reads them back
 * for its count and colours. It also keeps the audiobook filter apart from the others by resetting
 * the set whenever that filter is switched.
 */
import { useContext, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { SortFilterContext } from "@/providers/SortFilterProvider";
import { AUDIOBOOKS } from "@/services/catalogue/sortAndFilter";
import { useFollow } from "@/services/useFollow";
import { useCoveredFoot } from "@/ui/containers/frames/FootRoom";
import { FilterIcon } from "@/ui/elements/icons/FilterIcon";
import { IconSort } from "@/ui/elements/icons/IconSort";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { FilterByOptions } from "./FilterByOptions";
import { OptionSheet } from "./OptionSheet";
import { SortByOptions } from "./SortByOptions";

type SortFilterPillProps = {
  /**
   * When false, neither the pill nor its sheets are drawn.
   */
  shouldShowAudioBooks: boolean;
  /** The url of the category on the screen. */
  groupId?: string;
};

/**
 * The least distance between the pill and the bottom edge.
 */
const SPACE_BELOW = 20;

/** Floats over a grid and opens its sort and its filters. */
export const SortFilterPill = ({ shouldShowAudioBooks, groupId }: SortFilterPillProps) => {
  const { showExp118 } = useContext(MerchExp118Context);
  const { sortedBy, filteredBy, updateFilteredBy, showFilter, updateShowFilter } =
    useContext(SortFilterContext);
  // Only the sort sheet is opened from local state. The filter sheet's flag sits in the context,
  // so that "Edit filters" in `SortedGridView` can open it as well.
  const [showSort, setShowSort] = useState(false);
  // Takes the larger value, not the sum: a covered foot of 34 gives 34, and one of 0 gives 20.
  const bottom = Math.max(SPACE_BELOW, useCoveredFoot());
  const hasAudiobooks = filteredBy.has(AUDIOBOOKS);
  // With `showExp118` the audiobook filter isn't counted, as `FilterByOptions` doesn't offer it
  // then. A set of audiobooks and one other filter counts 1 instead of 2, and audiobooks alone
  // counts 0, which brings back the plain filter icon.
  const count = filteredBy.size - Number(hasAudiobooks && showExp118);

  // Turning the audiobook filter on or off clears the other filters.
  // Follows the boolean, as each change of `filteredBy` is a new Set.
  useFollow([hasAudiobooks], () => updateFilteredBy(new Set(hasAudiobooks ? [AUDIOBOOKS] : [])));

  // Has to stay below the hooks. `useFollow` is thus still called while the pill is hidden, and
  // the filters are reset then too.
  if (!shouldShowAudioBooks) return null;
  // An empty `sortedBy` counts as not set and leaves the sort half black.
  const colorOf = (isSet: boolean) => (isSet ? ColorPalette.primary5 : ColorPalette.black);
  return (
    <>
      <View style={[styles.place, { bottom }]} pointerEvents="box-none">
        <View style={styles.pill}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={count > 0 ? `Filter, ${count} chosen` : "Filter"}
            onPress={() => updateShowFilter(true)}
            style={styles.half}
          >
            {count > 0 ? (
              <View style={styles.count}>
                <P2Alt center custom={styles.countText}>
                  {count}
                </P2Alt>
              </View>
            ) : (
              <FilterIcon size={16} />
            )}
            <P2Alt custom={{ color: colorOf(count > 0) }}>Filter</P2Alt>
          </Pressable>
          <View style={styles.divider} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Sort"
            onPress={() => setShowSort(true)}
            style={styles.half}
          >
            <IconSort width={16} color={colorOf(Boolean(sortedBy))} />
            <P2Alt custom={{ color: colorOf(Boolean(sortedBy)) }}>Sort</P2Alt>
          </Pressable>
        </View>
      </View>
      <OptionSheet title="Sort by" visible={showSort} closeAction={() => setShowSort(false)}>
        <SortByOptions />
      </OptionSheet>
      <OptionSheet title="Filter" visible={showFilter} closeAction={() => updateShowFilter(false)}>
        <FilterByOptions groupId={groupId} />
      </OptionSheet>
    </>
  );
};

/**
 * `place` spans the full width to centre the pill, and its `box-none` lets touches beside the pill
 * through to the grid. The halves grow to share whatever width `minWidth` adds, and the count's
 * radius of 10 makes a circle of its 20 by 20 box.
 */
const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, right: 0, alignItems: "center" },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    minWidth: 198,
    borderRadius: 24,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.pureBlack, { y: 2, blur: 8, opacity: 0.25 }),
  },
  half: {
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
  },
  divider: { width: 1, height: 24, backgroundColor: ColorPalette.gray2 },
  count: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ColorPalette.primary5,
  },
  countText: { color: ColorPalette.white, fontSize: 12, lineHeight: 20 },
});
