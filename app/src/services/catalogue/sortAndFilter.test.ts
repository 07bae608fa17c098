/*
 * Runs sortBooks and filterBooks over short lists that mix loaded books with one failed read, and
 * compares the ids that come out. The failed entry has no data, so it appears as undefined in the
 * expected lists.
 */
import type { Pdp, RequestEntry } from "@/types";
import { filterBooks, sortBooks } from "./sortAndFilter";

const entry = (pdpId: number, book: Partial<Pdp> = {}): RequestEntry<Pdp> => ({
  pending: false,
  data: { pdpId, ...book },
});
const failed: RequestEntry<Pdp> = { pending: false, error: new Error("Down."), data: null };
const ids = (entries: RequestEntry<Pdp>[]) => entries.map(({ data }) => data?.pdpId);

/**
 * Each gap tests a fallback: the empty author list and the missing title send a book to the end,
 * and the id of 0 gives way to the pdpId. "Recently added" therefore compares 1, 9, 3 and 4.
 */
const books = [
  entry(1, { title: "Cinder", authors: ["Ana Maria Zell", "Bo Abel"] }),
  failed,
  entry(2, { title: "Äther", authors: [], id: 9 }),
  entry(3, { title: "Bark", authors: ["Moss"], id: 0 }),
  entry(4, { authors: ["Ida Élan"] }),
];

test.each([
  ["", [1, undefined, 2, 3, 4]],
  ["RDVN", [1, undefined, 2, 3, 4]],
  ["A to Z by author", [4, 3, 1, undefined, 2]],
  ["A to Z by title", [2, 3, 1, undefined, 4]],
  ["Recently added", [2, 4, 3, 1, undefined]],
])("sorted by %p", (key, expected) => {
  expect(ids(sortBooks(books, key))).toEqual(expected);
});

test("a book passes when every filter lets it", () => {
  const badge = (name: string) => ({ type: name, name });
  const list = [
    entry(1, { badges: [badge("debut"), badge("repeatAuthor")], title: "A", audiobook: { id: 1 } }),
    entry(2, { badges: [badge("debut")], title: "B" }),
    failed,
  ];
  const passing = (filters: string[], loved?: string[]) =>
    ids(filterBooks(list, new Set(filters), loved && new Set(loved)));
  expect(passing(["Debut authors"])).toEqual([1, 2]);
  expect(passing(["Debut authors", "Repeat authors"])).toEqual([1]);
  expect(passing(["Audiobooks"])).toEqual([1]);
  expect(passing(["Most loved", "Debut authors"], ["B"])).toEqual([2]);
  // Without a list of loved titles the filter lets even the failed entry through.
  expect(passing(["Most loved"])).toEqual([1, 2, undefined]);
});
