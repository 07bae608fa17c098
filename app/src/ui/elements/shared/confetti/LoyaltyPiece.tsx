/*
 * Shows one of two badge pictures, chosen by tier, and tilts it from side to side in an endless
 * loop.
 */
import { Animated, Easing } from "react-native";
import { settings } from "@/settings";
import { SVGImage } from "../SVGImage";
import { useMotion } from "./useMotion";

/** The badge of a loyalty tier, rocking to and fro. */
export const LoyaltyPiece = ({ isBff = false }: { isBff?: boolean }) => {
  // The second leg returns to the starting angle, so the loop repeats smoothly.
  const tilt = useMotion(-25, [
    { to: 25, duration: 800, easing: Easing.ease },
    { to: -25, duration: 1000, easing: Easing.ease },
  ]);
  // The animated value is a plain number, but a rotation needs a unit.
  const rotate = tilt.interpolate({ inputRange: [-25, 25], outputRange: ["-25deg", "25deg"] });
  const badge = isBff
    ? "Relationship/BrandRefresh/badge_bff.svg"
    : "Relationship/BrandRefresh/badge_friend.svg";
  return (
    <Animated.View style={{ width: 32, height: 32, transform: [{ rotate }] }}>
      <SVGImage uri={settings.staticAssetHost + badge} width="32" height="32" withView={false} />
    </Animated.View>
  );
};
