/*
 * Builds small SVG drawings as strings, from icons and tier seals to portraits and a scale for
 * books. Each function sets its shapes on fixed coordinates and hands them to `svg`, which adds
 * the root element and the frame size. What varies comes from the argument: patterns tested
 * against it, lettering fitted to it, or picks from a generator that `randomFrom` makes of it.
 */
import { pick, randomFrom } from "../seed/random";
import { iconAt } from "./icons";
import { lettering } from "./lettering";
import { attributes, DISPLAY, escaped, SANS, svg } from "./render";
import { toneNames, tones } from "./tones";

/** A large icon on a soft disc. */
export const spot = (name: string) => {
  const tone = tones[pick(toneNames, randomFrom(name))]!;
  return svg(
    400,
    400,
    `<circle cx="200" cy="200" r="190" fill="${tone.light}" opacity=".55"/>${iconAt(name, 90, 90, 220)}`,
  );
};

const TIERS = { bff: ["BFF", "#D94A27"], friend: ["Friend", "#F287B7"], member: ["New", "#A8ACB0"] } as const;

/** The seal of a loyalty tier. */
export const seal = (name: string) => {
  // The first test wins, so a name with both words gets the BFF seal. The lookbehind keeps
  // `pre_friend` out of the friend tier: it falls through to `member` and is lettered New.
  const [label, color] =
    TIERS[/bff/i.test(name) ? "bff" : /(?<!pre_)friend/i.test(name) ? "friend" : "member"];
  // The 48 steps of 7.5 degrees close one full turn, and the radius switches between 97 and 88 to
  // make 24 teeth. Index 0 lands on 197.0,100.0 and index 1 on 187.2,111.5. A tip at 97 plus half
  // of the 6-wide stroke just reaches the frame's edge at 100.
  const points = Array.from({ length: 48 }, (_, index) => {
    const reach = index % 2 ? 88 : 97;
    const angle = (index * Math.PI) / 24;
    return `${(100 + reach * Math.cos(angle)).toFixed(1)},${(100 + reach * Math.sin(angle)).toFixed(1)}`;
  });
  const text = lettering(label, {
    x: 34,
    y: 60,
    width: 132,
    height: 80,
    font: { family: DISPLAY, isItalic: true },
    color: "#FFFFFF",
    anchor: "middle",
    stand: "middle",
    largest: 74,
  });
  return svg(
    200,
    200,
    `<polygon points="${points.join(" ")}" fill="${color}" stroke="${color}" stroke-width="6" stroke-linejoin="round"/><circle cx="100" cy="100" r="77" fill="none" stroke="#fff" stroke-width="2.5" stroke-dasharray="1 7" stroke-linecap="round"/>${text}`,
  );
};

export const wordmark = (word: string, width: number, height: number, color = "#020202") =>
  svg(
    width,
    height,
    lettering(word, {
      x: 0,
      y: 0,
      width,
      height,
      font: { family: DISPLAY },
      color,
      anchor: "middle",
      stand: "middle",
      largest: height,
      leading: 1,
    }),
  );

export const cardMark = (label: string) =>
  svg(
    96,
    64,
    `<rect x="2" y="2" width="92" height="60" rx="8" fill="#fff" stroke="#DCDEE0" stroke-width="3"/>${lettering(label, { x: 12, y: 14, width: 72, height: 36, font: { family: SANS, weight: 900 }, color: "#074974", anchor: "middle", stand: "middle", largest: 26 })}`,
  );

const SKINS = ["#F3C7A6", "#C98B63", "#8A5A3C", "#E8B08A", "#5E3B28"];
const HAIRS = ["#2A1E1A", "#7A3B1E", "#C9843E", "#8F9296", "#1B1C38"];

/** A reader's portrait, with hair and collar of their own. */
export const portrait = (name: string) => {
  // Tone, skin, hair, cut and glasses draw on this one generator in that order, so adding or
  // moving a draw changes what the later ones get.
  const random = randomFrom(name);
  const tone = tones[pick(toneNames, random)]!;
  const [skin, hair] = [pick(SKINS, random), pick(HAIRS, random)];
  const cut = pick(
    [
      "M52 96 C44 24 156 24 148 96 C146 74 124 66 100 66 C76 66 54 74 52 96 Z",
      "M46 142 C34 26 166 26 154 142 L138 142 C146 92 132 70 96 66 C70 72 56 92 62 142 Z",
      "M50 92 C40 70 52 34 78 40 C92 22 124 28 128 42 C156 42 160 74 150 94 C140 70 116 76 100 64 C86 76 62 72 50 92 Z",
    ],
    random,
  );
  // The lenses share the eyes' centres, and the bridge spans the gap from 82 + 13 = 95 to 118 - 13
  // = 105.
  const glasses =
    random() > 0.5
      ? `<g fill="none" stroke="#1C1B1F" stroke-width="3"><circle cx="82" cy="104" r="13"/><circle cx="118" cy="104" r="13"/><path d="M95 104 H105"/></g>`
      : "";
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${tone.light}"/><path d="M22 200 C26 158 60 150 100 150 C140 150 174 158 178 200 Z" fill="${tone.mid}"/><path d="M84 132 H116 V156 C112 168 88 168 84 156 Z" fill="${skin}"/><ellipse cx="100" cy="102" rx="43" ry="48" fill="${skin}"/><path d="${cut}" fill="${hair}"/><circle cx="82" cy="104" r="3.6" fill="#1C1B1F"/><circle cx="118" cy="104" r="3.6" fill="#1C1B1F"/>${glasses}<path d="M88 126 C94 133 106 133 112 126" fill="none" stroke="#1C1B1F" stroke-width="3" stroke-linecap="round"/>`,
  );
};

/** Where a book stands between plot and character. */
export const literaryScale = (value: string) => {
  // Plot is tested first, so a value naming both stands at 160. One naming neither gets 415,
  // midway between 160 and 670.
  const at = /plot/i.test(value) ? 160 : /character/i.test(value) ? 670 : 415;
  const label = (text: string, x: number) =>
    `<text x="${x}" y="250" font-size="40" text-anchor="middle" fill="#020202" ${attributes({ family: SANS, weight: 500 })}>${escaped(text)}</text>`;
  return svg(
    830,
    340,
    `<path d="M110 150 H720" stroke="#DCDEE0" stroke-width="10" stroke-linecap="round"/><circle cx="${at}" cy="150" r="30" fill="#0A68A6"/>${label("Plot", 160)}${label("Balance", 415)}${label("Character", 670)}`,
  );
};
