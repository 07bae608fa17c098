/*
 * Draws the row that holds the tabs and passes its measured height to `useClearTabBar`.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useClearTabBar } from "@/ui/containers/banners/footHeights";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useFootEdge } from "@/ui/useFootEdge";

export const AppTabBar = ({ children }: { children: ReactNode }) => {
  const [height, setHeight] = useState(0);
  // The height is 0 until the first layout. It includes the bottom padding, and `onLayout` runs
  // again whenever the bar's size changes, so the reported height follows.
  useClearTabBar(height);
  return (
    <View
      accessibilityRole="tablist"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[look.bar, { paddingBottom: useFootEdge(30) }]}
    >
      {children}
    </View>
  );
};

const look = StyleSheet.create({
  bar: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingTop: 10,
    paddingHorizontal: 20,
    backgroundColor: ColorPalette.white,
    boxShadow: "0px -2px 8px rgba(0, 0, 0, 0.08)",
  },
});
