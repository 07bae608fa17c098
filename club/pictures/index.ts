import type { Club } from "../club";
import { awardPicture } from "./award";
import { challengeBadge } from "./challengeBadges";
import { audiobookCover, backdrop, bookCover, type Cover, coverOf, floatingBook } from "./covers";
import { iconAt, icons } from "./icons";
import { prizePicture } from "./prizes";
import { outlined, png, svg } from "./render";
import { cardMark, literaryScale, portrait, scene, seal, spot, wordmark } from "./scenes";
import { victoryPicture } from "./victories";
import { welcomePicture } from "./welcome";

/** A jacket's name without what tells its renditions apart: "SaltRoad_US_1", "SaltRoad_200x300", "SaltRoad_AB". */
const jacketOf = (name: string) =>
  name.replace(/_(US|CA)_.*|_(Audio|Background|ABBKG|AB|floater)$|_\d+x\d+/g, "");

/** "SaltRoad_US_1" stands for "Salt Road" when no book of the club has that cover. */
const spelledOut = (name: string) =>
  jacketOf(name)
    .replaceAll("_", " ")
    .replace(/([a-z])([A-Z0-9])/g, "$1 $2")
    .trim() || "Untitled";

const coverNamed = (club: Club, name: string): Cover => {
  const jacket = jacketOf(name).toLowerCase();
  const product = Object.values(club.state.products).find(({ products, audiobook }) =>
    [...(products ?? []).map(({ img }) => img), audiobook?.coverImage].some(
      (file) => file && jacketOf(file.replace(/\.\w+$/, "")).toLowerCase() === jacket,
    ),
  );
  return product
    ? coverOf(product.title ?? "", product.authors?.[0] ?? "")
    : coverOf(spelledOut(name), "Readvane");
};

const CARDS: [RegExp, string][] = [
  [/visa/i, "VISA"],
  [/mastercard/i, "Master"],
  [/discover/i, "Discover"],
  [/amex/i, "AMEX"],
];

const ICON_FOLDERS =
  /^(svgs|icons|elements|plans|audiobooks|Reading_Challenge|informers|landing\/exp24|dynamicHome\/Reactions)\//;

const drawing = (club: Club, path: string): string => {
  const [file = "", folder = ""] = path.split("/").reverse();
  const name = file.replace(/_progressive/, "").replace(/\.\w+$/, "");
  const badge = challengeBadge(path);
  if (badge) return badge;
  const victory = victoryPicture(path);
  if (victory) return victory;
  const prize = prizePicture(name);
  if (prize) return prize;
  const award = folder === "yrvn" && awardPicture(name, club.state.products);
  if (award) return award;
  if (name.endsWith("_floater")) return floatingBook(coverNamed(club, name));
  if (path.startsWith("covers/list/")) return bookCover(coverNamed(club, name.replace(/^Vert_/, "")));
  if (folder === "audiobook_covers") return audiobookCover(coverNamed(club, name));
  if (folder === "judges" || /avatar/i.test(folder)) return portrait(name);
  if (folder === "literary_indicators") return literaryScale(name);
  if (folder === "number_icons") return wordmark({ dot: ".", k: "k" }[name] ?? name, 60, 80);
  if (path.startsWith("loyalty/illustrations/")) {
    return svg(256, 256, `<g opacity="${name === "box-filled" ? 1 : 0.3}">${iconAt("box", 0, 0, 256)}</g>`);
  }
  if (path === "loyalty/logos/logo.png") return wordmark("RDVN BFF", 500, 64, "#FFFFFF");
  if (/quillet_logo/i.test(name)) return wordmark("QUILLET", 360, 48);
  if (/loyalty|relationship|badge/i.test(path) && /badge|logo|_icon/i.test(name)) return seal(name);
  if (/background|gradient|_BG\b/.test(`${folder}/${name}`)) return backdrop(coverNamed(club, name));
  const card = CARDS.find(([words]) => words.test(name));
  if (card) return cardMark(card[1]);
  if (name in icons || folder === "Readicons" || ICON_FOLDERS.test(path) || path.endsWith(".svg")) {
    return svg(256, 256, iconAt(name, 0, 0, 256));
  }
  if (
    /icon|illo|pizza|plumet/i.test(name) ||
    /^(Box|gift|surveyImages)\//.test(path) ||
    path.endsWith(".gif")
  )
    return spot(name);
  // White words stand on this one.
  if (name === "Imagehero_mobile") return scene(name, 800, 960, 0.6);
  if (folder === "appWelcomeScreens") return welcomePicture(name) ?? scene(name, 800, 800);
  if (/welcome|small|square/i.test(name)) return scene(name, 800, 800);
  return /hero|header|banner|bg/i.test(name) ? scene(name, 900, 540) : scene(name, 800, 600);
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
    if (drawn.size > CACHED) drawn.clear();
    drawn.set(path, picture);
    return picture;
  };
};
