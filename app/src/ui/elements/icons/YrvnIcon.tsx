/*
 * Draws a round medal from strokes: a ring of rays, a reading figure on a pedestal, lettering
 * along the upper arc and a year across the middle. The path data is computed once, when the
 * module loads, and `YrvnIcon` only colours and places it on a 180 by 180 grid.
 */
import Svg, { G, Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type YrvnIconProps = {
  /** The name of a palette colour. */
  color?: string;
  size?: number;
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
};

const CENTRE = 90;
const RAYS = 88;
/**
 * Degrees left free of rays at the foot of the ring, where the pedestal stands.
 */
const OPEN_BELOW = 43;

const ray = (index: number) => {
  // Angles run clockwise from the right, as y grows downwards, so 90 is the foot. The first ray
  // lies at 90 + 21.5 = 111.5 degrees and the last at 111.5 + 317 = 428.5, which is 68.5.
  const angle = ((90 + OPEN_BELOW / 2 + (index * (360 - OPEN_BELOW)) / (RAYS - 1)) * Math.PI) / 180;
  const at = (radius: number) =>
    `${(CENTRE + radius * Math.cos(angle)).toFixed(2)} ${(CENTRE + radius * Math.sin(angle)).toFixed(2)}`;
  // The outer end touches the edge of the grid; the rays' butt caps keep them from reaching past
  // it.
  return `M${at(78.9)}L${at(90)}`;
};

const rays = Array.from({ length: RAYS }, (_, index) => ray(index)).join("");

// Strokes of capitals, 7 wide and 9 high, and of digits, 7 wide and 10 high.
const strokes = {
  T: "M0 0H7M3.5 0V9",
  H: "M0 0V9M7 0V9M0 4.5H7",
  E: "M6.5 0H0.5V9H6.5M0.5 4.5H5.5",
  P: "M0.5 9V0H4A2.5 2.5 0 0 1 4 5H0.5",
  L: "M1 0V9H6.5",
  U: "M0 0V5.5A3.5 3.5 0 0 0 7 5.5V0",
  M: "M0 9V0L3.5 5.5L7 0V9",
  "0": "M3.5 0C6 0 7 2 7 5S6 10 3.5 10S0 8 0 5S1 0 3.5 0Z",
  "2": "M0 2.6C0.4 -0.8 6.6 -0.8 6.6 2.8C6.6 5.4 0 7.4 0 10H7",
  "4": "M5.2 10V0L0 7H7",
} as const;

/**
 * Letters stand 9.6 degrees apart around the middle index 4.5, so the first is turned by -43.2 and
 * the last by 43.2. The space draws nothing but still uses up an index, which leaves the gap
 * between the words. The cast skips the type check, so each letter used here needs an entry in
 * `strokes`.
 */
const arch = [..."THE PLUMET"].flatMap((letter, index) =>
  letter === " " ? [] : [{ d: strokes[letter as keyof typeof strokes], angle: (index - 4.5) * 9.6 }],
);

/**
 * Two digits on either side of the gown: the left pair ends at 63.5 and the right one starts at
 * 116. `x` is also the React key, so it must differ for each digit.
 */
const year = [
  { d: strokes[2], x: 47 },
  { d: strokes[0], x: 56.5 },
  { d: strokes[2], x: 116 },
  { d: strokes[4], x: 125.5 },
];

/**
 * Filled by the even-odd rule, which makes the fold a gap, as it lies inside the gown. Any other
 * parts that overlapped would cut holes in each other too.
 */
const reader =
  // head and knot of hair, then the open book before her face
  "M90 39A6.5 6.5 0 1 1 90 52A6.5 6.5 0 1 1 90 39ZM90 32A3 3 0 1 1 90 38A3 3 0 1 1 90 32Z" +
  "M89.3 54.5L73 49.5V62L89.3 67ZM90.7 54.5L107 49.5V62L90.7 67Z" +
  // gown with a fold
  "M80.5 74.5C85 69 95 69 99.5 74.5L96.5 91C101 108 98 132 96 154H84C82 132 79 108 83.5 91Z" +
  "M89.6 98L88.8 150H91.2L90.4 98Z" +
  // pedestal
  "M83 156H97L100 162H80ZM76 164H105L114 173V180H67V173Z";

/**
 * Kept apart from the figure because the arms are stroked, not filled; they mirror each other
 * about x = 90.
 */
const arms = "M81.5 75.5L75.5 88L80.5 66.5M98.5 75.5L104.5 88L99.5 66.5";

/** The medal of the annual award. */
export const YrvnIcon = ({
  color = "YRVNPrimary",
  size = 42,
  top = 0,
  right = 0,
  bottom = 0,
  left = 0,
}: YrvnIconProps) => {
  // An omitted colour takes the default above, so `gray2` serves an empty name only.
  const ink = color ? ColorPalette[color as keyof typeof ColorPalette] : ColorPalette.gray2;
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 180 180"
      fill="none"
      stroke={ink}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={[{ marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left }]}
    >
      <Path d={rays} strokeWidth={0.75} strokeLinecap="butt" />
      <Path d={reader} fill={ink} fillRule="evenodd" stroke="none" />
      <Path d={arms} strokeWidth={3.4} />
      <G strokeWidth={1.7}>
        {arch.map(({ d, angle }) => (
          <Path
            key={angle}
            d={d}
            transform={`rotate(${angle} ${CENTRE} ${CENTRE}) translate(${CENTRE - 3.5} 18)`}
          />
        ))}
        {year.map(({ d, x }) => (
          <Path key={x} d={d} transform={`translate(${x} 125)`} />
        ))}
      </G>
    </Svg>
  );
};
