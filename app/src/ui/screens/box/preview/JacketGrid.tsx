import { Children, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { jacketWidths } from "@/ui/elements/product/jacketSizes";

const COLUMNS = 4;

/** Four equal cells in a row. The outer jackets touch the edges, even if the text under them is wider. */
export const JacketGrid = ({ children }: { children: ReactNode }) => {
  const [width, setWidth] = useState(0);
  const gap = Math.max(0, Math.floor((width - COLUMNS * jacketWidths.mini) / (COLUMNS - 1)));
  return (
    // Invisible until the gap is known, or the jackets would jump.
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={width === 0 && styles.unknown}
    >
      <View style={[styles.grid, { marginHorizontal: -gap / 2 }]}>
        {Children.map(children, (child) => (
          <View style={[styles.cell, { width: jacketWidths.mini + gap }]}>{child}</View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 20 },
  unknown: { opacity: 0 },
  cell: { alignItems: "center" },
});
