/*
 * Builds a whole `Title` from nothing but a number, for filling a catalogue beyond its written
 * books. The digits of `index` choose the three title words, so different whole numbers from 0 up
 * never share a title. Everything else is picked from the lists below with a `random` seeded by
 * the same number, or is a fixed sentence with the hero's name put in.
 */
import { pick, randomFrom } from "../random";
import type { Title } from "./title";

/**
 * This list, `SECOND` and `THIRD` must keep ten entries each, because the title words are looked
 * up by a decimal digit. A shorter list would leave gaps in some titles.
 */
const FIRST = [
  "Paper",
  "Silver",
  "Hollow",
  "Northern",
  "Velvet",
  "Crooked",
  "Amber",
  "Distant",
  "Wandering",
  "Gentle",
];
const SECOND = [
  "Harbour",
  "Orchard",
  "Cartwheel",
  "Telegram",
  "Sparrow",
  "Kitchen",
  "Comet",
  "Staircase",
  "Violin",
  "Ferry",
];
const THIRD = [
  "Season",
  "Club",
  "Letters",
  "Inheritance",
  "Weather",
  "Almanac",
  "Society",
  "Affair",
  "Question",
  "Summer",
];
const NAMES = ["Ada", "Bruno", "Cleo", "Dorian", "Esme", "Felix", "Greta", "Hugo", "Iris", "Jonas"];
const SURNAMES = [
  "Alderton",
  "Brisk",
  "Castellan",
  "Dunmore",
  "Eastlake",
  "Fenwick",
  "Gallowhill",
  "Harrowby",
];
const GENRES = [
  "Mystery",
  "Romance",
  "Fantasy",
  "Thriller",
  "Literary fiction",
  "Historical fiction",
  "Science fiction",
];
const LOOKS = [
  "hills",
  "blocks",
  "arches",
  "moons",
  "waves",
  "type",
  "ripples",
  "cutouts",
  "house",
  "sun",
  "botanical",
];
const TONES = [
  "dusk",
  "lagoon",
  "ember",
  "frost",
  "moss",
  "apricot",
  "ochre",
  "orchard",
  "midnight",
  "rouge",
  "citrus",
  "plum",
];
const THEMES = [
  "Happy",
  "Slow_Build",
  "Fast_Read",
  "Family_Drama",
  "Suspenseful",
  "Quirky",
  "Emotional",
  "Magical",
];

/** A made-up title for a club whose catalogue must be larger than what its editors have written. */
export const furtherTitle = (index: number): Title => {
  // The picks below share this one `random` and run in the order written, so adding or moving one
  // can change what the later ones give.
  const random = randomFrom(`title ${index}`);
  // Units, tens and hundreds each choose a word: 237 gives "Distant Telegram Letters". From 1000
  // on the words repeat and a number follows, so 1237 ends in 2.
  const words = [FIRST[index % 10], SECOND[Math.floor(index / 10) % 10], THIRD[Math.floor(index / 100) % 10]];
  const hero = pick(NAMES, random);
  return {
    title: `The ${words.join(" ")}${index >= 1000 ? ` ${Math.floor(index / 1000) + 1}` : ""}`,
    author: `${pick(NAMES, random)} ${pick(SURNAMES, random)}`,
    genre: pick(GENRES, random),
    hook: `${hero} has one week, one suitcase and one very good reason not to go home. Then the post arrives.`,
    story: `What begins as a favour for a neighbour takes ${hero} across two borders and into a family that isn’t hers.`,
    why: "I picked it up for the cover and stayed for the company.",
    opening: `${hero} had never been good at leaving, so the house did it first.`,
    themes: [pick(THEMES, random), "Buzzy"],
    look: pick(LOOKS, random),
    tone: pick(TONES, random),
  };
};
