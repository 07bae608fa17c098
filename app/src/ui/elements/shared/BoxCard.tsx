import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = {
  children?: ReactNode;
  /** Grey border in place of the green one. */
  alt?: boolean;
  padding?: number;
  custom?: StyleProp<ViewStyle>;
};

const sides = { paddingTop: 20, paddingBottom: 20, paddingLeft: 20, paddingRight: 20 };

/** The paddings of the four sides win over `padding`; only `custom` changes them. */
export const BoxCard = ({ children, alt = false, padding = 0, custom }: Props) => (
  <View style={[look.card, alt && look.alt, { padding, ...sides }, custom]}>{children}</View>
);

const fill = { flexGrow: 1, flexShrink: 1, flexBasis: "auto" } as const;

const look = StyleSheet.create({
  card: {
    ...fill,
    margin: 20,
    borderWidth: 1,
    borderColor: ColorPalette.success6,
    borderRadius: 3,
  },
  alt: { borderColor: ColorPalette.gray2 },
});
