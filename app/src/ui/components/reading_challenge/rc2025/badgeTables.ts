/** The clean names of the 2025 badges: the keys of all their tables and drawings. */
export const BadgeNames = {
  BookBoss: "book boss",
  AllEars: "all ears",
  DebutDarling: "debut darling",
  HorsesMouth: "horses mouth",
  HotTaker: "hot taker",
  LongHauler: "long hauler",
  Omnivoreader: "omnivoreader",
  PagePulverizer: "page pulverizer",
} as const;

export interface BadgeSize {
  width: number;
  height: number;
}

type Table<Value> = Partial<Record<string, Value>>;

const tableOf = <Value>(rows: Record<(typeof BadgeNames)[keyof typeof BadgeNames], Value>): Table<Value> =>
  // With a prototype, a badge named "constructor" would find a value.
  Object.assign(Object.create(null), rows);

const size = (width: number, height: number): BadgeSize => ({ width, height });

/** The sizes of a badge in progress and of its locked picture. */
export const badgeSizes = tableOf({
  [BadgeNames.BookBoss]: size(100, 106),
  [BadgeNames.AllEars]: size(80, 117),
  [BadgeNames.DebutDarling]: size(137, 65),
  [BadgeNames.HorsesMouth]: size(106, 125),
  [BadgeNames.HotTaker]: size(81, 121),
  [BadgeNames.LongHauler]: size(94, 92),
  [BadgeNames.Omnivoreader]: size(136, 88),
  [BadgeNames.PagePulverizer]: size(136, 139),
});

export const completeBadgeSizes = tableOf({
  [BadgeNames.BookBoss]: size(100, 106),
  [BadgeNames.AllEars]: size(81, 118),
  [BadgeNames.DebutDarling]: size(136, 65),
  [BadgeNames.HorsesMouth]: size(106, 127),
  [BadgeNames.HotTaker]: size(82, 122),
  [BadgeNames.LongHauler]: size(94, 92),
  [BadgeNames.Omnivoreader]: size(136, 89),
  [BadgeNames.PagePulverizer]: size(137, 139),
});

/** The sizes in the rating sheet's row of badges. */
export const smallBadgeSizes = tableOf({
  [BadgeNames.BookBoss]: size(38, 40),
  [BadgeNames.AllEars]: size(28, 40),
  [BadgeNames.DebutDarling]: size(60, 29),
  [BadgeNames.HorsesMouth]: size(34, 40),
  [BadgeNames.HotTaker]: size(27, 40),
  [BadgeNames.LongHauler]: size(41, 40),
  [BadgeNames.Omnivoreader]: size(60, 39),
  [BadgeNames.PagePulverizer]: size(40, 40),
});

/** What counts towards each badge. */
export const POPUP_SUB = tableOf({
  [BadgeNames.BookBoss]: "Books read and rated",
  [BadgeNames.AllEars]: "Audiobooks listened",
  [BadgeNames.DebutDarling]: "Hardcovers by debut authors",
  [BadgeNames.HorsesMouth]: "Audiobooks performed by author",
  [BadgeNames.HotTaker]: "Written reviews",
  [BadgeNames.LongHauler]: "400+ page books",
  [BadgeNames.Omnivoreader]: "Books in different genres",
  [BadgeNames.PagePulverizer]: "Books read and rated",
});

/** "Horse’s Mouth" is "horses mouth" in the tables. */
export const getCleanName = (displayName: string) =>
  displayName.replace(/[^A-Za-z0-9_\s]/g, "").toLowerCase();
