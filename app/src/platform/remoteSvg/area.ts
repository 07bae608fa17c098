import type { ViewStyle } from "react-native";

const length = (value: string | number) =>
  (String(value).endsWith("%") ? value : Number.parseFloat(String(value))) as ViewStyle["width"];

/** The drawing's place is kept while the document loads and when it cannot be read. */
export const area = (width: string | number, height: string | number): ViewStyle => ({
  width: length(width),
  height: length(height),
});
