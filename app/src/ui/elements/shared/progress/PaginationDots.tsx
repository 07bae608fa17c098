/*
 * Draws `totalScreens` dots in a centred row and enlarges the one at `activeIndex`, which counts
 * from 0; with 3 screens, an index of 3 marks none.
 */
import { StyleSheet, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = { totalScreens: number; activeIndex: number; top?: number; bottom?: number };

export const PaginationDots = ({ totalScreens, activeIndex, top, bottom }: Props) => (
  <View style={[look.row, { paddingTop: top, paddingBottom: bottom }]}>
    {Array.from({ length: totalScreens }, (_, index) => (
      <View key={index} style={look.cell}>
        <View style={index === activeIndex ? look.current : look.dot} />
      </View>
    ))}
  </View>
);

/**
 * Each dot sits in a cell of 10 by 10, so the neighbours keep their places when a dot grows from 5
 * to 10.
 */
const look = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", width: "100%" },
  cell: { width: 10, height: 10, marginHorizontal: 4, alignItems: "center", justifyContent: "center" },
  current: { width: 10, height: 10, borderRadius: 5, backgroundColor: ColorPalette.black },
  dot: { width: 5, height: 5, borderRadius: 2, backgroundColor: ColorPalette.gray3 },
});
