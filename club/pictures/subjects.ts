/*
 * Turns a requested file name into a picture drawn from the club's state. `subjectPicture` first
 * looks for an episode that uses the file, then walks the `subjects` table, whose rows ask for
 * covers through the helpers in `Subject` and return a bare scene. `frameOf` chooses the frame
 * from the same name, and `framed` crops the scene to it. `otherPicture` needs no state and draws
 * a general scene for any name.
 */
import { MAGAZINE } from "../seed/magazine";
import { AUTHOR_TALKS } from "../seed/podcasts";
import { FINALISTS, SELECTIONS } from "../seed/products";
import type { ClubState } from "../state";
import { coverById, coverNamed } from "./clubCovers";
import { backdrop, type Cover } from "./covers";
import * as scenes from "./scenes";

/**
 * What a row may draw on. The two lookups are bound to the current products on each call, so the
 * table itself holds no state.
 */
interface Subject {
  /** The file's name, as the entry's pattern has found it. */
  found: RegExpExecArray;
  books: (...ids: number[]) => Cover[];
  named: (file: string) => Cover;
}

/** What the club's pictures show, by the names of their files; the first match wins. */
const subjects: [names: RegExp, draw: (subject: Subject) => string][] = [
  // The home feed.
  [/^Membership/, ({ books }) => scenes.openBox(books(...SELECTIONS.slice(0, 3)))],
  [/^Shortlist/, ({ books }) => scenes.shelf(books(...SELECTIONS))],
  [/^Selection_square_(\d+)/, ({ found, books }) => scenes.booksInFront(books(Number(found[1])))],
  [/^reading_room/, () => scenes.tableWith("nightBook")],
  [/^Desk_square_2/, () => scenes.tableWith("lamp")],
  [/^Desk_square_1|^readmore/, () => scenes.tableWith("pile")],
  [/^Desk_square_3|^skipping/, () => scenes.tableWith("tea")],
  [/^Letters/, () => scenes.tableWith("headphones")],
  [/^Postcards/, ({ books }) => scenes.postcards(books(1401, 1409, 1405))],
  [/^Headphones/, ({ books }) => scenes.headphones(books(1401)[0]!)],
  [/friend|^raf/i, ({ books }) => scenes.readers(books(1408)[0]!, ["Robin", "Alma"])],

  // Joining, and what members get.
  [/^researchless/, ({ books }) => scenes.booksInFront(books(...SELECTIONS.slice(1, 4)))],
  [/^savemoney|^screen_1/, () => scenes.tableWith("savings")],
  [/^choose_renewal/, ({ books }) => scenes.openBox(books(...SELECTIONS.slice(3)))],
  [/^HowItWorks/, () => scenes.tableWith("book")],
  [/^screen_2|^perk_screen/, ({ books }) => scenes.openBox(books(...SELECTIONS.slice(0, 5)))],
  [/^screen_3/, () => scenes.tableWith("trophy")],
  [/^benefit3/, ({ books }) => scenes.shelf(books(...FINALISTS))],
  [/^benefit1/, () => scenes.tableWith("tote")],
  [/^swag_/, () => scenes.wares()],
  [/^benefit2|^image_BFF/, () => scenes.tableWith("cake")],
  [/^benefit4/i, ({ found }) => scenes.guest(found.input, "bell")],
  [/^gift_landing_header_winter|^BF_CM/, () => scenes.tableWith("nightGifts")],
  [/^gift_landing_header|^screen_4|SitePreview/, () => scenes.tableWith("gifts")],

  // The podcasts.
  [/^TRLK_Cover/, ({ books }) => scenes.talk(books(1401)[0]!)],
  [/^FinalHeader/, ({ books }) => scenes.booksInFront(books(1402, 1401, 1406))],
  [/^RDLK_Cover/, () => scenes.guest("Readlark", "microphone")],
  [/^RDLK_Header/, ({ books }) => scenes.readers(books(1410)[0]!, ["Readlark", "Hari"])],

  // The magazine.
  [
    /^quillet_(reading_chair|spread)/,
    ({ found }) => scenes.tableWith(found[1] === "spread" ? "nightBook" : "book"),
  ],
  [/^quillet_confirmation/, ({ books }) => scenes.openBox(books(MAGAZINE))],
  [/^QuilletIssue/, ({ found, named }) => scenes.booksInFront([named(found.input)])],
  [/^quillet_print|^Dec_Free/, ({ books }) => scenes.booksInFront(books(MAGAZINE))],

  // The app shows white text on these.
  [/^Imagehero_mobile|^lit_mag_books_bg/, scenes.spines],
];

type Episode = ClubState["episodes"][number];

/** The cover of a podcast's episode: the author's book, or the reader who is the guest. */
const episodeCover = ({ coverImg, podcastId, pdpId }: Episode, products: ClubState["products"]) =>
  podcastId === AUTHOR_TALKS ? scenes.talk(coverById(products, pdpId)) : scenes.guest(coverImg, "microphone");

/**
 * The exact name must be tested first, since it also contains `hero` and would otherwise get the
 * wide frame without shade. Frames of another shape crop the 800 by 600 scene: a square one scales
 * it by 4/3 and loses 100 units at each side, while 900 by 540 scales it by 1.125 and loses 60 at
 * top and bottom.
 */
const frameOf = (name: string): [width: number, height: number, shade?: number] => {
  if (name === "Imagehero_mobile") return [800, 960, 0.6];
  if (/cover|welcome|small|square/i.test(name)) return [800, 800];
  return /hero|header|banner|bg/i.test(name) ? [900, 540] : [800, 600];
};

/** The scene for a file that `subjects` or an episode names; none for other files. */
export const subjectPicture = ({ products, episodes }: ClubState, file: string, name: string) => {
  const episode = episodes.find(({ coverImg, backgroundImg }) => [coverImg, backgroundImg].includes(file));
  if (episode) {
    // If an episode uses one file for both images, the background wins. The backdrop is returned
    // as it comes, without `framed`.
    return file === episode.backgroundImg
      ? backdrop(coverById(products, episode.pdpId))
      : scenes.framed(episodeCover(episode, products), 800, 800);
  }
  // Order matters where patterns overlap: `gift_landing_header_winter` would also match the plain
  // `gift_landing_header` row, so the winter row has to stay above it.
  for (const [names, draw] of subjects) {
    // For `Selection_square_1408`, `found[1]` is "1408", which the row turns into a number and
    // looks up as a single cover; the word `square` then gives an 800 by 800 frame. `found.input`
    // is the whole name, not just the matched part.
    const found = names.exec(name);
    if (!found) continue;
    const scene = draw({
      found,
      books: (...ids) => ids.map((id) => coverById(products, id)),
      named: (other) => coverNamed(products, other),
    });
    return scenes.framed(scene, ...frameOf(name));
  }
  return undefined;
};

/**
 * Unlike `subjectPicture`, this has a drawing for every name, because `anyScene` picks among four
 * table scenes that need no covers.
 */
export const otherPicture = (name: string) => scenes.framed(scenes.anyScene(name), ...frameOf(name));
