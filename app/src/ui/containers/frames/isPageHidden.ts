import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/**
 * Browsers send the last scroll event with a delay. If a press has hidden the page meanwhile, the event wrongly reports
 * that the page is at its top.
 */
export const isPageHidden = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
  nativeEvent.layoutMeasurement?.height === 0;
