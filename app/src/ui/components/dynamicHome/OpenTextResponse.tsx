import { type ReactNode, useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { Link } from "@/ui/elements/navigation/Link";
import { H6Alt, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";

const LINES = 2;

type Measure = {
  onTextLayout?: (event: { nativeEvent: { lines: unknown[] } }) => void;
  onLayout?: (event: { nativeEvent: { layout: { height: number } } }) => void;
};

/** Phones report the number of lines. Browsers report only the text's height, from which the number is computed. */
const measureLines = (tell: (lines: number) => void): Measure =>
  Platform.OS === "web"
    ? {
        onLayout: ({ nativeEvent }) =>
          tell(Math.round(nativeEvent.layout.height / textStyles.p2AltEm.lineHeight)),
      }
    : { onTextLayout: ({ nativeEvent }) => tell(nativeEvent.lines.length) };

/** Cuts a long answer to its first lines. To count its lines, the whole text is laid out once. */
const Answer = ({ children }: { children: string }) => {
  const [lineCount, setLineCount] = useState(0);
  const [isCollapsed, setIsCollapsed] = useState(true);
  const isLong = lineCount > LINES;
  const cta = isCollapsed ? "See more" : "Show less";
  return (
    <View style={look.words}>
      <P2Alt
        em
        {...(lineCount === 0 && measureLines(setLineCount))}
        truncationOptions={
          isLong && isCollapsed ? { numberOfLines: LINES, ellipsizeMode: "tail" } : undefined
        }
      >
        {children}
      </P2Alt>
      {isLong && (
        <Link
          size={14}
          top={8}
          accessibilityRole="button"
          accessibilityLabel={cta}
          onPress={() => setIsCollapsed(!isCollapsed)}
        >
          {cta}
        </Link>
      )}
    </View>
  );
};

type OpenTextResponseProps = {
  /** Shown while there is no answer. */
  text?: string;
  isBold?: boolean;
  responseText?: string | null;
  icon?: ReactNode;
};

/** A member's written answer, or `text` while there is none. */
export const OpenTextResponse = ({ text, isBold = false, responseText, icon }: OpenTextResponseProps) => (
  <View style={look.box}>
    {icon}
    {responseText ? (
      <Answer key={responseText}>{responseText}</Answer>
    ) : (
      <H6Alt custom={[look.short, !isBold && look.regular]}>{text}</H6Alt>
    )}
  </View>
);

const look = StyleSheet.create({
  box: {
    flexDirection: "row",
    gap: 8,
    width: "100%",
    padding: 12,
    borderWidth: 1,
    borderColor: ColorPalette.gray1,
    borderRadius: 4,
    backgroundColor: ColorPalette.gray1,
  },
  words: { flex: 1 },
  short: { flexShrink: 1 },
  regular: { fontFamily: "FoldGrotesquePro-Regular" },
});
