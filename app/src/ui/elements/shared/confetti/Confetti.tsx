/*
 * Renders one falling piece, whose picture depends on the kind. Its random measures are drawn once
 * at mount. The fall runs a single time, while the sideways sway of some kinds loops
 * independently; both values go into one transform, so the piece follows the two together.
 */
import { useState } from "react";
import { Animated, Dimensions, Easing, StyleSheet } from "react-native";
import { settings } from "@/settings";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { SVGImage } from "../SVGImage";
import { ConfettiPiece } from "./ConfettiPiece";
import { LoyaltyPiece } from "./LoyaltyPiece";
import { useMotion } from "./useMotion";

export type ConfettiKind = "standard" | "audiobook" | "loyalty" | "bff";

type Props = { name: ConfettiKind; color?: string[]; isBff?: boolean; speedMultiplier?: number };

/**
 * A colour that is listed twice is drawn twice as often as the other.
 */
const standardColors = [ColorPalette.primary5, ColorPalette.primary5, ColorPalette.blue];

/** A whole number of the closed range. */
const between = (low: number, high: number) => low + Math.floor(Math.random() * (high - low + 1));

/**
 * The window is read once, so a piece keeps its course after a resize. A multiplier of 2 halves
 * the fall time: a draw of 10001 gives 5000 ms. With an empty colour list the index is 0, nothing
 * is found and the fallback colour applies. `isBadge` holds for 86 to 100, or 15 draws in 100.
 */
const drawMeasures = (colors: string[], speedMultiplier: number) => {
  const window = Dimensions.get("window");
  return {
    width: between(2, 7),
    height: between(6, 15),
    color: colors[between(0, colors.length - 1)] ?? ColorPalette.primary5,
    left: between(0, Math.max(0, Math.floor(window.width) - 1)),
    fallTime: Math.floor(between(9000, 21499) / speedMultiplier),
    depth: window.height + 900,
    isBadge: between(1, 100) > 85,
  };
};

/** One piece of confetti. Its look and speed are chosen when it mounts. */
export const Confetti = ({ name, color = standardColors, isBff = false, speedMultiplier = 1 }: Props) => {
  const [measures] = useState(() => drawMeasures(color, speedMultiplier));
  const { left, fallTime, depth, isBadge, ...rectangle } = measures;
  const easing = Easing.inOut(Easing.ease);
  const translateY = useMotion(0, [{ to: depth, duration: fallTime, easing }], false);
  const sways = name === "loyalty" || name === "audiobook";
  // The last leg ends at 15, where the motion starts, so the loop repeats without a jump.
  const swing = [
    { to: -15, duration: 800, easing },
    { to: 15, duration: 1000, easing },
  ];
  // Hooks can't be called conditionally, so a kind that doesn't sway passes no legs and stays at
  // 0.
  const translateX = useMotion(sways ? 15 : 0, sways ? swing : []);

  return (
    <Animated.View style={[look.piece, { left, transform: [{ translateY }, { translateX }] }]}>
      {name === "bff" ? (
        <SVGImage
          uri={`${settings.staticAssetHost}svgs/bff_badge_blue.svg`}
          width="30"
          height="30"
          withView={false}
        />
      ) : name === "loyalty" && isBadge ? (
        <LoyaltyPiece isBff={isBff} />
      ) : (
        <ConfettiPiece {...rectangle} />
      )}
    </Animated.View>
  );
};

const look = StyleSheet.create({ piece: { position: "absolute", top: 0 } });
