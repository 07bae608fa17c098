import type { Pdp, RequestEntry } from "@/types";

type Entry = RequestEntry<Pdp>;

export const AUDIOBOOKS = "Audiobooks";
export const MOST_LOVED = "Most loved";

/** Each key is also the label that members see. */
export const sortKeys = ["RDVN", "A to Z by author", "A to Z by title", "Recently added"] as const;
export const bookFilters = [MOST_LOVED, "Debut authors", "Repeat authors"] as const;

const collator = new Intl.Collator();

const lastName = ({ authors }: Pdp) => authors?.[0]?.split(" ").at(-1);

/** The entries without a value to compare go last, in the order received. */
const orderedBy = <Value>(
  entries: Entry[],
  keyOf: (book: Pdp) => Value | undefined,
  compare: (a: Value, b: Value) => number,
) => {
  const valued = entries.map((entry) => ({ entry, value: entry.data ? keyOf(entry.data) : undefined }));
  return valued
    .sort((a, b) => {
      if (a.value === undefined || b.value === undefined) {
        return Number(a.value === undefined) - Number(b.value === undefined);
      }
      return compare(a.value, b.value);
    })
    .map(({ entry }) => entry);
};

const newestFirst = (a: number, b: number) => b - a;

const additionOf = ({ id, pdpId }: Pdp) => id || pdpId;

/** Any key that isn't listed here keeps the server's order. */
export const sortBooks = (entries: Entry[], key: string, additionNumber = additionOf): Entry[] => {
  if (key === "A to Z by author") return orderedBy(entries, lastName, collator.compare);
  if (key === "A to Z by title") return orderedBy(entries, ({ title }) => title, collator.compare);
  if (key === "Recently added") return orderedBy(entries, additionNumber, newestFirst);
  return entries;
};

const hasBadge = (book: Pdp | null, name: string) =>
  Boolean(book?.badges?.some((badge) => badge.name === name));

/**
 * A book passes when every chosen filter lets it, and while it is loading. Until the list of the most loved titles is
 * known, "Most loved" lets every book pass.
 */
export const filterBooks = (
  entries: Entry[],
  filters: ReadonlySet<string>,
  mostLoved?: ReadonlySet<string | undefined>,
) =>
  entries.filter(
    ({ pending, data }) =>
      pending ||
      ((!filters.has(AUDIOBOOKS) || data?.audiobook) &&
        (!filters.has(MOST_LOVED) || !mostLoved || mostLoved.has(data?.title)) &&
        (!filters.has("Debut authors") || hasBadge(data, "debut")) &&
        (!filters.has("Repeat authors") || hasBadge(data, "repeatAuthor"))),
  );
