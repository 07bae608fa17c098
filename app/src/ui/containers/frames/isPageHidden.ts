import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/**
 * A browser tells the end of a scroll a moment late. By then a press may have hidden the page, which would seem to
 * stand at its top.
 */
export const isPageHidden = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
  nativeEvent.layoutMeasurement?.height === 0;
