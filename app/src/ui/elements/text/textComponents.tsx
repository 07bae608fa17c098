/*
 * Defines the app's text components, which differ mainly in the named text style they apply. Most
 * go through `Styled`, which merges that style with margins, alignment, colour and the caller's
 * `custom`, and passes the text style on to child elements. The ones that need a knocked-out
 * colour, another merge order or untouched children build the same list themselves. Either way
 * `BaseText` renders the result and works out the role, heading level and press handling. In a
 * style list the later entry wins, so the order of each list decides what a caller can change.
 */
import type { ReactNode } from "react";
import {
  type AccessibilityRole,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  type StyleProp,
  Text,
  type TextLayoutEvent,
  type TextProps,
  type TextStyle,
} from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles, type TextStyleName } from "@/ui/theme/textStyles";
import { passDownStyle } from "./passDownStyle";
import { textPress } from "./textPress";

export type TextElementProps = {
  children?: ReactNode;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  center?: boolean;
  custom?: StyleProp<TextStyle>;
  testID?: string;
  accessibilityRole?: AccessibilityRole;
  /** Makes it a heading: 1 names the screen, 2 a section, 3 what lies in a section. */
  headingLevel?: 1 | 2 | 3;
  /**
   * Spread over the role, press handlers and test id, so it can replace those, but not the style
   * or the layout callbacks, which are set after it.
   */
  truncationOptions?: TextProps;
  onTextLayout?: (event: TextLayoutEvent) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

type Knockout = { isKnockedout?: boolean };
/**
 * Pressable text gets the button role unless a role or a heading level is given.
 */
type Emphasis = { em?: boolean; onPress?: (event: GestureResponderEvent) => void };

/**
 * Every property is set even when the caller gives nothing, so this replaces margins, alignment
 * and colour of a text style that stands before it in the list. With only `top` at 8, the other
 * margins are 0 and the text is black and left-aligned.
 */
const boxStyle = (
  { top = 0, bottom = 0, left = 0, right = 0, center }: TextElementProps,
  isKnockedout?: boolean,
): TextStyle => ({
  marginTop: top,
  marginBottom: bottom,
  marginLeft: left,
  marginRight: right,
  textAlign: center ? "center" : "left",
  color: isKnockedout ? ColorPalette.white : ColorPalette.black,
});

/**
 * `custom` is left out because the caller must already have merged it into `style`. Margins and
 * `center` may still arrive with the spread props, but have no effect here.
 */
type BaseProps = Omit<TextElementProps, "custom"> &
  Pick<TextProps, "accessible" | "onPress"> & { style: StyleProp<TextStyle> };

/**
 * An explicit role wins over the one derived from `headingLevel`, which in turn wins over the
 * button role. A header role without a level is announced as level 2.
 */
const BaseText = ({
  children,
  style,
  testID,
  truncationOptions,
  onTextLayout,
  onLayout,
  accessible,
  onPress,
  headingLevel,
  accessibilityRole = headingLevel ? "header" : onPress && "button",
}: BaseProps) => (
  <Text
    accessible={accessible}
    accessibilityRole={accessibilityRole}
    // Browsers would take a heading without a level for an `h1`.
    {...(accessibilityRole === "header" && { "aria-level": headingLevel ?? 2 })}
    {...textPress(onPress)}
    testID={testID}
    {...truncationOptions}
    style={style}
    onTextLayout={onTextLayout}
    onLayout={onLayout}
  >
    {children}
  </Text>
);

type StyledProps = TextElementProps & { name: TextStyleName; accessible?: boolean };

/**
 * Child elements are handed the named style only. Margins stay with the outer text, and `custom`
 * reaches the children just by inheritance, so a face set there does not replace the one passed
 * down to them.
 */
const Styled = ({ children, custom, name, ...props }: StyledProps) => (
  <BaseText {...props} style={[styles[name], boxStyle(props), custom]}>
    {passDownStyle(children, styles[name])}
  </BaseText>
);

export const H1Hero = (props: TextElementProps) => <Styled {...props} name="h1Hero" />;

/**
 * Built without `Styled`, which has no way to pass `isKnockedout` to `boxStyle`. The flag is taken
 * out of the props here and turns the text white; a colour in `custom` still wins.
 */
export const H1 = ({ children, custom, isKnockedout, ...props }: TextElementProps & Knockout) => (
  <BaseText {...props} style={[styles.h1, boxStyle(props, isKnockedout), custom]}>
    {passDownStyle(children, styles.h1)}
  </BaseText>
);

/**
 * The names of the heading components choose a look only. Screen readers learn of a heading
 * through `headingLevel` or a header role.
 */
export const H2 = (props: TextElementProps) => <Styled {...props} name="h2" />;
export const H2Alt = (props: TextElementProps) => <Styled {...props} name="h2Alt" />;

/** In a centred column, a long word would run over both edges in browsers without `maxWidth`. */
export const BookHeaders = ({ custom, ...props }: TextElementProps) => (
  <Styled {...props} name="bookHeaders" custom={[{ maxWidth: "100%" }, custom]} />
);

export const H3 = (props: TextElementProps) => <Styled {...props} name="h3" />;
export const H4 = (props: TextElementProps) => <Styled {...props} name="h4" />;
export const H4Alt = (props: TextElementProps) => <Styled {...props} name="h4Alt" />;
export const H4AltEm = (props: TextElementProps) => <Styled {...props} name="h4AltEm" />;
export const H5 = (props: TextElementProps) => <Styled {...props} name="h5" />;
export const H5Alt = (props: TextElementProps) => <Styled {...props} name="h5Alt" />;
export const H5AltEm = (props: TextElementProps) => <Styled {...props} name="h5AltEm" />;
/**
 * Sets `accessible` outright, where the other components leave it to the platform.
 */
export const H6 = (props: TextElementProps) => <Styled {...props} name="h6" accessible />;
export const H6Alt = (props: TextElementProps) => <Styled {...props} name="h6Alt" />;

/** Text in the look of an input's content; the field to type in is the form element of the same name. */
export const Input = (props: TextElementProps) => <Styled {...props} name="inputs" />;

/** The only text whose child elements keep their own faces, so rich text keeps its emphasis here. */
export const P1 = ({ children, custom, isKnockedout, ...props }: TextElementProps & Knockout) => (
  <BaseText {...props} style={[styles.p1, boxStyle(props, isKnockedout), custom]}>
    {children}
  </BaseText>
);

export const P1Alt = ({
  children,
  custom,
  isKnockedout,
  bold,
  ...props
}: TextElementProps & Knockout & { bold?: boolean }) => {
  // One variable feeds both the text and its children, so that bold text and the elements inside
  // it get the same style.
  const textStyle = bold ? styles.h5Alt : styles.p1Alt;
  return (
    <BaseText {...props} style={[textStyle, boxStyle(props, isKnockedout), custom]}>
      {passDownStyle(children, textStyle)}
    </BaseText>
  );
};

export const P1AltEm = (props: TextElementProps) => <Styled {...props} name="p1AltEm" />;
export const P2 = (props: TextElementProps) => <Styled {...props} name="p2" />;

/** The text style comes last here, so `custom` changes neither face nor size. */
export const P2Alt = ({ children, custom, em, onPress, ...props }: TextElementProps & Emphasis) => (
  <BaseText
    {...props}
    onPress={onPress}
    style={[boxStyle(props), custom, em ? styles.p2AltEm : styles.p2Alt]}
  >
    {passDownStyle(children, styles.p2Alt)}
  </BaseText>
);

/** As in `P2Alt`, `custom` changes neither face nor size. */
export const P2AltBold = ({ children, custom, em, onPress, ...props }: TextElementProps & Emphasis) => (
  <BaseText
    {...props}
    onPress={onPress}
    style={[boxStyle(props), custom, em ? styles.p2AltEm : styles.p2AltBold]}
  >
    {passDownStyle(children, styles.p2Alt)}
  </BaseText>
);

/**
 * Unlike the two components above, this one merges `custom` last, so a caller can change its size
 * and face.
 */
export const P2AltEm = (props: TextElementProps) => <Styled {...props} name="p2AltEm" />;
export const P3 = (props: TextElementProps) => <Styled {...props} name="p3" />;
export const P3Em = (props: TextElementProps) => <Styled {...props} name="p3Em" />;
export const P4 = (props: TextElementProps) => <Styled {...props} name="p4" />;
export const P5 = (props: TextElementProps) => <Styled {...props} name="p5" />;
export const FormLabel = (props: TextElementProps) => <Styled {...props} name="formLabel" />;
export const Label1 = (props: TextElementProps) => <Styled {...props} name="label1" />;
export const Label2 = (props: TextElementProps) => <Styled {...props} name="label2" />;
export const Label3 = (props: TextElementProps) => <Styled {...props} name="label3" />;
export const Label4 = (props: TextElementProps) => <Styled {...props} name="label4" />;
