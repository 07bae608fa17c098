import type { ViewStyle } from "react-native";

/** In a browser a card would grow with its content, and its fixed bars would leave the window. */
export const cardStyle = (backgroundColor: string): ViewStyle => ({ flex: 1, backgroundColor });
