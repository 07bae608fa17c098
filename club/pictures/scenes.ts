import { pick, randomFrom } from "../seed/random";
import { artOf, audiobookCover, bookCover, type Cover, placed } from "./covers";
import { thingAt } from "./goods";
import { iconAt } from "./icons";
import { portrait } from "./marks";
import { svg } from "./render";

/**
 * Scenes are drawn on a field of 800 by 600 and fill whatever frame they get: only the middle, 600 by 480, is sure to
 * be seen.
 */
const WIDTH = 800;
const HEIGHT = 600;
const INK = "#1C1B1F";

const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join("");
const inInk = (drawing: string) =>
  `<g stroke="${INK}" stroke-width="5" stroke-linejoin="round" stroke-linecap="round">${drawing}</g>`;

/** Places a drawing in the scene, scaled to the given size. */
const inset = (drawing: string, x: number, y: number, width: number, height: number) =>
  drawing.replace(
    /<svg ([^>]*?)width="[\d.]+" height="[\d.]+"/,
    `<svg $1x="${x}" y="${y}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice"`,
  );

const SPINES = ["#E4572E", "#F7C873", "#2B8C8C", "#8A5378", "#5F8FB4", "#F5B088", "#4F7F4E", "#C22F4A"];

/** Books that lie on one another, from the lowest one up. */
const pile = (x: number, foot: number, count: number) =>
  inInk(
    times(count, (index) => {
      const width = 250 - ((index * 37) % 5) * 11;
      const shift = ((index * 23) % 4) * 6 - 9;
      const y = foot - (index + 1) * 42;
      return `${rect(x - width / 2 + shift, y, width, 42, SPINES[(index * 3 + 1) % SPINES.length]!, 5)}<path d="M${x - width / 2 + shift + 24} ${y + 4} V${y + 38} M${x + width / 2 + shift - 24} ${y + 4} V${y + 38}" fill="none" stroke-width="3"/>`;
    }),
  );

const disc = (ground: string, light: string) =>
  `${rect(0, 0, WIDTH, HEIGHT, ground)}<circle cx="400" cy="300" r="262" fill="${light}"/>`;

/** One book before the art of its own cover, or a few side by side. */
export const booksInFront = (covers: Cover[]) => {
  if (covers.length === 1) {
    const [cover] = covers;
    return inset(artOf(cover!, 0.3), 0, 0, WIDTH, HEIGHT) + placed(bookCover(cover!), 400, 300, 270, -3);
  }
  const books = covers
    .map((cover, index) => ({ cover, away: index - (covers.length - 1) / 2 }))
    .sort((one, other) => Math.abs(other.away) - Math.abs(one.away))
    .map(({ cover, away }) => {
      const aside = Math.abs(away);
      return placed(bookCover(cover), 400 + away * 172, 300 + aside * 18, 230 - aside * 20, away * 10);
    });
  return disc("#FBE0C6", "#FDF0E3") + books.join("");
};

/** Covers side by side on two boards, to choose from. */
export const shelf = (covers: Cover[]) => {
  const half = Math.ceil(covers.length / 2);
  const row = (books: Cover[], foot: number) =>
    books
      .map((cover, index) =>
        placed(bookCover(cover), 400 + (index - (books.length - 1) / 2) * 178, foot - 108, 143, 0),
      )
      .join("") + rect(0, foot, WIDTH, 16, "#C98B4B");
  return `${rect(0, 0, WIDTH, HEIGHT, "#D7ECE6")}${row(covers.slice(0, half), 286)}${row(covers.slice(half), 544)}`;
};

/** Rows of spines without a letter: words can stand on them. */
export const spines = () =>
  rect(0, 0, WIDTH, HEIGHT, "#33345F") +
  times(3, (row) => {
    const foot = 190 + row * 200;
    const books = times(20, (index) => {
      const height = 116 + ((index * 37 + row * 11) % 5) * 11;
      const width = 28 + ((index * 13 + row) % 4) * 4;
      const color = SPINES[(index * 3 + row * 2) % SPINES.length]!;
      return `${rect(index * 41 + 2, foot - height, width, height, color, 3)}${rect(index * 41 + 8, foot - height + 18, width - 12, 5, "#FFF8E7", 2)}`;
    });
    return books + rect(0, foot, WIDTH, 14, "#1B1C38");
  });

const openBook = (x: number, foot: number) =>
  `<g transform="translate(${x} ${foot}) scale(1.5)">${inInk(
    '<path d="M0 -8 C-40 -40 -110 -40 -150 -22 L-126 -86 C-92 -100 -36 -98 0 -70 C36 -98 92 -100 126 -86 L150 -22 C110 -40 40 -40 0 -8 Z M0 -70 V-8" fill="#FFF8E7"/><path d="M-104 -70 C-76 -78 -44 -74 -22 -60 M-112 -50 C-80 -60 -44 -56 -22 -40 M104 -70 C76 -78 44 -74 22 -60 M112 -50 C80 -60 44 -56 22 -40" fill="none" stroke="#B9B2A2" stroke-width="4"/>',
  )}</g>`;

const LAMP =
  '<path d="M146 458 H254 M200 458 V250" fill="none" stroke-width="10"/><path d="M136 250 L168 132 H232 L264 250 Z" fill="#F7C873"/>';
const LIGHT = '<path d="M136 250 L10 458 H390 L264 250 Z" fill="#F7B25C" opacity=".4"/>';

const NIGHT = "#33345F";

/** A table by the window, with whatever lies on it; the lamp is lit at night. */
const table = (things: string, wall: string) => {
  const isNight = wall === NIGHT;
  const [sky, orb, board] = isNight ? ["#131D3D", "#F4D35E", "#7A4B2E"] : ["#C2E9F2", "#FFDB21", "#C98B4B"];
  const view = inInk(
    `${rect(420, 70, 250, 240, sky, 8)}<circle cx="614" cy="126" r="26" fill="${orb}" stroke="none"/><path d="M545 70 V310 M420 190 H670" fill="none"/>`,
  );
  const floor = `${rect(0, 458, WIDTH, 142, board)}${rect(0, 456, WIDTH, 8, INK)}`;
  return `${rect(0, 0, WIDTH, HEIGHT, wall)}${view}${floor}${isNight ? LIGHT : ""}${inInk(LAMP)}${things}`;
};

/** Two who read the same book. */
export const readers = (cover: Cover, names: [string, string]) => {
  const face = (name: string, x: number) =>
    `<clipPath id="${name}"><circle cx="${x}" cy="250" r="134"/></clipPath><g clip-path="url(#${name})">${inset(portrait(name), x - 134, 116, 268, 268)}</g>`;
  return `${rect(0, 0, WIDTH, HEIGHT, "#F2C14E")}<circle cx="400" cy="300" r="290" fill="#F7DC9B"/>${face(names[0], 262)}${face(names[1], 538)}${placed(bookCover(cover), 400, 400, 168, -4)}${iconAt("heart", 358, 70, 84)}`;
};

/** Somebody of the club or its readers, and what they are there for. */
export const guest = (name: string, icon: string) =>
  `${inset(portrait(name), 0, 0, WIDTH, HEIGHT)}<circle cx="590" cy="436" r="82" fill="#FFF8E7"/>${iconAt(icon, 534, 380, 112)}`;

/** A book that somebody talks about. */
export const talk = (cover: Cover) =>
  `${disc("#D9D2F0", "#F3EFFB")}${placed(bookCover(cover), 400, 300, 270, -3)}<circle cx="566" cy="430" r="82" fill="#FFF8E7"/>${iconAt("microphone", 510, 374, 112)}`;

/** An audiobook's square cover between headphones, in front of a sound wave. */
export const headphones = (cover: Cover) => {
  const wave = times(20, (index) => {
    const height = 50 + 180 * Math.abs(Math.sin(index * 0.9) * Math.cos(index * 0.35));
    return rect(index * 41 + 6, 320 - height / 2, 15, height, "#EE8A8A", 7);
  });
  const ear = (x: number) =>
    `${rect(x, 276, 72, 150, "#1D2D50", 32)}${rect(x + 12, 292, 48, 118, "#F7C873", 22)}`;
  return `${rect(0, 0, WIDTH, HEIGHT, "#F7D4CF")}${wave}${inset(audiobookCover(cover), 274, 212, 252, 252)}<path d="M246 300 C230 26 570 26 554 300" fill="none" stroke="#1D2D50" stroke-width="28" stroke-linecap="round"/>${ear(208)}${ear(520)}`;
};

/** Three views, pinned to a wall. */
export const postcards = (covers: Cover[]) =>
  rect(0, 0, WIDTH, HEIGHT, "#E9D8B8") +
  covers
    .map((cover, index) => {
      const [x, y, turn] = [
        [236, 226, -8],
        [566, 214, 7],
        [402, 384, -2],
      ][index]!;
      return `<g transform="translate(${x} ${y}) rotate(${turn})">${rect(-136, -104, 284, 220, "#00000022", 4)}${rect(-142, -112, 284, 220, "#FFFFFF", 4)}${inset(artOf(cover), -128, -98, 256, 166)}<circle cx="0" cy="-104" r="10" fill="#D94A27" stroke="${INK}" stroke-width="3"/></g>`;
    })
    .join("");

/** What the month's box holds, on its way out. */
export const openBox = (covers: Cover[]) => {
  const books = covers.map((cover, index) => {
    const away = index - (covers.length - 1) / 2;
    return placed(bookCover(cover), 400 + away * 132, 236 + Math.abs(away) * 22, 168, away * 9);
  });
  return `${disc("#C2E9F2", "#E1F4F9")}${inInk('<path d="M196 336 H604 L570 296 H230 Z" fill="#4E8F88"/>')}${books.join("")}${inInk('<path d="M196 336 H604 V548 H196 Z" fill="#8CCBC4"/><path d="M196 336 L130 392 L186 404 M604 336 L670 392 L614 404" fill="#B4DDD8"/>')}${iconAt("book", 346, 384, 108)}`;
};

/** Goods of the shop without a background, since the page has one. */
export const wares = () =>
  [
    thingAt("Big_Tote", 210, 300, 330, -4),
    thingAt("Weekend_Socks", 598, 310, 330, 6),
    thingAt("Chapter_Mug", 404, 372, 300),
  ].join("");

/** What can lie on the table, and the wall behind it. */
const still = {
  book: [openBook(450, 548), "#D7ECE6"],
  nightBook: [openBook(440, 548), NIGHT],
  tea: [thingAt("Chapter_Mug", 470, 370, 330), "#E4DDF5"],
  pile: [pile(470, 530, 8), "#FBE0C6"],
  lamp: [pile(450, 530, 3), NIGHT],
  cake: [iconAt("cake", 330, 240, 290), "#F7D4CF"],
  gifts: [iconAt("gift", 300, 254, 270) + iconAt("gift", 530, 370, 170), "#DCE6C4"],
  nightGifts: [iconAt("gift", 300, 254, 270) + iconAt("gift", 530, 370, 170), NIGHT],
  headphones: [openBook(420, 552) + iconAt("headphones", 510, 300, 190), "#F7DC9B"],
  savings: [pile(450, 530, 4) + iconAt("coin", 386, 240, 124) + iconAt("coin", 576, 420, 124), "#D7ECE6"],
  tote: [thingAt("Big_Tote", 460, 350, 440), "#F7DC9B"],
  trophy: [iconAt("trophy", 310, 226, 300), "#E4DDF5"],
} satisfies Record<string, [drawing: string, wall: string]>;

export const tableWith = (thing: keyof typeof still) => {
  const [drawing, wall] = still[thing];
  return table(drawing, wall);
};

/** For whatever has no scene of its own. */
export const anyScene = (name: string) =>
  tableWith(pick(["book", "tea", "pile", "headphones"] as const, randomFrom(name)));

/** A scene in its frame. `shade` darkens it for white words. */
export const framed = (scene: string, width: number, height: number, shade = 0) =>
  svg(
    width,
    height,
    `<svg width="${width}" height="${height}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="xMidYMid slice">${scene}</svg>${shade ? `<rect width="${width}" height="${height}" fill="#0B2A42" opacity="${shade}"/>` : ""}`,
  );
