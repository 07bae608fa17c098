/*
 * Turns the product record and the current cycle into one record of shelves, keyed by address.
 * Lists such as `loved`, `audio` and `genres` are worked out once and then cut into several
 * shelves. A shelf holds either product ids or the addresses of other shelves, and those addresses
 * must match letter for letter. Shelves filled through `ids` hold the ids of books, even where
 * they are about audio; those filled from `audio` hold the ids of the audiobooks themselves.
 */
import type { Cycle } from "@/types";
import type { Product, Shelf } from "../state";
import { MAGAZINE } from "./magazine";
import { cycleFrom } from "./months";
import { FINALISTS, NOMINEES, SELECTIONS, slug } from "./products";

/**
 * The browse menu takes this many themes at most, in the order in which the books first mention
 * them.
 */
const THEMES_OFFERED = 16;

/**
 * A label of "May" with a start date in 2025 becomes "may-2025".
 */
export const monthUrl = ({ label, startDate }: Cycle) => `${label.toLowerCase()}-${startDate.slice(0, 4)}`;

/** Every shelf of the club, by its address. */
export const categories = (products: Record<string, Product>, current: Cycle): Record<string, Shelf> => {
  const books = Object.values(products).filter(({ productType }) => productType === "book");
  const shelves: Record<string, Shelf> = {};

  // The first child decides what the whole list is taken for, and an empty list counts as
  // products. `more` is spread last, so it can replace the defaults, and a second call with the
  // same address replaces the first shelf.
  const shelf = (url: string, name: string, children: (number | string)[], more: Partial<Shelf> = {}) => {
    const childType = typeof children[0] === "string" ? "Category" : "Product";
    shelves[url] = { name, url, childType, children, featured: [], ...more };
  };
  const ids = (isOn: (book: Product) => boolean) => books.filter(isOn).map(({ pdpId }) => pdpId);
  const withBadge = (name: string) =>
    ids(({ badges }) => Boolean(badges?.some((badge) => badge.name === name)));
  // With 30 loved, 10 liked and 10 disliked the share is 0.6. A book without ratings divides by 1
  // and gets 0, since NaN would upset the sort below.
  const lovedShare = ({ ratingsDistribution = {} }: Product) => {
    const { loved = 0, liked = 0, disliked = 0 } = ratingsDistribution;
    return loved / (loved + liked + disliked || 1);
  };
  // Sorts a copy, because `ids` relies on the order of `books`. Books with equal shares keep that
  // order.
  const loved = [...books].sort((a, b) => lovedShare(b) - lovedShare(a)).map(({ pdpId }) => pdpId);

  shelf("current-features", `${current.label} selections`, SELECTIONS, {
    featured: [true],
    style: "largeCover",
  });
  // A selection without an audiobook gives an empty array, which `flatMap` drops.
  const audio = SELECTIONS.flatMap((id) => products[id]?.audiobook?.pdpId ?? []);
  shelf("current-audio-features", `${current.description} audio`, audio);
  // The selections go before the cut, so they don't use up any of the twelve places.
  shelf("member-faves", "Member faves", loved.filter((id) => !SELECTIONS.includes(id)).slice(0, 12));
  // The curly apostrophe is part of the address, and the lists further down repeat it.
  shelf("members’-most-loved", "Members’ most loved", loved.slice(0, 24), { style: "largeCover" });
  shelf("popular-right-now", "Popular right now", loved.slice(6, 18), {
    copy: "What everybody is reading this week.",
  });
  shelf("debut-authors", "Debut authors", withBadge("debut"), { copy: "First novels, and what a start." });
  shelf("repeat-authors", "Repeat authors", [...withBadge("repeatAuthor"), ...withBadge("threepeatAuthor")]);
  shelf("yrvn-finalists-2024", "2024 finalists", FINALISTS);
  shelf("yrvn-finalists-2023", "2023 finalists", [1403, 1418, 1423, 1428, 1433, 1440]);
  shelf("yrvn-finalists", "Yrvn finalists", ["yrvn-finalists-2024", "yrvn-finalists-2023"]);
  shelf("yrvn-winners", "Yrvn winners", [FINALISTS[0]!, 1403, 1418, 1427, 1434]);
  shelf("yrvn-nominees-2024", "Yrvn nominees", NOMINEES);
  shelf("october-2021", "October books", [1426, 1433, 1437, 1441, 1445]);
  shelf(
    "free-audiobooks",
    "Free audiobooks",
    ids(({ audiobook }) => Boolean(audiobook?.isFreeAudiobook)),
  );
  // The same test on the book's id stands in `fits` for the rule "byAuthor"; change both together,
  // or the shelf and the badge will disagree.
  shelf(
    "read-by-the-author",
    "Performed by author",
    ids(({ pdpId, audiobook }) => Boolean(audiobook) && pdpId % 7 === 0),
  );
  shelf(
    "browse-all-audiobooks",
    "All audiobooks",
    ids(({ audiobook }) => Boolean(audiobook)),
  );
  // The magazine goes in after the third of these, or after the last one if there are fewer.
  const quick = ids(({ informers }) => Boolean(informers?.some(({ img }) => img === "Fast_Read")));
  // Not every list holds books alone: the magazine is a quick read too.
  shelf("quick-reads", "Quick reads", [...quick.slice(0, 3), MAGAZINE, ...quick.slice(3)], {
    viewAll: { appPath: "allMonths", text: "See past months" },
  });
  shelf("spotlight-titles", "In the spotlight", loved.slice(3, 11), { style: "largeCover" });
  shelf("audio-spotlight", "Audio spotlight", ids(({ audiobook }) => Boolean(audiobook)).slice(4, 12));

  const genres = [...new Set(books.map(({ mainGenre }) => mainGenre!))].sort();
  for (const genre of genres)
    shelf(
      slug(genre),
      genre,
      ids(({ mainGenre }) => mainGenre === genre),
    );
  shelf("genres-nav", "Genres", genres.map(slug));

  // Covers the current cycle and the twelve before it. A month without books gets no shelf.
  for (let back = 0; back <= 12; back += 1) {
    const cycle = cycleFrom(current, current.id - back);
    const month = ids(({ productCycleId }) => productCycleId === cycle.id);
    if (month.length) shelf(monthUrl(cycle), `${cycle.description}`, month);
  }

  const landing = [
    "popular-right-now",
    "members’-most-loved",
    "debut-authors",
    ...genres.map(slug),
    "quick-reads",
  ];
  shelf("all-books-nav", "All books", [
    "popular-right-now",
    "members’-most-loved",
    "quick-reads",
    "yrvn-finalists",
  ]);
  shelf("monthly-selections", `${current.label} selections`, SELECTIONS);
  shelf("audio-exclusives", "Audio exclusives", audio.slice(0, 3));
  shelf("all-books", "All books", landing);
  shelf("all-hardcovers", "All hardcovers", [
    "monthly-selections",
    "current-features",
    "audio-exclusives",
    ...landing,
  ]);
  // The first six of `landing` are its three fixed shelves and, given at least three genres, the
  // first three in sorted order. Reordering `landing` therefore changes this shelf too.
  shelf("all-audiobooks", "All audiobooks", [
    "current-audio-features",
    "audio-spotlight",
    "read-by-the-author",
    ...landing.slice(0, 6),
  ]);

  // Keyed by `img`, so each theme appears once: it keeps the place of its first mention and the
  // name from its last.
  const themes = [
    ...new Map(books.flatMap(({ informers = [] }) => informers).map((theme) => [theme.img, theme])).values(),
  ];
  const readicons = themes.slice(0, THEMES_OFFERED).map(({ img, name }) => ({
    name,
    img,
    children: ids(({ informers }) => Boolean(informers?.some((theme) => theme.img === img))),
  }));
  // Set directly, because `shelf` takes only ids or addresses as children and this menu holds
  // groups of themes.
  shelves["browse-menu"] = {
    name: "Browse",
    url: "browse-menu",
    childType: "Menu",
    children: [{ name: "Good To Know", children: readicons }],
    featured: [],
  };
  return shelves;
};
