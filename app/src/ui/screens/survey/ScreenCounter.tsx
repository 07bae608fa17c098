/*
 * Draws one small centred line of text with the place of a question among the others.
 */
import { Text } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Both numbers are printed as given, so callers count from 1.
 */
type ScreenCounterProps = { currentScreen: number; totalScreens: number; top?: number; bottom?: number };

/** The line "2 of 3" below a question. */
export const ScreenCounter = ({ currentScreen, totalScreens, top = 0, bottom = 0 }: ScreenCounterProps) => (
  <Text
    style={{
      marginTop: top,
      marginBottom: bottom,
      paddingBottom: 20,
      fontFamily: "FoldGrotesquePro-Regular",
      fontSize: 12,
      textAlign: "center",
      color: ColorPalette.gray5,
    }}
  >
    {`${currentScreen} of ${totalScreens}`}
  </Text>
);
