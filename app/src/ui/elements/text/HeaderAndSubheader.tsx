/*
 * Stacks a heading over a paragraph in one of seven sizes. The size picks the pair of text
 * elements and the gap between them from a table, and both get the same alignment and colour. The
 * semantic heading level is separate from the size, so a page can look one way and be structured
 * another.
 */
import type { ComponentType, ReactNode } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles } from "@/ui/theme/textStyles";
import { H1, H2, H3, H4, H5, H6Alt, P1, P2, type TextElementProps } from "./index";

export type HeaderSize = "hero" | "h1" | "h2" | "h3" | "h4" | "h5" | "h6";

type Props = {
  hed?: ReactNode;
  dek?: ReactNode;
  /**
   * Also decides the heading level if none is given: `hero` and `h1` stand for 1, the others for
   * 2, so an `h5` is still a level 2 heading.
   */
  size?: HeaderSize;
  /** 1 where it names the screen. */
  headingLevel?: 1 | 2 | 3;
  align?: "center" | "left" | "right";
  top?: number;
  bottom?: number;
  custom?: StyleProp<ViewStyle>;
  knockout?: boolean;
};

/** A heading with its paragraph. An empty heading hides both; one that is not given hides only itself. */
export const HeaderAndSubheader = ({
  hed,
  dek,
  size = "h1",
  headingLevel = size === "hero" || size === "h1" ? 1 : 2,
  align = "center",
  top = 0,
  bottom = 0,
  custom,
  knockout = false,
}: Props) => {
  // Compares strictly with the empty string. An undefined `hed` passes, and the paragraph then
  // appears alone.
  if (hed === "") return null;
  const { Heading, Paragraph, gap } = pairs[size];
  // One style for both elements; `knockout` turns the text white for use on a dark background.
  const text: TextStyle = { textAlign: align, color: knockout ? ColorPalette.white : ColorPalette.black };
  return (
    <View style={[look.holder, { gap, marginTop: top, marginBottom: bottom }, custom]}>
      {hed ? (
        <Heading headingLevel={headingLevel} custom={text}>
          {hed}
        </Heading>
      ) : null}
      {dek ? <Paragraph custom={text}>{dek}</Paragraph> : null}
    </View>
  );
};

const HeroHeader = ({ children, custom, headingLevel }: TextElementProps) => (
  <Text accessibilityRole="header" aria-level={headingLevel} style={[styles.h1Hero, custom]}>
    {children}
  </Text>
);

type TextElement = ComponentType<TextElementProps>;

/**
 * Built while the module loads, so `HeroHeader` must be defined above it. The component reads the
 * table only when it renders and may therefore stand earlier. The `Record` type demands an entry
 * for each new size.
 */
const pairs: Record<HeaderSize, { Heading: TextElement; Paragraph: TextElement; gap: number }> = {
  hero: { Heading: HeroHeader, Paragraph: P1, gap: 12 },
  h1: { Heading: H1, Paragraph: P1, gap: 12 },
  h2: { Heading: H2, Paragraph: P1, gap: 8 },
  h3: { Heading: H3, Paragraph: P1, gap: 8 },
  h4: { Heading: H4, Paragraph: P1, gap: 8 },
  h5: { Heading: H5, Paragraph: P1, gap: 8 },
  h6: { Heading: H6Alt, Paragraph: P2, gap: 6 },
};

/**
 * `as const` keeps "auto" a literal type; widened to a plain string it would not fit the style's
 * `flexBasis`.
 */
const fill = { flexGrow: 1, flexShrink: 1, flexBasis: "auto" } as const;

const look = StyleSheet.create({
  holder: { ...fill, flexDirection: "column", alignItems: "stretch", justifyContent: "center" },
});
