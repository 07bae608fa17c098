/*
 * Draws a segmented bar that fills from left to right and lights a heart at the Friend and at the
 * BFF position. useBarFill supplies the animated values: one progress value drives all segments,
 * and one value per badge drives its heart and label. Each segment cuts its own stretch out of the
 * shared progress, so no segment needs its own timing. The layout constants depend on each other,
 * because the badges stick out over the bar's edges.
 */
import { Animated, StyleSheet, View } from "react-native";
import { device } from "@/platform/device";
import { HeartIcon } from "@/ui/elements/icons/HeartIcon";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles } from "@/ui/theme/textStyles";
import { BFF_SEGMENTS, FRIEND_SEGMENTS, useBarFill } from "./useBarFill";

type RelationshipStatusBarProps = {
  /**
   * May exceed BFF_SEGMENTS. The value announced to screen readers is capped at that number.
   */
  boxesShipped?: number;
  /** Milliseconds before the bar begins to fill. */
  animationDelay?: number;
};

/** A progress bar from the first box to the Friend tier and on to the BFF tier. */
export const RelationshipStatusBar = ({
  boxesShipped = 0,
  animationDelay = 800,
}: RelationshipStatusBarProps) => {
  // progress is counted in segments, not in percent, while friend and bff run from 0 to 1. As
  // progress sets a width, which is a layout property, it can't run on the native driver.
  const { progress, friend, bff } = useBarFill(boxesShipped, animationDelay);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Boxes shipped"
      aria-valuemin={0}
      aria-valuemax={BFF_SEGMENTS}
      aria-valuenow={Math.min(boxesShipped, BFF_SEGMENTS)}
      style={look.bar}
    >
      {Array.from({ length: BFF_SEGMENTS }, (_, index) => {
        // Counts from 1, so it equals the number of boxes at which this segment is full.
        const position = index + 1;
        const color = position > FRIEND_SEGMENTS ? ColorPalette.bffPrimary : ColorPalette.friendPrimary;
        // At a progress of 2.5 the third segment maps the range 2 to 3 and is 50% wide. Clamping
        // keeps those before it at 100% and those after it at 0%.
        const width = progress.interpolate({
          inputRange: [index, position],
          outputRange: ["0%", "100%"],
          extrapolate: "clamp",
        });
        // Earlier segments get a higher zIndex, since the Friend badge reaches over the segment to
        // its right and would otherwise be covered by it.
        return (
          <View
            key={position}
            style={[
              look.segment,
              position === FRIEND_SEGMENTS && look.lastOfFriend,
              { zIndex: BFF_SEGMENTS - index },
            ]}
          >
            <View style={[look.track, index === 0 && look.firstTrack]}>
              {boxesShipped > 0 && <Animated.View style={[look.fill, { width, backgroundColor: color }]} />}
            </View>
            {position === FRIEND_SEGMENTS && <Badge label="FRIEND" color={color} lit={friend} />}
            {position === BFF_SEGMENTS && <Badge label="BFF" color={color} lit={bff} />}
          </View>
        );
      })}
    </View>
  );
};

const unlitOutline = device.platform === "android" ? ColorPalette.black : ColorPalette.gray5;

/**
 * The coloured heart lies exactly on top of the grey one and fades in with lit. The label's colour
 * follows the same value, so heart and text change together.
 */
const Badge = ({ label, color, lit }: { label: string; color: string; lit: Animated.Value }) => (
  <View style={look.badge}>
    <Heart fill={ColorPalette.gray3} outline={unlitOutline} />
    <Animated.View style={[look.litHeart, { opacity: lit }]}>
      <Heart fill={color} outline={ColorPalette.black} />
    </Animated.View>
    <Animated.Text
      // The bar leaves room for one small line.
      maxFontSizeMultiplier={1.2}
      style={[
        styles.label3,
        look.label,
        {
          color: lit.interpolate({
            inputRange: [0, 1],
            outputRange: [ColorPalette.gray5, ColorPalette.black],
          }),
        },
      ]}
    >
      {label}
    </Animated.Text>
  </View>
);

/**
 * The ring and the icon's stroke share one colour, so the outline reads as a single drawing.
 */
const Heart = ({ fill, outline }: { fill: string; outline: string }) => (
  <View style={[look.circle, { borderColor: outline }]}>
    <HeartIcon fillColor={fill} strokeColor={outline} />
  </View>
);

/**
 * The heights depend on each other: a 24 high badge centred on a 12 high segment starts 6 above
 * it, which the bar's top padding makes room for.
 */
const SEGMENT_HEIGHT = 12;
const BADGE = 24;
/**
 * Of the badge's 24, 18 lie beyond its segment. The same value is the bar's right padding, which
 * keeps the last badge inside the bar.
 */
const BADGE_OVERHANG = 18;
/** Wide enough for large text, which would else break the word in two. */
const LABEL_WIDTH = 96;

/**
 * The badge's lower edge is 6 below the segment and the label starts there, hence a bottom padding
 * of 6 plus one line height. After the Friend segment a gap of 12 is left, so its badge covers the
 * gap and 6 of the next segment.
 */
const look = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignSelf: "stretch",
    paddingTop: 6,
    paddingBottom: 6 + styles.label3.lineHeight,
    paddingRight: BADGE_OVERHANG,
    zIndex: 0,
  },
  segment: { flex: 1, height: SEGMENT_HEIGHT },
  lastOfFriend: { marginRight: 12 },
  track: {
    flex: 1,
    overflow: "hidden",
    borderWidth: 1,
    borderLeftWidth: 0,
    borderColor: ColorPalette.black,
    backgroundColor: ColorPalette.white,
  },
  firstTrack: { borderLeftWidth: 1, borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
  fill: { height: "100%" },
  badge: {
    position: "absolute",
    top: (SEGMENT_HEIGHT - BADGE) / 2,
    right: -BADGE_OVERHANG,
    width: BADGE,
    height: BADGE,
  },
  circle: {
    width: BADGE,
    height: BADGE,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: BADGE / 2,
    backgroundColor: ColorPalette.white,
  },
  litHeart: { position: "absolute", top: 0, left: 0 },
  label: {
    position: "absolute",
    top: BADGE,
    left: (BADGE - LABEL_WIDTH) / 2,
    width: LABEL_WIDTH,
    textAlign: "center",
  },
});
