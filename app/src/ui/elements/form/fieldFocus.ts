import { Platform, type TextStyle, type ViewProps, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * For the buttons of a field. The browser takes the focus out of the field as the mouse goes down, which would remove
 * or move them before they are pressed. Phones have no such event.
 */
export const keepFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
} as ViewProps;

/** A browser would draw its focus ring round the text alone and cut off the clear button. */
export const focusRing: ViewStyle | undefined = Platform.select({
  web: { outlineWidth: 2, outlineStyle: "solid", outlineOffset: -1, outlineColor: ColorPalette.primary5 },
});
export const noInnerRing = Platform.select({ web: { outlineStyle: "none" } }) as TextStyle | undefined;
