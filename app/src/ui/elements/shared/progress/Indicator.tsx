/*
 * Draws a row of small dots in which the one at `currentIndex` is larger and black. A missing or
 * null list leaves the row empty, and an index outside the list highlights no dot.
 */
import { StyleSheet, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = { data?: readonly unknown[] | null; currentIndex: number };

/** The page dots of a carousel, one for each entry of its list. */
export const Indicator = ({ data, currentIndex }: Props) => (
  <View style={look.row}>
    {data?.map((_, index) => (
      <View key={index} style={[look.dot, index === currentIndex && look.current]} />
    ))}
  </View>
);

/**
 * `current` is laid over `dot` and replaces size, radius and colour, while the margins of `dot`
 * stay in force.
 */
const look = StyleSheet.create({
  row: { flexDirection: "row", alignSelf: "center", alignItems: "center" },
  dot: {
    width: 4,
    height: 4,
    borderRadius: 3,
    marginRight: 10,
    marginTop: 16,
    backgroundColor: `${ColorPalette.gray1Shadow}4d`,
  },
  current: { width: 8, height: 8, borderRadius: 4, backgroundColor: ColorPalette.black },
});
