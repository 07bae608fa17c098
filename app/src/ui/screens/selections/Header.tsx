import { StyleSheet, View } from "react-native";
import { H1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BNBMessage, type BNBMessageProps } from "./BNBMessage";

/** The page's heading, on the same blue as the app's header above it. */
export const Header = (month: BNBMessageProps) => (
  <View style={look.band}>
    <H1 center isKnockedout headingLevel={1}>{`${month.currentMonthLabel} books`}</H1>
    <BNBMessage {...month} />
  </View>
);

const look = StyleSheet.create({
  band: {
    gap: 12,
    paddingHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 32,
    backgroundColor: ColorPalette.primary5,
  },
});
