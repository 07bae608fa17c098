/*
 * Draws a card's heading in white on a bar of full width.
 */
import { StyleSheet, View } from "react-native";
import { H6Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The coloured top of a card that asks something. */
export const CardTitleBar = ({ children }: { children: string }) => (
  <View style={look.bar}>
    <H6Alt custom={look.title}>{children}</H6Alt>
  </View>
);

/**
 * Only the top corners are rounded, so the lower edge runs straight across the content beneath it.
 */
const look = StyleSheet.create({
  bar: {
    width: "100%",
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopLeftRadius: 11,
    borderTopRightRadius: 11,
    backgroundColor: ColorPalette.primary5,
  },
  title: { color: ColorPalette.white },
});
