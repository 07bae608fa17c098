/*
 * Draws one star outline at three places, each with its own turn.
 */
import Svg, { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Drawn around the origin, so that `rotate` turns a star about its own middle and `translate` then
 * puts that middle in place: the top star's lands at 28.8, 19.2.
 */
const star = "M0-2.85L.68-.93 2.71-.88 1.09.36 1.68 2.31 0 1.15-1.68 2.31-1.09.36-2.71-.88-.68-.93Z";

const places = [
  { id: "left1", transform: "translate(23.1 24.8) rotate(-14)" },
  { id: "right1", transform: "translate(36 24.9) rotate(14)" },
  { id: "center", transform: "translate(28.8 19.2) rotate(3)" },
];

/** Three stars in a small triangle, which burst from behind a badge. */
export const Stars = () => (
  <Svg width={60} height={60} viewBox="0 0 60 60">
    {places.map((place) => (
      <Path
        key={place.id}
        {...place}
        d={star}
        fill="#F9F993"
        stroke={ColorPalette.rcCompleteStroke}
        strokeWidth={0.3}
        strokeMiterlimit={10}
      />
    ))}
  </Svg>
);
