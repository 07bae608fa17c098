/*
 * Lists the sort keys as a group of radio buttons. The context's `sortedBy` alone decides which
 * one is marked, so a press updates the context and the mark follows on the next render.
 */
import { useContext } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { SortFilterContext } from "@/providers/SortFilterProvider";
import { sortKeys } from "@/services/catalogue/sortAndFilter";
import { Checkmark } from "@/ui/elements/icons/Checkmark";
import { H5Alt, P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const SortByOptions = () => {
  // No local copy is kept, so an order set by `ListSort` is marked here too. If `sortedBy` matches
  // none of the keys, no option is marked.
  const { sortedBy, updateSortedBy } = useContext(SortFilterContext);
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel="Sort by" style={styles.list}>
      {sortKeys.map((key) => (
        <Pressable
          key={key}
          accessibilityRole="radio"
          aria-checked={key === sortedBy}
          hitSlop={16}
          onPress={() => updateSortedBy(key)}
          style={styles.option}
        >
          {key === sortedBy ? <H5Alt>{key}</H5Alt> : <P1Alt>{key}</P1Alt>}
          {key === sortedBy && <Checkmark color={ColorPalette.primary5} size={22} />}
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { width: "100%", paddingTop: 10 },
  option: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 24,
    marginBottom: 32,
  },
});
