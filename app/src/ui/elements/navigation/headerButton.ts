import type { ViewStyle } from "react-native";

/** A control that takes 24 by 24 in the layout and 44 by 44 for the finger. */
export const headerButton: ViewStyle = {
  width: 44,
  height: 44,
  margin: -10,
  alignItems: "center",
  justifyContent: "center",
  // Draws the focus ring inside the control, which is about as high as the header. A ring around it would be cut off.
  outlineOffset: -2,
};
