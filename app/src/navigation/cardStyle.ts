import type { ViewStyle } from "react-native";

/** Without `flex: 1` a browser's card grows with its content, which pushes the bar at its foot out of the window. */
export const cardStyle = (backgroundColor: string): ViewStyle => ({ flex: 1, backgroundColor });
