import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const AppTabBar = ({ children }: { children: ReactNode }) => (
  <View accessibilityRole="tablist" style={look.bar}>
    {children}
  </View>
);

const look = StyleSheet.create({
  bar: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingTop: 10,
    paddingBottom: 30,
    paddingHorizontal: 20,
    backgroundColor: ColorPalette.white,
    boxShadow: "0px -2px 8px rgba(0, 0, 0, 0.08)",
  },
});
