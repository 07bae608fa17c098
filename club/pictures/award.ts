/*
 * Draws the pictures of the award as SVG text from the covers of the given products.
 * `awardPicture` chooses a drawing by name, and the first id in `FINALISTS` counts as the winner.
 * A name that it doesn't know yields undefined.
 */
import { FINALISTS } from "../seed/products";
import type { Product } from "../state";
import { coverById } from "./clubCovers";
import { artOf, bookCover, type Cover, placed } from "./covers";
import { iconAt } from "./icons";
import { svg } from "./render";

const NIGHT = "#152238";
const GOLD = "#D59E0E";

type Products = Record<string, Product>;

/**
 * Eighteen wedges, 20 degrees apart, close the full circle around the point.
 */
const rays = (x: number, y: number, color: string, opacity: number) =>
  Array.from(
    { length: 18 },
    (_, index) =>
      `<path d="M${x} ${y} l-60 -1500 h120 Z" fill="${color}" opacity="${opacity}" transform="rotate(${index * 20} ${x} ${y})"/>`,
  ).join("");

/** A book in front of the art of its own cover. */
const finalist = (cover: Cover) => {
  // "slice" crops the upright art to fill the wide ground. The second replacement needs the size
  // to be written exactly so.
  const ground = artOf(cover, 0.45)
    .replace("<svg ", '<svg preserveAspectRatio="xMidYMid slice" ')
    .replace('width="400" height="600"', 'width="1590" height="1000"');
  return svg(1590, 1000, `${ground}${placed(bookCover(cover), 795, 500, 540, -3)}`);
};

/** The middle stays dark and plain for the words that are laid over it. */
const stage = (covers: Cover[]) => {
  const width = covers.length > 1 ? 190 : 320;
  const books = covers.map((cover, index) => {
    // Five covers give -2 to 2: the first stands at x 172 and y 1156, turned by -10 degrees. A
    // single cover gives 0 and stands upright at x 500.
    const fromMiddle = index - (covers.length - 1) / 2;
    const y = 1120 + Math.abs(fromMiddle) * 18;
    return placed(bookCover(cover), 500 + fromMiddle * 164, y, width, fromMiddle * 5);
  });
  return svg(
    1000,
    1200,
    `<rect width="1000" height="1200" fill="${NIGHT}"/>${rays(500, 230, GOLD, 0.1)}<circle cx="500" cy="230" r="150" fill="${GOLD}" opacity=".3"/>${iconAt("trophy", 390, 120, 220)}${books.join("")}`,
  );
};

const poster = (winner: Cover) =>
  svg(
    900,
    1200,
    `<rect width="900" height="1200" fill="${GOLD}"/>${rays(450, 600, "#FFF3D0", 0.35)}${placed(bookCover(winner), 450, 600, 520, -3)}`,
  );

/** The pictures of the annual award, by the names that the club gives them. */
export const awardPicture = (name: string, products: Products) => {
  const [winner, ...others] = FINALISTS.map((id) => coverById(products, id));
  // The id stays text until it is used, so even "0" passes the check below. Ids outside
  // `FINALISTS` get a picture too.
  const id = /^finalist_header_(\d+)$/.exec(name)?.[1];
  if (id) return finalist(coverById(products, Number(id)));
  if (name === "finalists_header_mobile") return stage([winner!, ...others]);
  if (name === "winner_header_mobile") return stage([winner!]);
  if (name === "winner_poster") return poster(winner!);
  if (name === "free_finalist") return finalist(winner!);
  return undefined;
};
