/*
 * Draws one downward path for both directions, and turns the whole drawing by 180 degrees for
 * "up".
 */
import Svg, { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * `color` reaches the stroke unresolved, so it takes a colour value.
 */
type PointerIconProps = { size?: number; color?: string; direction?: "down" | "up" };

/** A chevron. */
export const PointerIcon = ({
  size = 24,
  color = ColorPalette.black,
  direction = "down",
}: PointerIconProps) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeWidth={1.1}
    strokeLinejoin="round"
    style={[direction === "up" && { transform: [{ rotate: "180deg" }] }]}
  >
    <Path d="M4 8L12 16L20 8" />
  </Svg>
);
