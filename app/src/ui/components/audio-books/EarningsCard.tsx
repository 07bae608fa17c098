/*
 * Draws the coloured frame, header and counter that cards about Hearbits have in common, and
 * leaves the body to `children`. It doesn't work out any progress: the caller passes a count
 * already reduced to the current row. `EarningsIcon` and `earningBlockStylesheet` are the pieces
 * from which a caller builds that body, so that it matches the frame.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { HEARBITS_GOAL } from "@/services/audio/hearbits";
import { HearbitsIcon } from "@/ui/elements/icons/HearbitsIcon";
import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

/**
 * The counter needs both `totalEarningsCount` and a non-zero `aimValue`. A count of 0 still shows,
 * as "0/5", because it is compared with `undefined`; leaving the count out gives a header with the
 * title alone.
 */
type EarningsCardProps = {
  children?: ReactNode;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  totalEarningsCount?: number;
  aimValue?: number;
  /** Shows the counter at 0 when the Hearbits have just completed a free credit. */
  showEmptyState?: boolean;
};

/** The frame of every card about Hearbits. */
export const EarningsCard = ({
  children,
  top = 0,
  bottom = 20,
  left = 20,
  right = 20,
  totalEarningsCount,
  aimValue,
  showEmptyState = false,
}: EarningsCardProps) => {
  // With a goal of 5, a count of 5 shows as "0/5" when `showEmptyState` is set and as "5/5"
  // otherwise. Other counts are printed unchanged, so 7 would read "7/5". The test uses
  // `HEARBITS_GOAL`, not `aimValue`.
  const isEmpty = showEmptyState && (totalEarningsCount ?? 0) % HEARBITS_GOAL === 0;
  return (
    <View
      style={[styles.card, { marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right }]}
    >
      <View style={styles.header}>
        <Label2>Hearbits rewards</Label2>
        {totalEarningsCount !== undefined && aimValue ? (
          <View style={styles.counter}>
            <Label2>{`${isEmpty ? 0 : totalEarningsCount}/${aimValue}`}</Label2>
          </View>
        ) : null}
      </View>
      {children}
    </View>
  );
};

/**
 * The inactive icon has a border because its white circle would otherwise have no outline.
 */
export const EarningsIcon = ({ isActive }: { isActive: boolean }) => (
  <View style={[styles.icon, isActive ? styles.active : styles.inactive]}>
    <HearbitsIcon size={24} color={isActive ? "black" : "gray2"} />
  </View>
);

/**
 * Shared by the card, its header and the bottom strip. The card doesn't clip its children, so a
 * strip with a different radius would stick out at the corners.
 */
const RADIUS = 12;

const styles = StyleSheet.create({
  card: {
    borderRadius: RADIUS,
    backgroundColor: ColorPalette.colorEarnings1,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
  },
  header: {
    minHeight: 44,
    paddingHorizontal: 20,
    paddingVertical: 8,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: ColorPalette.colorEarnings3,
  },
  counter: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: ColorPalette.colorEarnings5,
    borderRadius: 4,
    backgroundColor: ColorPalette.colorEarnings1,
  },
  icon: { width: 48, height: 48, borderRadius: 24, alignItems: "center", justifyContent: "center" },
  active: { backgroundColor: ColorPalette.colorEarnings5 },
  inactive: { backgroundColor: ColorPalette.white, borderWidth: 1, borderColor: ColorPalette.gray2 },
});

/** The styles that the static and the animated card share. */
export const earningBlockStylesheet = StyleSheet.create({
  iconsWrapper: { width: "100%", flexDirection: "row", justifyContent: "center", gap: 8 },
  cardBottomWrapper: {
    alignItems: "center",
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    backgroundColor: ColorPalette.colorEarnings2,
  },
});
