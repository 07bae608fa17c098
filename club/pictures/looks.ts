/*
 * Holds the designs of book covers, each a function from a tone and a source of random numbers to
 * a composition. The art is finished markup on a page of 400 by 600, painted from back to front;
 * title and author are described as areas with colours, for others to set. Small helpers write the
 * shapes, and ridge and leaf serve several designs. The designs expect random to give numbers from
 * 0 up to but not including 1. With a repeatable source, adding, dropping or moving a call changes
 * the values that follow it.
 */
import { pick } from "../seed/random";
import type { Area, Lettering } from "./lettering";
import { DISPLAY, type Face, SANS, SLAB } from "./render";
import type { Tone } from "./tones";

/**
 * The art is a run of shapes without an svg element around it. The uppercase wish is passed on as
 * a flag and not applied here.
 */
export interface Composition {
  art: string;
  title: Pick<Lettering, "anchor" | "stand" | "largest" | "leading"> & Area & { font: Face; color: string };
  author: Area & { color: string; anchor: "start" | "middle" | "end" };
  isUppercase?: boolean;
}

type Look = (tone: Tone, random: () => number) => Composition;

const display: Face = { family: DISPLAY };
const italic: Face = { family: DISPLAY, isItalic: true };
const slab: Face = { family: SLAB, weight: 700 };
const black: Face = { family: SANS, weight: 900 };

const fill = (color: string) => `<rect width="400" height="600" fill="${color}"/>`;
const circle = (x: number, y: number, radius: number, color: string, more = "") =>
  `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${radius.toFixed(1)}" fill="${color}" ${more}/>`;
const path = (d: string, color: string, more = "") => `<path d="${d}" fill="${color}" ${more}/>`;
const times = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_, index) => make(index));

/** A rolling line across the page, closed at its foot. */
const ridge = (height: number, swing: number, turns: number, shift: number) => {
  // There are 41 points, 10 apart, so the line runs from 0 to exactly 400. Two sine waves add up,
  // so it strays from the height by at most four thirds of the swing: 26 gives less than 35. As y
  // grows downwards, a greater height lies lower on the page.
  const points = times(41, (index) => {
    const x = index * 10;
    const y =
      height +
      swing * Math.sin((x / 400) * Math.PI * turns + shift) +
      (swing / 3) * Math.sin(x / 31 + shift * 2);
    return `${x} ${y.toFixed(1)}`;
  });
  return `M0 600 L${points.join(" L")} L400 600 Z`;
};

const hills: Look = (tone, random) => {
  const x = 90 + random() * 220;
  // From back to front: the ridges stand at 350, 428 and 506, and each is filled down to the foot
  // of the page, so a later one covers the lower part of those before it.
  const colors = [tone.light, tone.mid, tone.deep];
  return {
    art:
      fill(tone.ground) +
      circle(x, 318, 62, tone.accent) +
      colors
        .map((color, index) => path(ridge(350 + index * 78, 26, 1.6 + random(), random() * 6), color))
        .join("") +
      `<path d="M330 600 C 250 570, 392 545, 300 516" stroke="${tone.accent}" stroke-width="5" fill="none" stroke-linecap="round" stroke-dasharray="1 14"/>`,
    title: {
      x: 36,
      y: 44,
      width: 328,
      height: 200,
      font: display,
      color: tone.text,
      largest: 74,
      leading: 1,
    },
    author: { x: 36, y: 548, width: 328, height: 20, color: tone.accent, anchor: "start" },
  };
};

const sun: Look = (tone, random) => {
  // A ray starts every 15 degrees and is 7.5 wide, which leaves gaps of the same width for the
  // ground. The length of 620 exceeds the distance from 200 430 to the farthest corners, about
  // 474, so no ray ends on the page.
  const rays = times(24, (index) => {
    const [a, b] = [(index * Math.PI) / 12, ((index + 0.5) * Math.PI) / 12].map((angle) => angle + 0.07);
    const point = (angle: number) =>
      `${(200 + 620 * Math.cos(angle)).toFixed(0)} ${(430 + 620 * Math.sin(angle)).toFixed(0)}`;
    return path(`M200 430 L${point(a!)} L${point(b!)} Z`, tone.light);
  });
  return {
    art:
      fill(tone.ground) +
      rays.join("") +
      circle(200, 430, 118, tone.mid) +
      circle(200, 430, 84 + random() * 10, tone.accent) +
      path("M0 500 Q200 440 400 500 L400 600 L0 600 Z", tone.deep),
    title: {
      x: 34,
      y: 48,
      width: 332,
      height: 218,
      font: black,
      color: tone.text,
      anchor: "middle",
      stand: "middle",
      largest: 70,
      leading: 0.98,
    },
    author: { x: 34, y: 548, width: 332, height: 18, color: tone.light, anchor: "middle" },
  };
};

/**
 * It lies along the x axis with its foot at the origin, so turning it swings it about the foot. At
 * -90 degrees it points straight up.
 */
const leaf = (x: number, y: number, length: number, angle: number, color: string) =>
  path(
    `M0 0 C ${length * 0.3} ${-length * 0.34}, ${length * 0.8} ${-length * 0.26}, ${length} 0 C ${length * 0.8} ${length * 0.26}, ${length * 0.3} ${length * 0.34}, 0 0 Z`,
    color,
    `transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${angle.toFixed(1)})"`,
  );

const botanical: Look = (tone, random) => {
  const stem = (foot: number, lean: number, height: number, color: string) => {
    // A point on the stem, from 0 at the foot to 1 at the tip. It closely follows the curve drawn
    // below, so the leaves sit on the line; a change to one needs the same in the other.
    const at = (part: number) => [foot + lean * part * part, 610 - height * part] as const;
    const [endX, endY] = at(1);
    // Nine leaves stand from .14 to .94 of the height, left and right in turn, and shrink from 62
    // to about 33.
    const leaves = times(9, (index) => {
      const [x, y] = at((index + 1.4) / 10);
      const side = index % 2 ? 1 : -1;
      return leaf(
        x,
        y,
        62 - index * 3.6,
        side > 0 ? -28 + random() * 12 : 208 - random() * 12,
        index % 3 ? color : tone.mid,
      );
    });
    return `<path d="M${foot} 610 Q ${foot} ${610 - height * 0.6} ${endX} ${endY}" stroke="${color}" stroke-width="4" fill="none"/>${leaves.join("")}${circle(endX, endY - 8, 19, tone.accent)}${circle(endX, endY - 8, 7, tone.deep)}`;
  };
  // A text colour that starts with #F is taken as light, and so the ground as dark; the stems then
  // need the light tone to stand out. The test needs hex colours with capital letters.
  const dark = tone.text.startsWith("#F") ? tone.light : tone.deep;
  return {
    art:
      fill(tone.ground) +
      stem(60, -14, 265, dark) +
      stem(154, -26, 200, tone.mid) +
      stem(246, 24, 218, dark) +
      stem(344, 16, 285, dark),
    title: {
      x: 42,
      y: 52,
      width: 316,
      height: 216,
      font: italic,
      color: tone.text,
      anchor: "middle",
      stand: "middle",
      largest: 70,
      leading: 1,
    },
    author: { x: 42, y: 28, width: 316, height: 16, color: tone.text, anchor: "middle" },
  };
};

const arches: Look = (tone, random) => {
  const arch = (inset: number, color: string) => {
    // The inset moves both sides and the top alike, so top plus radius stays 192 and the arches
    // share one centre. An inset of 25 gives 77, 323 and a radius of 123: 69 + 123 = 192.
    const [left, right, top] = [52 + inset, 348 - inset, 44 + inset];
    const radius = (right - left) / 2;
    return path(
      `M${left} 392 V${top + radius} A${radius} ${radius} 0 0 1 ${right} ${top + radius} V392 Z`,
      color,
    );
  };
  // All three lists end in the deep tone, which therefore fills the innermost arch. The crescent
  // in the second view depends on it: a disc in that tone covers part of the bright one and must
  // vanish against the arch.
  const colors = pick(
    [
      [tone.mid, tone.light, tone.accent, tone.deep],
      [tone.deep, tone.mid, tone.deep],
      [tone.accent, tone.deep, tone.mid, tone.light, tone.deep],
    ],
    random,
  );
  const view = pick(
    [
      circle(200, 226, 19, tone.accent) + path("M133 392 L200 316 L267 392 Z", tone.mid),
      circle(200, 268, 36, tone.accent) + circle(214, 262, 32, tone.deep),
      times(
        5,
        (step) =>
          `<rect x="${150 + step * 10}" y="${376 - step * 16}" width="${100 - step * 20}" height="16" fill="${step % 2 ? tone.mid : tone.accent}"/>`,
      ).join(""),
    ],
    random,
  );
  return {
    art: fill(tone.ground) + colors.map((color, index) => arch(index * 25, color)).join("") + view,
    title: {
      x: 40,
      y: 414,
      width: 320,
      height: 118,
      font: display,
      color: tone.text,
      anchor: "middle",
      stand: "middle",
      largest: 52,
      leading: 1,
    },
    author: { x: 40, y: 550, width: 320, height: 17, color: tone.text, anchor: "middle" },
  };
};

const blocks: Look = (tone, random) => {
  const colors = [tone.mid, tone.light, tone.accent, tone.deep];
  // Four by four tiles fill the upper 400 of the page, and the title starts below them, at 424.
  // Index 6 stands at x 200, y 100. The squares are half a unit too large, so that no seam shows
  // between them.
  const tiles = times(16, (index) => {
    const [x, y] = [(index % 4) * 100, Math.floor(index / 4) * 100];
    const [back, front] = [pick(colors, random), pick(colors, random)];
    // The circle ends at 49.9 and not at 50, because SVG leaves out an arc whose two ends are the
    // same point.
    const shape = pick(
      [
        "M0 0 H100 A100 100 0 0 1 0 100 Z",
        "M100 0 V100 H0 A100 100 0 0 1 100 0 Z",
        "M0 50 A50 50 0 0 1 100 50 Z M0 100 A50 50 0 0 1 100 100 Z",
        "M50 8 A42 42 0 1 1 49.9 8 Z",
        "M0 0 H100 L0 100 Z",
      ],
      random,
    );
    // Two equal picks would make the pattern invisible, so the ground colour steps in.
    const other = front === back ? tone.ground : front;
    return `<g transform="translate(${x} ${y})"><rect width="100.5" height="100.5" fill="${back}"/>${path(shape, other)}</g>`;
  });
  return {
    art: fill(tone.ground) + tiles.join(""),
    title: {
      x: 30,
      y: 424,
      width: 340,
      height: 108,
      font: black,
      color: tone.text,
      stand: "middle",
      largest: 52,
      leading: 1,
    },
    author: { x: 30, y: 552, width: 340, height: 17, color: tone.text, anchor: "start" },
  };
};

const ripples: Look = (tone, random) => {
  const [x, y] = [120 + random() * 160, 380 + random() * 50];
  // The largest ring comes first, or it would hide the others; radii fall from 330 to 30. The band
  // painted over them afterwards keeps the upper 228 plain for title and author.
  const rings = times(13, (index) =>
    circle(x, y, 330 - index * 25, [tone.mid, tone.ground, tone.light][index % 3]!),
  );
  return {
    art:
      fill(tone.deep) +
      rings.join("") +
      circle(x, y, 22, tone.accent) +
      `<rect width="400" height="228" fill="${tone.deep}"/>`,
    title: {
      x: 34,
      y: 34,
      width: 332,
      height: 160,
      font: slab,
      color: tone.deep === "#3B2A1A" ? tone.light : "#FFF8EC",
      stand: "middle",
      largest: 62,
      leading: 0.98,
    },
    author: {
      x: 34,
      y: 200,
      width: 332,
      height: 16,
      color: tone.accent === "#1F4E5F" ? tone.light : tone.accent,
      anchor: "start",
    },
  };
};

const cutouts: Look = (tone, random) => {
  // Nine points at uneven distances, from .72 to 1.17 of the size, act as control points, and the
  // curve runs through the middles between neighbours. That keeps it smooth at the joints; it
  // starts and ends between points 8 and 0.
  const blob = (x: number, y: number, size: number, color: string) => {
    const points = times(9, (index) => {
      const angle = (index / 9) * Math.PI * 2;
      const reach = size * (0.72 + random() * 0.45);
      return [x + reach * Math.cos(angle), y + reach * Math.sin(angle)] as const;
    });
    const middle = (a: number, b: number) =>
      `${((points[a]![0] + points[b]![0]) / 2).toFixed(1)} ${((points[a]![1] + points[b]![1]) / 2).toFixed(1)}`;
    const curves = points.map(
      ([px, py], index) => `Q${px.toFixed(1)} ${py.toFixed(1)} ${middle(index, (index + 1) % 9)}`,
    );
    return path(`M${middle(8, 0)} ${curves.join(" ")} Z`, color);
  };
  const sprig = (x: number, y: number, turn: number, color: string) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${times(7, (index) => leaf(0, -index * 17, 46 - index * 3, index % 2 ? -32 : 212, color)).join("")}${leaf(0, -112, 34, -90, color)}</g>`;
  return {
    art:
      fill(tone.ground) +
      blob(80, 90, 120, tone.light) +
      blob(330, 160, 105, tone.accent) +
      blob(70, 500, 125, tone.mid) +
      blob(318, 520, 130, tone.light) +
      sprig(328, 212, 16, tone.deep) +
      sprig(84, 566, -14, tone.deep) +
      sprig(92, 170, -22, tone.mid) +
      `<rect x="44" y="206" width="312" height="196" rx="6" fill="#FFFBF2"/>`,
    title: {
      x: 62,
      y: 222,
      width: 276,
      height: 130,
      font: display,
      color: "#231F20",
      anchor: "middle",
      stand: "middle",
      largest: 52,
      leading: 1,
    },
    author: { x: 62, y: 368, width: 276, height: 16, color: "#231F20", anchor: "middle" },
  };
};

const moons: Look = (tone, random) => {
  const isNight = tone.text.startsWith("#F");
  // By night the deep tone is the sky and the moons shine in the accent; by day the ground is the
  // sky and the moons are dark.
  const [sky, glow] = isNight ? [tone.deep, tone.accent] : [tone.ground, tone.deep];
  const stars = times(46, () =>
    circle(random() * 400, random() * 380, 0.8 + random() * 1.8, isNight ? tone.light : tone.mid),
  );
  const phases = times(5, (index) => {
    const angle = Math.PI * (0.14 + index * 0.18);
    const [x, y] = [200 - 150 * Math.cos(angle), 262 - 132 * Math.sin(angle)];
    // The shade runs from -30 to 30. A disc in the sky's colour, moved by that much, cuts into the
    // moon; at 0, in the middle of the row, it is left out and the moon is full.
    const shade = (index - 2) * 15;
    return circle(x, y, 27, glow) + (shade ? circle(x + shade, y - 3, 26, sky) : "");
  });
  return {
    art:
      fill(sky) +
      stars.join("") +
      phases.join("") +
      path(ridge(328, 12, 2, random() * 6), tone.mid) +
      path(ridge(352, 14, 1.4, random() * 6), isNight ? tone.ground : tone.deep),
    title: {
      x: 38,
      y: 382,
      width: 324,
      height: 146,
      font: italic,
      color: "#FFF8EC",
      anchor: "middle",
      stand: "middle",
      largest: 60,
      leading: 1,
    },
    author: { x: 38, y: 552, width: 324, height: 16, color: "#FFF8EC", anchor: "middle" },
  };
};

const house: Look = (tone, random) => {
  const isNight = tone.text.startsWith("#F");
  const isArched = random() > 0.5;
  const columns = random() > 0.5 ? 5 : 3;
  // One window is sure to be lit, whatever the others get. As the test below stops at this index,
  // that window takes no random number of its own.
  const lit = Math.floor(random() * columns * 3);
  const gap = 220 / columns;
  const windows = times(columns * 3, (index) => {
    // The windows share a strip of 220 from x 90 and stand in the middle of their columns. With
    // five columns the gap is 44, so the first starts at 96 and the last ends at 304, inside the
    // walls.
    const [x, y] = [90 + (gap - 32) / 2 + (index % columns) * gap, 336 + Math.floor(index / columns) * 62];
    const color = index === lit || random() > 0.78 ? tone.accent : isNight ? tone.ground : tone.light;
    const top = isArched ? `V${y + 12} A16 14 0 0 1 ${x + 32} ${y + 12}` : `V${y} H${x + 32}`;
    return `<path d="M${x} ${y + 40} ${top} V${y + 40} Z" fill="${color}"/>`;
  });
  const roof = isArched ? "M62 318 L200 232 L338 318 Z" : "M70 318 L108 258 H292 L330 318 Z";
  return {
    art:
      fill(tone.ground) +
      circle(isArched ? 318 : 92, 258, 38, isNight ? tone.accent : tone.light) +
      path(roof, tone.mid) +
      `<rect x="250" y="240" width="24" height="52" fill="${tone.mid}"/><rect x="78" y="316" width="244" height="284" fill="${tone.deep}"/>` +
      windows.join("") +
      `<path d="M180 600 V556 A20 20 0 0 1 220 556 V600 Z" fill="${tone.accent}"/>`,
    title: {
      x: 34,
      y: 62,
      width: 332,
      height: 150,
      font: slab,
      color: tone.text,
      stand: "middle",
      largest: 62,
      leading: 0.98,
    },
    author: { x: 34, y: 36, width: 332, height: 16, color: tone.text, anchor: "start" },
  };
};

const type: Look = (tone, random) => {
  // The first slab rises by the full slant and the second by half of it, so the distance between
  // them varies from book to book.
  const slant = 40 + random() * 60;
  return {
    art:
      fill(tone.ground) +
      circle(250 + random() * 90, 400, 92, tone.light) +
      path(`M0 ${470 - slant} L400 ${380 - slant} V600 H0 Z`, tone.mid) +
      path(`M0 ${520 - slant / 2} L400 ${470 - slant / 2} V600 H0 Z`, tone.accent) +
      path("M0 560 L400 524 V600 H0 Z", tone.deep),
    title: {
      x: 28,
      y: 62,
      width: 344,
      height: 330,
      font: black,
      color: tone.text,
      largest: 104,
      leading: 0.92,
    },
    author: { x: 28, y: 32, width: 344, height: 17, color: tone.text, anchor: "start" },
    isUppercase: true,
  };
};

const waves: Look = (tone, random) => {
  const shift = random() * 6;
  // No two neighbours are alike, or their ridges would run together. The boat is painted before
  // the waves, so the first one, at about 352, can cover the foot of its hull at 356.
  const colors = [tone.light, tone.mid, tone.deep, tone.mid, tone.light, tone.deep];
  const x = 110 + random() * 180;
  return {
    art:
      fill(tone.ground) +
      circle(x, 290, 44, tone.accent) +
      path(`M${x - 34} 336 H${x + 34} L${x + 20} 356 H${x - 22} Z`, tone.text) +
      path(`M${x} 330 V262 L${x + 32} 326 Z`, "#FFFBF2") +
      colors.map((color, index) => path(ridge(352 + index * 40, 11, 5, shift + index * 1.7), color)).join(""),
    title: {
      x: 34,
      y: 60,
      width: 332,
      height: 172,
      font: display,
      color: tone.text,
      anchor: "middle",
      stand: "middle",
      largest: 72,
      leading: 1,
    },
    author: { x: 34, y: 32, width: 332, height: 16, color: tone.text, anchor: "middle" },
  };
};

export const looks: Record<string, Look> = {
  hills,
  sun,
  botanical,
  arches,
  blocks,
  ripples,
  cutouts,
  moons,
  house,
  type,
  waves,
};

/**
 * The names come in the order written above, so moving an entry changes what a choice by position
 * yields.
 */
export const lookNames = Object.keys(looks);
