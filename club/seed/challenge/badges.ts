/*
 * Defines the badges of the reading challenge and decides which products suit them. Short rows are
 * expanded by `year` into full definitions, whose ids, colours and tiers follow from the position
 * and the last word of a row. `openChallenge` picks the definitions of a year from `badges`, and
 * its counting asks `fits` about a product before it looks at ratings, reviews and genres.
 */
import type { Product } from "../../state";

export interface BadgeDefinition {
  id: number;
  year: number;
  /**
   * Tier 2 badges take their count from `last` in the member's heights, not from their rule.
   */
  tier: 1 | 2;
  name: string;
  goal: number;
  /**
   * True for the optional badges, of which `OPTIONAL_NEEDED` says how many a tier takes.
   */
  isSubsidiary: boolean;
  /**
   * Members in Canada don't get the badges marked "audiobook"; `openChallenge` leaves them out.
   */
  bookType: "book" | "audiobook" | "both";
  colorBg: string;
  rule: Rule;
}

/** What a book has to be, or the member has to do, for a badge. */
export type Rule = "any" | "audio" | "byAuthor" | "debut" | "genre" | "long" | "review";

/**
 * The order within each entry matters, since `progressText` unpacks it by position.
 */
const lines: Record<Rule, [empty: string, inProgress: string, completed: string]> = {
  any: [
    "Read a book, rate it, and you’re off.",
    "One more chapter. One more book.",
    "That’s a lot of pages.",
  ],
  audio: [
    "Put on your headphones and let somebody read to you.",
    "Your ears are warming up.",
    "You heard it all.",
  ],
  byAuthor: [
    "Listen to an author who reads aloud.",
    "Straight from the source. Keep listening.",
    "Nobody could have told it better.",
  ],
  debut: [
    "Read a first novel. Somebody has to be first.",
    "You have an eye for beginnings.",
    "You knew them before they were famous.",
  ],
  genre: [
    "Read something that you never read.",
    "Your shelf is getting interesting.",
    "There’s nothing that you wouldn’t read.",
  ],
  long: [
    "Take on a book that holds a door open.",
    "Strong arms, strong will.",
    "Four hundred pages? A light snack.",
  ],
  review: ["Say what you thought. In words.", "We’re all ears. Go on.", "You said it, and members listened."],
};

export const progressText = (rule: Rule) => {
  const [empty, inProgress, completed] = lines[rule];
  return { empty, inProgress, completed };
};

/**
 * One colour for each place in a year, so a year can have eight rows at most before this list
 * needs more.
 */
const TONES = ["#F7EAC6", "#D5E4F0", "#F6D9D2", "#DDE8D3", "#E6DDF0", "#FBE0C8", "#D3E9E6", "#F3DCE6"];

/**
 * A row without a fourth item is an optional badge of the first tier. "required" keeps it there
 * but makes it compulsory, and "last" moves it to the second tier.
 */
type Row = [name: string, goal: number, rule: Rule, more?: "required" | "last"];

/**
 * Each year has its own block of ten ids: "All Ears", second in 2025, gets 7 * 10 + 1 + 1 = 72.
 * The last digit also serves as the display order, so moving a row changes both its id and its
 * place.
 */
const year = (of: number, rows: Row[]): BadgeDefinition[] =>
  rows.map(([name, goal, rule, more], index) => ({
    id: (of - 2018) * 10 + index + 1,
    year: of,
    tier: more === "last" ? 2 : 1,
    name,
    goal,
    isSubsidiary: !more,
    bookType: rule === "audio" || rule === "byAuthor" ? "audiobook" : rule === "debut" ? "book" : "both",
    colorBg: TONES[index]!,
    rule,
  }));

/**
 * Three years share these rows, and their ids still differ because the year is part of them.
 */
const early: Row[] = [
  ["Book boss", 12, "any", "required"],
  ["Debut darling", 3, "debut", "required"],
  ["Page pusher", 1, "long", "required"],
  ["Genre genie", 5, "genre", "required"],
  ["Shelf slayer", 24, "any", "last"],
];

/** How many of a tier's optional badges it takes, besides the required ones. */
export const OPTIONAL_NEEDED: Record<number, number> = { 2024: 3, 2025: 3 };

/** Every badge of every year. The app finds their artwork and texts by these names. */
export const badges: BadgeDefinition[] = [
  ...year(2025, [
    ["Book Boss", 15, "any", "required"],
    ["All Ears", 6, "audio"],
    ["Debut Darling", 5, "debut"],
    ["Horse’s Mouth", 3, "byAuthor"],
    ["Hot Taker", 5, "review"],
    ["Long Hauler", 4, "long"],
    ["Omnivoreader", 6, "genre"],
    ["Page Pulverizer", 30, "any", "last"],
  ]),
  ...year(2024, [
    ["Book Boss", 15, "any", "required"],
    ["Page Pusher", 4, "long"],
    ["Debut Darling", 5, "debut"],
    ["Write-up Wizard", 5, "review"],
    ["Genre Genie", 6, "genre"],
    ["Loyal Listener", 6, "audio"],
    ["Noble Narrator", 3, "byAuthor"],
    ["Challenge Crusher", 30, "any", "last"],
  ]),
  ...[2023, 2022, 2021].flatMap((of) => year(of, early)),
];

/** Whether a book can count for a badge with this rule. "genre" and "review" also depend on the member's bookshelf. */
export const fits = (rule: Rule, product: Product) => {
  const isAudio = product.productType === "audiobook";
  if (rule === "audio") return isAudio;
  // An audiobook without a linked book gives NaN here, which never equals 0, so it doesn't count.
  if (rule === "byAuthor") return isAudio && Number(product.bookPdps?.[0]?.pdpId) % 7 === 0;
  if (rule === "debut") return !isAudio && Boolean(product.badges?.some(({ type }) => type === "debut"));
  // Length is judged by the theme "Slow_Build", not by a number of pages.
  if (rule === "long") return Boolean(product.informers?.some(({ img }) => img === "Slow_Build"));
  return true;
};
