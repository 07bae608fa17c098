import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useScreenStyles } from "@/ui/useScreenStyles";

type JacketBandProps = {
  /** The top of a page, with room for the header that floats over it. */
  isPageTop: boolean;
  children: ReactNode;
};

/** The coloured band behind a product's jacket. */
export const JacketBand = ({ isPageTop, children }: JacketBandProps) => {
  const { isIPhone, statusBarHeight } = useScreenStyles();
  const roomForHeader = (isIPhone ? 54 : 50) + statusBarHeight;
  return <View style={[look.band, { paddingTop: isPageTop ? roomForHeader : 24 }]}>{children}</View>;
};

const look = StyleSheet.create({
  band: {
    width: "100%",
    maxHeight: 370,
    alignItems: "center",
    paddingBottom: 30,
    backgroundColor: ColorPalette.offWhite1,
  },
});
