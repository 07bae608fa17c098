/*
 * Turns the path of a picture into the picture itself. The path is split into folder and bare
 * name, and a chain of tests on these, on the whole path and on the club's products picks the
 * function that draws it. The result is SVG text, which is delivered as such for a path ending in
 * .svg and goes through png otherwise. Finished pictures are kept in memory under their path.
 */
import type { Club } from "../club";
import { awardPicture } from "./award";
import { challengeBadge } from "./challengeBadges";
import { coverNamed } from "./clubCovers";
import { audiobookCover, backdrop, bookCover, floatingBook } from "./covers";
import { goodsPicture } from "./goods";
import { iconAt, icons } from "./icons";
import { cardMark, literaryScale, portrait, seal, spot, wordmark } from "./marks";
import { outlined, png, svg } from "./render";
import { otherPicture, subjectPicture } from "./subjects";
import { victoryPicture } from "./victories";
import { welcomePicture } from "./welcome";

const CARDS: [RegExp, string][] = [
  [/visa/i, "VISA"],
  [/mastercard/i, "Master"],
  [/discover/i, "Discover"],
  [/amex/i, "AMEX"],
];

const ICON_FOLDERS =
  /^(svgs|icons|elements|plans|audiobooks|Reading_Challenge|informers|landing\/exp24|dynamicHome\/Reactions)\//;

/**
 * The first case that fits returns, so the order is part of the logic: narrow tests stand before
 * broad ones, and the last line takes whatever is left.
 */
const drawing = ({ state }: Club, path: string): string => {
  const { products } = state;
  // For covers/list/Vert_A_Tale.jpg the file is Vert_A_Tale.jpg, the folder list and the name
  // Vert_A_Tale. A path without a slash has an empty folder.
  const [file = "", folder = ""] = path.split("/").reverse();
  const name = file.replace(/_progressive/, "").replace(/\.\w+$/, "");
  const badge = challengeBadge(path);
  if (badge) return badge;
  const victory = victoryPicture(path);
  if (victory) return victory;
  const thing = goodsPicture(name, path.startsWith("covers/"));
  if (thing) return thing;
  const award = folder === "yrvn" && awardPicture(name, products);
  if (award) return award;
  const isScene = !path.endsWith(".svg") && !path.startsWith("covers/");
  const subject = isScene && subjectPicture(state, file, name);
  if (subject) return subject;
  if (name.endsWith("_floater")) return floatingBook(coverNamed(products, name));
  if (path.startsWith("covers/list/")) return bookCover(coverNamed(products, name.replace(/^Vert_/, "")));
  if (folder === "audiobook_covers") return audiobookCover(coverNamed(products, name));
  if (folder === "judges" || /avatar/i.test(folder)) return portrait(name);
  if (folder === "literary_indicators") return literaryScale(name);
  if (folder === "number_icons") return wordmark({ dot: ".", k: "k" }[name] ?? name, 60, 80);
  if (path.startsWith("loyalty/illustrations/")) {
    return svg(256, 256, `<g opacity="${name === "box-filled" ? 1 : 0.3}">${iconAt("box", 0, 0, 256)}</g>`);
  }
  if (path === "loyalty/logos/logo.png") return wordmark("RDVN BFF", 500, 64, "#FFFFFF");
  if (/quillet_logo/i.test(name)) return wordmark("QUILLET", 360, 48);
  if (/loyalty|relationship|badge/i.test(path) && /badge|logo|_icon/i.test(name)) return seal(name);
  if (/background|gradient|_BG\b/i.test(`${folder}/${name}`)) return backdrop(coverNamed(products, name));
  const card = CARDS.find(([words]) => words.test(name));
  if (card) return cardMark(card[1]);
  // Any .svg path that gets this far ends here as an icon, so the cases below deal with other
  // formats.
  if (name in icons || folder === "Readicons" || ICON_FOLDERS.test(path) || path.endsWith(".svg")) {
    return svg(256, 256, iconAt(name, 0, 0, 256));
  }
  if (
    /icon|illo|pizza|plumet/i.test(name) ||
    /^(Box|gift|surveyImages)\//.test(path) ||
    path.endsWith(".gif")
  )
    return spot(name);
  if (folder === "appWelcomeScreens") return welcomePicture(name) ?? otherPicture(name);
  return otherPicture(name);
};

export interface Picture {
  type: string;
  content: string | Buffer;
}

const CACHED = 800;

/** Draws whatever picture the app asks for. Nothing is ever missing: an unknown name gets a drawing that suits it. */
export const pictures = (club: Club) => {
  const drawn = new Map<string, Picture>();
  return (path: string): Picture => {
    const known = drawn.get(path);
    if (known) return known;
    const document = drawing(club, path);
    const picture = path.endsWith(".svg")
      ? { type: "image/svg+xml", content: outlined(document) }
      : { type: "image/png", content: png(document) };
    // The size is tested before adding, so the map holds at most 801 pictures; then it is emptied
    // whole and fills up again.
    if (drawn.size > CACHED) drawn.clear();
    drawn.set(path, picture);
    return picture;
  };
};
