/*
 * Builds a banner from two overlapping icon discs, a line about the month's audio selection and a
 * tooltip that explains the reward. The disc and the pair of discs are exported as well and take
 * their sizes as props, so they can be drawn elsewhere at another scale.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { MonthString } from "@/services/monthNames";
import { AudiobookLoyaltyWaveIcon } from "@/ui/elements/icons/AudiobookLoyaltyWaveIcon";
import { InfoIcon } from "@/ui/elements/icons/InfoIcon";
import { Tooltip } from "@/ui/elements/shared/Tooltip";
import { P2, P2AltBold } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * `custom` is applied last and so overrides the disc's own size and colours.
 */
type DiscProps = { size?: number; iconWidth?: number; iconHeight?: number; custom?: StyleProp<ViewStyle> };

/**
 * Half of `size` as the radius keeps the disc round at any size.
 */
export const WrappedAudiobooksLoyaltyWaveIcon = ({
  size = 48,
  iconWidth = 42,
  iconHeight = 28,
  custom,
}: DiscProps) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }, custom]}>
    <AudiobookLoyaltyWaveIcon width={iconWidth} height={iconHeight} />
  </View>
);

type IconsProps = { wrappersSize?: number; iconswidth?: number; iconsHeight?: number };

/**
 * The defaults are smaller than those of a single disc: 32 instead of 48.
 */
export const TooltipBannerIconsBlock = ({
  wrappersSize = 32,
  iconswidth = 24,
  iconsHeight = 16,
}: IconsProps) => {
  // One object serves both discs, so they can't differ in size. The block is as wide as two discs
  // less their overlap of 4: for 32 that is 2 * 32 - 4 = 60. The 4 must match the negative margin
  // in `styles.first`.
  const disc = { size: wrappersSize, iconWidth: iconswidth, iconHeight: iconsHeight };
  return (
    <View style={[styles.discs, { width: 2 * wrappersSize - 4 }]}>
      <WrappedAudiobooksLoyaltyWaveIcon {...disc} custom={[styles.border, styles.first]} />
      <WrappedAudiobooksLoyaltyWaveIcon {...disc} custom={styles.border} />
    </View>
  );
};

/**
 * Text of the tooltip's popover; opening it is logged.
 */
const explanation =
  "Collect Hearbits with each audiobook purchase. After every 5 Hearbits, you get a free book credit!";

/**
 * `month` picks both the article and the name. April, August and October (4, 8 and 10) take "an",
 * the rest "a". The name is read at `month - 1`, so 8 reads index 7, and a number outside the
 * range leaves the name empty.
 */
type TooltipBannerProps = {
  /** 1 to 12. */
  month: number;
  customStyles?: StyleProp<ViewStyle>;
};

/** Tells how many Hearbits an audiobook of the month's selections earns. */
export const TooltipBanner = ({ month, customStyles }: TooltipBannerProps) => (
  <View style={[styles.banner, customStyles]}>
    <TooltipBannerIconsBlock />
    <P2 custom={styles.text} truncationOptions={{ numberOfLines: 2 }}>
      Get <P2AltBold>2x Hearbits</P2AltBold>
      {` when you choose ${[4, 8, 10].includes(month) ? "an" : "a"}\n${MonthString[month - 1] ?? ""} audio selection.`}
    </P2>
    <Tooltip popoverText={explanation} onOpen={() => logEvent("clicked_earnings_tooltip")}>
      <InfoIcon size={16} />
    </Tooltip>
  </View>
);

/**
 * `border` replaces the grey edge of `disc` with the banner's own ground colour, which sets the
 * two discs apart where they overlap. The `zIndex` keeps the first one on top.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    margin: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ColorPalette.colorEarnings5,
    backgroundColor: ColorPalette.colorEarnings1,
  },
  text: { flex: 1 },
  discs: { flexDirection: "row" },
  disc: {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    backgroundColor: ColorPalette.colorEarnings5,
  },
  border: { borderColor: ColorPalette.colorEarnings1 },
  first: { marginRight: -4, zIndex: 1 },
});
