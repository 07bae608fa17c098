/*
 * Shows an alert that slides up from below the foot of the screen, and slides back down when Close
 * is pressed. `position` drives the slide from 0 (out of view) to 1 (in place), while `stage`
 * decides whether a press on Close still counts and whether there is anything to render. The
 * measured height is passed to `useClearBanner` so that a page can leave room for the banner. The
 * owner hears of the closing through `onClose`, after the slide has finished.
 */
import { type ReactNode, useEffect, useState } from "react";
import {
  Animated,
  Pressable,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { CloseX } from "@/ui/elements/icons/CloseX";
import { Link } from "@/ui/elements/navigation/Link";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { useClearBanner } from "./footHeights";

export type DismissableBannerStyle = "default" | "error" | "error-alt" | "icon";

type DismissableBannerProps = {
  children?: ReactNode;
  style?: DismissableBannerStyle;
  icon?: ReactNode;
  ctaText?: string;
  onCtaPress?: () => void;
  /** Called once the banner has slid away. */
  onClose?: () => void;
  bottom?: number;
};

/** The space between the end of a page and the banner, once the page is scrolled to its end. */
const SPACE_ABOVE = 10;

export const DismissableBanner = ({
  children,
  style = "default",
  icon,
  ctaText,
  onCtaPress,
  onClose,
  bottom = 10,
}: DismissableBannerProps) => {
  const { width } = useWindowDimensions();
  const [position] = useState(() => new Animated.Value(0));
  // Runs one way, from shown through leaving to gone. A closed banner comes back only when the
  // component is mounted anew.
  const [stage, setStage] = useState<"shown" | "leaving" | "gone">("shown");
  // With reduced motion the same animations run in 0 ms, so `onClose` still follows from their
  // completion.
  const duration = useReducedMotion() ? 0 : 500;
  const [height, setHeight] = useState(0);
  // Nothing is reserved before the first layout, or from the moment the banner starts to leave. A
  // height of 120 with a `bottom` of 90 reserves 120 + 90 + 10 = 220.
  useClearBanner(stage === "shown" && height ? height + bottom + SPACE_ABOVE : 0);
  const look = looks[style] ?? looks.default;

  useEffect(() => {
    Animated.timing(position, { toValue: 1, duration, useNativeDriver: nativeDriver }).start();
    return () => position.stopAnimation();
  }, [position, duration]);

  const close = () => {
    // A second press during the slide must not start it again or report the closing twice.
    if (stage !== "shown") return;
    setStage("leaving");
    Animated.timing(position, { toValue: 0, duration, useNativeDriver: nativeDriver }).start(
      ({ finished }) => {
        // An animation cut short, for example by unmounting, reports `finished` as false.
        // `onClose` is then not called.
        if (!finished) return;
        setStage("gone");
        onClose?.();
      },
    );
  };

  if (stage === "gone") return null;

  // Without a call to action, the message itself is pressable.
  const pressMessage = ctaText ? undefined : onCtaPress;
  // `holder` sits at the foot, so a negative shift lifts it. With `bottom` 10 the banner travels
  // from 210 below to 10 above its anchor.
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [200 + bottom, -bottom] });

  // The width leaves 20 on either side: 350 in a window of 390. `pressMessage` is given to both
  // the card and the text, so a press on the padding counts like one on the words.
  return (
    <Animated.View
      accessibilityRole="alert"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.holder, { width: width - 40, transform: [{ translateY }] }]}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={pressMessage}>
        <View style={[styles.card, look.card]}>
          <View style={styles.content}>
            {icon ? <View style={styles.icon}>{icon}</View> : null}
            <P2Alt custom={[styles.message, { color: look.color }]} onPress={pressMessage}>
              {children}{" "}
              {ctaText ? (
                <Link
                  mod="p2"
                  accessibilityLabel={ctaText}
                  custom={[styles.cta, look.cta]}
                  onPress={onCtaPress}
                >
                  {ctaText}
                </Link>
              ) : null}
            </P2Alt>
          </View>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Close"
            hitSlop={14}
            onPress={close}
            style={styles.close}
          >
            <CloseX size={16} color={look.color} />
          </TouchableOpacity>
        </View>
      </Pressable>
    </Animated.View>
  );
};

const underlined = (color: string): TextStyle => ({ color, textDecorationLine: "underline" });
const plainCta: TextStyle = { color: ColorPalette.primary5, textDecorationLine: "none" };

const looks: Record<DismissableBannerStyle, { card: ViewStyle; color: string; cta: TextStyle }> = {
  default: {
    card: { backgroundColor: ColorPalette.lilac, borderWidth: 1, borderColor: "transparent" },
    color: ColorPalette.black,
    cta: underlined(ColorPalette.black),
  },
  error: {
    card: { backgroundColor: ColorPalette.error6, borderWidth: 1, borderColor: "transparent" },
    color: ColorPalette.white,
    cta: underlined(ColorPalette.white),
  },
  "error-alt": {
    card: { backgroundColor: ColorPalette.white, borderWidth: 1.5, borderColor: ColorPalette.error6 },
    color: ColorPalette.error6,
    cta: plainCta,
  },
  icon: {
    card: { backgroundColor: ColorPalette.gray1, borderWidth: 1, borderColor: ColorPalette.gray2 },
    color: ColorPalette.black,
    cta: plainCta,
  },
};

/**
 * The content takes the width left beside the close button, and `flexShrink` lets a long message
 * wrap there instead of pushing the button out.
 */
const styles = StyleSheet.create({
  holder: { position: "absolute", bottom: 0, alignSelf: "center", zIndex: 100 },
  card: {
    flexDirection: "row",
    flexWrap: "nowrap",
    justifyContent: "flex-start",
    alignItems: "flex-start",
    padding: 16,
    borderRadius: 8,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
  },
  content: { flex: 1, flexDirection: "row" },
  icon: { marginRight: 8 },
  message: { flexShrink: 1 },
  // Enlarges the touch area in browsers, where it moves no line. Phones ignore the padding of text within text.
  cta: { paddingVertical: 12 },
  close: { marginLeft: 12 },
});
