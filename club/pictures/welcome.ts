/*
 * Draws the app's welcome pictures as square SVG images, with one function for each picture. Each
 * function builds strings of shapes, covers and icons and hands them to page, which lays them
 * between a plain ground and a white edge. SVG paints in the order of the text, so later shapes
 * cover earlier ones, and the white edge covers whatever reaches down to it. Shapes that look
 * scattered are computed from their index and not from chance.
 */
import { titles } from "../seed/books";
import { bookCover, placed } from "./covers";
import { iconAt } from "./icons";
import { svg } from "./render";

/**
 * Many coordinates below are plain numbers meant for this size, such as 500 for the middle, so
 * changing it alone doesn't scale the pictures.
 */
const SIZE = 1000;
const INK = "#1C1B1F";

/**
 * The title must match exactly, curly apostrophe included; one that isn't found gives the first
 * book of the list and no error.
 */
const cover = (title: string) => bookCover(titles.find((book) => book.title === title) ?? titles[0]!);
const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join("");

/** The picture ends in a page edge, so that it runs into the white page under it. */
const page = (ground: string, content: string) =>
  svg(
    SIZE,
    SIZE,
    `<rect width="${SIZE}" height="${SIZE}" fill="${ground}"/>${content}<path d="M0 1000 V948 C170 905 330 905 500 944 C670 905 830 905 1000 948 V1000 Z" fill="#fff"/>`,
  );

/** A hand of the month's books before the rising sun. */
const fictionForward = () => {
  // Fourteen rays, 15 degrees apart, turn from -97 to 98 degrees about a point that the sun,
  // painted later, covers.
  const rays = times(
    14,
    (index) =>
      `<path d="M500 760 L470 -260 L530 -260 Z" fill="#F7C9A0" transform="rotate(${index * 15 - 97} 500 760)"/>`,
  );
  // Sorting by the size of the turn puts the outer books first (-34, 34, -17, 17, 0), so the
  // middle one is painted last and lies on top. They turn about a point below the picture's edge,
  // like cards in a hand.
  const fan = [
    "Glass Hours",
    "Two Stars and a Piano",
    "The Salt Road",
    "The Weatherman of Mars",
    "Lost in Holloway",
  ]
    .map((title, index) => ({ title, turn: (index - 2) * 17 }))
    .sort((one, other) => Math.abs(other.turn) - Math.abs(one.turn))
    .map(
      ({ title, turn }) =>
        `<g transform="rotate(${turn} 500 1130)">${placed(cover(title), 500, 500, 268, 0)}</g>`,
    );
  return page("#FBE0C6", `${rays}<circle cx="500" cy="640" r="330" fill="#F2A57C"/>${fan.join("")}`);
};

/** Three books that stand out from a long shelf. */
const wellChosenFew = () => {
  const spines = (y: number, shift: number) =>
    times(24, (index) => {
      // The remainders vary the books without chance: index 1 with shift 1 gives a height of 190 +
      // 3 * 16 = 238 and a width of 34 + 2 * 5 = 44.
      const height = 190 + ((index * 37 + shift) % 5) * 16;
      const width = 34 + ((index * 13 + shift) % 4) * 5;
      const color = ["#BFE0D6", "#A9D2C6", "#CBE6DD", "#B4D9CE"][(index + shift) % 4];
      return `<rect x="${index * 44 - 8}" y="${y - height}" width="${width}" height="${height}" rx="4" fill="${color}"/><rect x="${index * 44}" y="${y - height + 26}" width="${width - 16}" height="5" rx="2" fill="#8FC3B4"/>`;
    });
  const shelf = (y: number) => `<rect y="${y}" width="${SIZE}" height="22" fill="#2B8C8C"/>`;
  return page(
    "#E4F3EE",
    `${spines(250, 1)}${shelf(250)}${spines(545, 2)}${shelf(545)}${spines(840, 3)}${shelf(840)}<circle cx="500" cy="505" r="356" fill="#FFF6E0"/>${placed(cover("What the Orchard Kept"), 292, 545, 236, -7)}${placed(cover("The Moth King’s Tailor"), 708, 545, 236, 7)}${placed(cover("Dumplings at Dusk"), 500, 505, 290, 0)}${iconAt("sparkle", 652, 186, 112)}${iconAt("heart", 236, 216, 96)}`,
  );
};

/** The app on a phone, with all that a member collects. */
const moreThanBooks = () => {
  // The pink arc starts at the top and runs clockwise for about 252 of 360 degrees, so the ring
  // looks 70 percent full.
  const ring =
    '<circle cx="500" cy="745" r="56" fill="none" stroke="#E8EDEF" stroke-width="18"/><path d="M500 689 A56 56 0 1 1 447 762" fill="none" stroke="#F287B7" stroke-width="18" stroke-linecap="round"/>';
  const ratings = ["LOL", "Happy", "heart"].map((name, index) => iconAt(name, 372 + index * 92, 590, 74));
  return page(
    "#D9D2F0",
    `<circle cx="500" cy="520" r="372" fill="#C3B7E6"/><rect x="330" y="186" width="340" height="662" rx="52" fill="${INK}"/><rect x="347" y="203" width="306" height="628" rx="37" fill="#fff"/><rect x="452" y="218" width="96" height="17" rx="8" fill="${INK}"/>${placed(cover("Wolves Don’t Send Postcards"), 500, 415, 196, 0)}${ratings.join("")}${ring}${iconAt("book", 471, 716, 58)}${iconAt("trophy", 112, 280, 186)}${iconAt("star", 738, 230, 164)}${iconAt("tote", 726, 540, 196)}${iconAt("coin", 122, 600, 148)}`,
  );
};

/** A book that listens to itself. */
const readWithEars = () => {
  const wave = times(25, (index) => {
    // Bars are between 60 and 270 high and centred on y 540: index 2 gives about 216, so its bar
    // starts at 432.
    const height = 60 + 210 * Math.abs(Math.sin(index * 0.9) * Math.cos(index * 0.35));
    return `<rect x="${index * 40 + 12}" y="${(540 - height / 2).toFixed(0)}" width="16" height="${height.toFixed(0)}" rx="8" fill="#EE8A8A"/>`;
  });
  // The cups are painted after the band and hide its ends: placed at 218 and 664, their middles
  // lie at 277 and 723, next to the band's 276 and 724.
  const ear = (x: number) =>
    `<rect x="${x}" y="440" width="118" height="236" rx="52" fill="#1D2D50"/><rect x="${x + 20}" y="466" width="78" height="184" rx="36" fill="#F7C873"/>`;
  return page(
    "#F7D4CF",
    `<circle cx="500" cy="520" r="372" fill="#F3B9B3"/>${wave}${placed(cover("Fifty-One Minutes of Sea"), 500, 560, 330, 0)}<path d="M276 500 C250 88 750 88 724 500" fill="none" stroke="#1D2D50" stroke-width="44" stroke-linecap="round"/>${ear(218)}${ear(664)}${iconAt("sparkle", 92, 196, 120)}${iconAt("wave", 800, 226, 110)}`,
  );
};

/** A first book in the spotlight. */
const bigBreaks = () => {
  const beam = (x: number, color: string) =>
    `<path d="M${x} -20 L250 880 H750 Z" fill="${color}" opacity=".5"/>`;
  const confetti = times(34, (index) => {
    const [x, y] = [(index * 287) % 960, (index * 173) % 620];
    const color = ["#F287B7", "#6FC5E5", "#FFFFFF", "#D94A27"][index % 4];
    return `<rect x="${x + 20}" y="${y + 24}" width="22" height="11" rx="3" fill="${color}" transform="rotate(${(index * 47) % 180} ${x + 30} ${y + 30})"/>`;
  });
  return page(
    "#F2C14E",
    `${beam(80, "#FFE9A8")}${beam(920, "#FFE9A8")}${confetti}<ellipse cx="500" cy="850" rx="400" ry="74" fill="#B5651D"/><ellipse cx="500" cy="828" rx="400" ry="74" fill="#FFF3D0"/>${placed(cover("A Map of Borrowed Rooms"), 500, 540, 350, -3)}${iconAt("microphone", 742, 560, 210)}${iconAt("clap", 70, 590, 190)}`,
  );
};

/**
 * The order is the numbering: a name that starts with 1 gets the first entry, and one without a
 * fitting number gets undefined.
 */
const pages = [fictionForward, wellChosenFew, moreThanBooks, readWithEars, bigBreaks];

/** The pictures of the app's welcome pages, by the number that the file's name begins with. */
export const welcomePicture = (name: string) => pages[Number.parseInt(name, 10) - 1]?.();
