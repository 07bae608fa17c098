/*
 * Lists the filters as checkboxes and writes each change straight to `SortFilterContext`. The
 * chosen keys live only in that context, so other controls that read it see the same set.
 */
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { SortFilterContext } from "@/providers/SortFilterProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { AUDIOBOOKS, bookFilters, MOST_LOVED } from "@/services/catalogue/sortAndFilter";
import { Checkbox } from "@/ui/elements/form/Checkbox";
import { H5Alt } from "@/ui/elements/text";
import { useHasAudiobooks } from "./useHasAudiobooks";

export const FilterByOptions = ({ groupId }: { groupId?: string }) => {
  const { filteredBy, updateFilteredBy } = useContext(SortFilterContext);
  const { filteredByAudiobooks, showExp118, showAudioMerch } = useContext(MerchExp118Context);
  const hasAudiobooks = useHasAudiobooks();
  // The audiobook filter is offered only if all four conditions hold; on the page that lists all
  // audiobooks it would narrow nothing.
  const offersAudiobooks =
    hasAudiobooks && groupId !== "browse-all-audiobooks" && !filteredByAudiobooks && !showExp118;
  // Audiobooks come first when offered. `MOST_LOVED` drops out while `showAudioMerch` is set; the
  // other keys keep their order.
  const offered = [
    ...(offersAudiobooks ? [AUDIOBOOKS] : []),
    ...bookFilters.filter((key) => key !== MOST_LOVED || !showAudioMerch),
  ];

  const choose = (key: string, isChosen: boolean) => {
    // Works on a copy, because changing the context's Set in place would leave its identity the
    // same and React would see no change.
    const chosen = new Set(filteredBy);
    if (isChosen) {
      // Only turning a filter on is logged. Spaces become underscores, so a key "a b c" ends the
      // event name with "a_b_c".
      logEvent(`category_filtered_by_${key.replaceAll(" ", "_")}`);
      chosen.add(key);
    } else chosen.delete(key);
    updateFilteredBy(chosen);
  };

  return (
    <View style={styles.list}>
      {offered.map((key) => (
        <Checkbox
          key={key}
          initialValue={filteredBy.has(key)}
          action={(isChosen) => choose(key, isChosen)}
          fontSize={16}
          custom={styles.option}
        >
          {filteredBy.has(key) ? <H5Alt custom={styles.chosen}>{key}</H5Alt> : key}
        </Checkbox>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { width: "100%", paddingTop: 10 },
  // Puts the checkbox at the end of the row.
  option: { flexDirection: "row-reverse", justifyContent: "space-between", marginBottom: 32 },
  chosen: { fontSize: 16, lineHeight: 20 },
});
