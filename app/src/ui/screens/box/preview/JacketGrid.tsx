import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { jacketWidths } from "@/ui/elements/product/jacketSizes";

const COLUMNS = 4;

/** Spreads small jackets over four columns. */
export const JacketGrid = ({ children }: { children: ReactNode }) => {
  const [width, setWidth] = useState(0);
  const columnGap = Math.max(0, Math.floor((width - COLUMNS * jacketWidths.mini) / (COLUMNS - 1)));
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.grid, { columnGap }]}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 20 },
});
