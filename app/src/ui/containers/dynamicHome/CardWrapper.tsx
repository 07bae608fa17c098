/** Stand-in: rich text and reactions in the cards of the home feed. */

import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { H4, H5, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

type CardWrapperProps = {
  hed?: string;
  hedSize?: "H4" | "H5";
  dek?: string;
  /** The card's media. */
  children?: ReactNode;
  custom?: StyleProp<ViewStyle>;
  bottom?: ReactNode;
};

const headings = { H4, H5 };

/** The frame that all cards of the home feed share. */
export const CardWrapper = ({ hed, hedSize = "H4", dek, children, custom, bottom }: CardWrapperProps) => {
  const Heading = headings[hedSize];
  return (
    <View style={[look.frame, custom]}>
      <View style={look.media}>{children}</View>
      <View style={look.content}>
        {hed ? (
          <Heading accessibilityRole="header" top={16} bottom={8}>
            {hed}
          </Heading>
        ) : null}
        {dek ? <P1>{dek}</P1> : null}
        {bottom}
      </View>
    </View>
  );
};

const look = StyleSheet.create({
  frame: {
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.12 }),
    width: "100%",
    marginBottom: 16,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 12,
    backgroundColor: ColorPalette.white,
  },
  media: { overflow: "hidden", borderTopLeftRadius: 11, borderTopRightRadius: 11 },
  content: { width: "100%", paddingHorizontal: 16 },
});
