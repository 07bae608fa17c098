/*
 * Provides ready-made headings and paragraphs for pages, sections and modals, composed from the
 * basic text elements with default margins. The chosen element sets the look, while `headingLevel`
 * sets the place in the document's structure, so an H2 can be the level 1 heading of a screen.
 * Some blocks put their margins on the text and others on a surrounding view, which also
 * determines what `custom` styles. The shared styles stand at the end.
 */
import { Children, type ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Link } from "@/ui/elements/navigation/Link";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { H2, H3, H4, Label2, P1 } from "./index";

export { HeaderAndSubheader, type HeaderSize } from "./HeaderAndSubheader";

type Margins = { top?: number; bottom?: number; left?: number; right?: number };
type TextBlock = Pick<Margins, "top" | "bottom"> & { children?: ReactNode; custom?: StyleProp<TextStyle> };

/**
 * `Required` makes callers settle their defaults first, so no margin reaches the style as
 * undefined by oversight.
 */
const margins = ({ top, bottom, left, right }: Required<Margins>): ViewStyle => ({
  marginTop: top,
  marginBottom: bottom,
  marginLeft: left,
  marginRight: right,
});

/**
 * Looks like an H2 but is the screen's level 1 heading. `custom` comes last in the list and so
 * overrides the centring and the side padding.
 */
export const PageHeader = ({ children, top = 0, bottom = 20, custom }: TextBlock) => (
  <H2 center headingLevel={1} top={top} bottom={bottom} custom={[look.pageHeader, custom]}>
    {children}
  </H2>
);

type ImageHeaderProps = Omit<TextBlock, "custom" | "children"> & {
  text: string;
  image: ReactNode;
  custom?: StyleProp<ViewStyle>;
};

/**
 * Here `custom` styles the row and not the text. The text's box may shrink, so a long title wraps
 * beside the image.
 */
export const PageHeaderWithImg = ({ text, image, top = 0, bottom = 20, custom }: ImageHeaderProps) => (
  <View style={[look.imageRow, { marginTop: top, marginBottom: bottom }, custom]}>
    <View style={look.image}>{image}</View>
    <View style={look.imageText}>
      <H2 headingLevel={1}>{text}</H2>
    </View>
  </View>
);

export const PageDek = ({ children, top = 0, bottom = 30, custom }: TextBlock) => (
  <P1 center top={top} bottom={bottom} left={20} right={20} custom={[look.centered, custom]}>
    {children}
  </P1>
);

type InnerProps = Margins & { children?: ReactNode };

/**
 * The margins go on the surrounding view and `custom` on the heading, so a margin in `custom` adds
 * to the others instead of replacing them.
 */
export const InnerPageHeader = ({
  children,
  top = 20,
  bottom = 40,
  left = 0,
  right = 0,
  custom,
}: InnerProps & { custom?: StyleProp<TextStyle> }) => (
  <View style={[look.centered, margins({ top, bottom, left, right })]}>
    <H3 center headingLevel={2} custom={[look.centered, custom]}>
      {children}
    </H3>
  </View>
);

export const InnerPageDek = ({ children, top = 0, bottom = 20, left = 0, right = 0 }: InnerProps) => (
  <View style={[look.centered, margins({ top, bottom, left, right })]}>
    <P1 center>{children}</P1>
  </View>
);

/**
 * `linkAction` has an effect only together with a non-empty `link`, as the link's text decides
 * whether it is drawn.
 */
type SectionHeaderProps = Margins & {
  text?: string;
  link?: string;
  linkAction?: () => void;
  border?: "top" | "bottom";
};

/**
 * The heading may shrink and the link may not, so a long heading wraps while the link keeps its
 * width. A border brings its own padding, 24 below a line above or 12 above a line below, in
 * addition to the outer margins.
 */
export const SectionHeader = ({
  text = "",
  link,
  linkAction,
  border,
  top = 20,
  bottom = 20,
  left = 0,
  right = 0,
}: SectionHeaderProps) => (
  <View
    style={[
      look.sectionRow,
      margins({ top, bottom, left, right }),
      border === "top" && look.ruleAbove,
      border === "bottom" && look.ruleBelow,
    ]}
  >
    <H4 headingLevel={2} custom={look.shrinking}>
      {text}
    </H4>
    {link ? (
      <Link size={16} custom={look.link} onPress={linkAction}>
        {link}
      </Link>
    ) : null}
  </View>
);

export const SectionDek = ({ children, top = 0 }: { children?: ReactNode; top?: number }) => (
  <P1 top={top} bottom={20}>
    {children}
  </P1>
);

type MiniHeaderProps = InnerProps & { noBorder?: boolean };

/**
 * The rule is the row's upper border, so `top` is the space above the rule. The distance from the
 * rule to the label is the label's own fixed margin of 20.
 */
export const SectionMiniHeader = ({
  children,
  noBorder = false,
  customLabel,
  top = 0,
  bottom = 20,
  left = 0,
  right = 0,
}: MiniHeaderProps & { customLabel?: StyleProp<TextStyle> }) => (
  <View style={[look.miniRow, !noBorder && look.miniRule, margins({ top, bottom, left, right })]}>
    <Label2 top={20} headingLevel={2} custom={customLabel}>
      {children}
    </Label2>
  </View>
);

/** The first child is the label; the second stands at the row's other end as it is. */
export const SectionMiniHeaderWithAddon = ({
  children,
  noBorder = false,
  spacing = "space-between",
  top = 0,
  bottom = 20,
  left = 0,
  right = 0,
}: MiniHeaderProps & { spacing?: ViewStyle["justifyContent"] }) => {
  // `Children.toArray` drops null, undefined and booleans. A second child that is false simply
  // leaves no addon, but if the first is null the second moves up and becomes the label. Children
  // after the second are ignored.
  const [label, addon] = Children.toArray(children);
  return (
    <View
      style={[
        look.miniRow,
        !noBorder && look.miniRule,
        margins({ top, bottom, left, right }),
        { justifyContent: spacing },
      ]}
    >
      <Label2 top={20} headingLevel={2} custom={look.shrinking}>
        {label}
      </Label2>
      {addon}
    </View>
  );
};

/** A label that interrupts a rule across the row. */
export const BnbHeader = ({ children, top = 32, bottom = 20 }: Omit<TextBlock, "custom">) => (
  <View style={[look.bnbRow, { marginTop: top, marginBottom: bottom }]}>
    <View style={look.bnbRule} />
    <Label2 center headingLevel={2} custom={look.bnbLabel}>
      {children}
    </Label2>
  </View>
);

type BnbProps = Pick<Margins, "top" | "bottom"> & { hed: ReactNode; dek?: string };

/**
 * The inner header's margins are set to 0 because the outer view carries them and the column's gap
 * of 12 separates the two texts. Without a `dek` there is no second item, so no gap either.
 */
export const BnbHeaderAndDek = ({ hed, dek = "", top = 32, bottom = 20 }: BnbProps) => (
  <View style={[look.bnbColumn, { marginTop: top, marginBottom: bottom }]}>
    <BnbHeader top={0} bottom={0}>
      {hed}
    </BnbHeader>
    {dek ? (
      <P1 center custom={look.bnbDek}>
        {dek}
      </P1>
    ) : null}
  </View>
);

type ModalHeaderProps = { children?: ReactNode; top?: number; custom?: StyleProp<ViewStyle> };

/**
 * `top` moves the heading inside the view that `custom` styles, so a background given there also
 * covers the space above the text.
 */
export const ModalHeader = ({ children, top = 20, custom }: ModalHeaderProps) => (
  <View style={custom}>
    <H3 center headingLevel={2} top={top} bottom={20} left={20} right={20} custom={look.centered}>
      {children}
    </H3>
  </View>
);

export const ModalDek = ({ children }: { children?: ReactNode }) => (
  <P1 center bottom={30} left={20} right={20} custom={look.centered}>
    {children}
  </P1>
);

/**
 * Holds the colour alone; each style that spreads it adds the width of the one side it draws. It
 * must be defined before `look`, which reads it while the module loads.
 */
const rule = { borderColor: ColorPalette.gray2 };

/**
 * `bnbRule` lies across the row at half its height, outside the layout. The label is drawn after
 * it, and its white background with 10 points of padding on either side covers the middle, which
 * makes the line look interrupted. Without that background the line would run through the text.
 */
const look = StyleSheet.create({
  centered: { alignSelf: "center" },
  shrinking: { flexShrink: 1 },
  pageHeader: { alignSelf: "center", paddingLeft: 20, paddingRight: 20 },
  imageRow: { flexDirection: "row", alignItems: "center", width: "100%", paddingLeft: 20, paddingRight: 20 },
  image: { paddingLeft: 30, marginRight: 10 },
  imageText: { flexShrink: 1, paddingRight: 30 },
  sectionRow: { flexDirection: "row", justifyContent: "space-between", alignItems: "flex-end", gap: 12 },
  link: { flexShrink: 0 },
  ruleAbove: { ...rule, borderTopWidth: 1, paddingTop: 24 },
  ruleBelow: { ...rule, borderBottomWidth: 1, paddingBottom: 12 },
  miniRow: { flexDirection: "row", alignItems: "flex-end" },
  miniRule: { ...rule, borderTopWidth: 1 },
  bnbRow: { flexDirection: "row", justifyContent: "center", marginLeft: 20, marginRight: 20 },
  bnbRule: {
    position: "absolute",
    left: 0,
    right: 0,
    top: "50%",
    height: 1,
    backgroundColor: ColorPalette.gray2,
  },
  bnbLabel: {
    color: ColorPalette.gray5,
    fontWeight: "500",
    letterSpacing: 1.2,
    lineHeight: 16,
    paddingLeft: 10,
    paddingRight: 10,
    backgroundColor: ColorPalette.white,
  },
  bnbColumn: { flexDirection: "column", gap: 12 },
  bnbDek: { paddingLeft: 20, paddingRight: 20 },
});
