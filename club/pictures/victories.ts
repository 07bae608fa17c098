import { titles } from "../seed/books";
import { pick, randomFrom } from "../seed/random";
import { wonBadge } from "./challengeBadges";
import { bookCover, placed } from "./covers";
import { iconAt } from "./icons";
import { svg } from "./render";

const WIDTH = 687;
const HEIGHT = 458;
const CENTRE = [WIDTH / 2, 196] as const;

/** The colours behind the badge: a morning sky for the first tier, a night sky with gold for the last one. */
const skies = {
  1: {
    ground: "#C2E9F2",
    rays: "#DBF1F9",
    floor: "#0A68A6",
    paper: ["#F287B7", "#FBB514", "#0A68A6", "#00A74C"],
  },
  2: {
    ground: "#1B1C38",
    rays: "#33345F",
    floor: "#D8BC72",
    paper: ["#F287B7", "#FBB514", "#6FC5E5", "#F7EAC6"],
  },
};

const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join("");

const confetti = (colors: string[], random: () => number) =>
  times(46, () => {
    const [x, y] = [random() * WIDTH, random() * 330];
    const turn = Math.round(random() * 180);
    return `<rect x="${x.toFixed(0)}" y="${y.toFixed(0)}" width="13" height="7" rx="2" fill="${pick(colors, random)}" transform="rotate(${turn} ${x.toFixed(0)} ${y.toFixed(0)})"/>`;
  });

/** Books that lean on each other at either side of the badge. */
const shelf = (first: number) =>
  [
    { x: 92, turn: -17 },
    { x: 190, turn: -7 },
    { x: WIDTH - 92, turn: 17 },
    { x: WIDTH - 190, turn: 7 },
  ]
    .map(({ x, turn }, place) =>
      placed(bookCover(titles[(first + place * 11) % titles.length]!), x, 318, 118, turn),
    )
    .join("");

/** The badge that completes a tier, held up before the books that earned it; none for other files. */
export const victoryPicture = (path: string) => {
  const [, line, number] = /^Reading_Challenge\/tier(_?)([12])/i.exec(path) ?? [];
  if (!number) return undefined;
  const tier = number === "1" ? 1 : 2;
  const { ground, rays, floor, paper } = skies[tier];
  const random = randomFrom(path.toLowerCase());
  const [x, y] = CENTRE;
  const beams = times(
    16,
    (index) =>
      `<path d="M${x} ${y} L${x - 62} -420 H${x + 62} Z" fill="${rays}" transform="rotate(${index * 22.5} ${x} ${y})"/>`,
  );
  const stage = `<path d="M0 ${HEIGHT} V408 C180 372 507 372 ${WIDTH} 408 V${HEIGHT} Z" fill="${floor}"/>`;
  const badge = wonBadge(line ? 2024 : 2025, tier, { x, y, height: 292 });
  return svg(
    WIDTH,
    HEIGHT,
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${ground}"/>${beams}${confetti(paper, random)}${shelf(Math.floor(random() * titles.length))}${stage}${badge}${iconAt("sparkle", x - 196, 28, 56)}${iconAt("sparkle", x + 150, 44, 40)}`,
  );
};
