/*
 * Draws a badge's display name in a small coloured pill, and exports the colours and the shape for
 * use elsewhere. The badge's `type` picks the colour, while `onPress` decides between a button and
 * a plain view of the same look.
 */
import { Pressable, StyleSheet, View } from "react-native";
import type { Badge } from "@/types";
import { Label3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Key and value can differ: `EarlyRelease` is `exclusive` and `YearlyLookBack` is `missed`. The
 * values are the ones that name a colour in `bageStyles`.
 */
export const BookTagTypes = {
  Debut: "debut",
  EarlyRelease: "exclusive",
  RepeatAuthor: "repeatAuthor",
  ThreepeatAuthor: "threepeatAuthor",
  FourpeatAuthor: "fourpeatAuthor",
  YrvnFinalist: "yrvnFinalist",
  Yrvn: "yrvn",
  YearlyLookBack: "missed",
  PerformedByAuthor: "performedByAuthor",
} as const;

/**
 * The border gets the colour of the fill, so the pill's border of 1 does not show as a line.
 */
const fill = (color: string) => ({ backgroundColor: color, borderColor: color });

/** The colour of every kind of tag, by the badge's `type`. */
export const bageStyles = StyleSheet.create({
  default: fill(ColorPalette.primary5),
  exclusive: fill(ColorPalette.colorBadgeEarlyRelease),
  repeatAuthor: fill(ColorPalette.colorBadgeRepeatAuthor),
  debut: fill(ColorPalette.colorBadgeDebut),
  new: fill(ColorPalette.colorBadgeEarlyRelease),
  yrvn: fill(ColorPalette.colorBadgeYrvn),
  rdvn: fill(ColorPalette.primary5),
  trlk: fill(ColorPalette.primary5),
  addon: fill(ColorPalette.gray5),
  threepeatAuthor: fill(ColorPalette.colorBadgeThreepeatAuthor),
  fourpeatAuthor: fill(ColorPalette.colorBadgeFourpeatAuthor),
  performedByAuthor: fill(ColorPalette.colorBadgePerformedByAuthor),
  yrvnFinalist: fill(ColorPalette.colorBadgeYrvnFinalist),
  missed: fill(ColorPalette.colorBadgeMissed),
  swagReward: fill(ColorPalette.colorBadgeReward),
  yearlyLookBack: fill(ColorPalette.colorBadgeMissed),
});

type BookTagPillProps = { badge: Badge; onPress?: () => void };

/** The coloured pill of a badge, without its explanation. */
export const BookTagPill = ({ badge, onPress }: BookTagPillProps) => {
  // The type must match a key exactly, capitals included. One without an entry gives `undefined`,
  // which a style array skips.
  const look = [styles.badge, bageStyles[badge.type as keyof typeof bageStyles]];
  // Made once for both branches, so a pill reads the same with and without a handler.
  const label = <Label3 bottom={0}>{badge.displayName}</Label3>;
  // The wrapper's automatic side margins centre the pill. The hit slop adds 12 on each side for
  // the finger without making the pill larger.
  return (
    <View style={styles.badgeWrapper}>
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={badge.displayName}
          hitSlop={12}
          onPress={onPress}
          style={({ pressed }) => [look, pressed && pressedStyle]}
        >
          {label}
        </Pressable>
      ) : (
        <View style={look}>{label}</View>
      )}
    </View>
  );
};

/**
 * Stands below the component that uses it, as does `styles`. That works because both are read only
 * on rendering, when the module has been evaluated.
 */
const pressedStyle = { opacity: 0.98 };

/** The shape of the pill, for tags of other kinds. */
export const styles = StyleSheet.create({
  badge: { borderRadius: 2, borderWidth: 1, paddingVertical: 3, paddingHorizontal: 6 },
  badgeWrapper: { marginLeft: "auto", marginRight: "auto" },
});
