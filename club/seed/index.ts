/*
 * Builds the club's whole starting state and lays changes over it. `seed` settles the current
 * month first, because the catalogue, the feed and the accounts are reckoned from it, and then the
 * books, which several other parts need. A copy of the result goes to `lay` together with the
 * caller's fields. `lay` also works on a club that already exists.
 */
import type { Cycle } from "@/types";
import { merge } from "../merge";
import type { ClubState } from "../state";
import { titles } from "./books";
import { categories } from "./categories";
import { boxMessages, rafContent } from "./copy";
import { goods } from "./goods";
import { homepage } from "./homepage";
import { newMember } from "./members";
import { cycleFrom, cycleOf, cyclesAround } from "./months";
import { banners, giftPages, promos } from "./offers";
import { planSets, plans } from "./plans";
import { episodes } from "./podcasts";
import { prizeGoods, prizePromos } from "./prizes";
import { products } from "./products";
import { members } from "./standings";
import { analytics, store } from "./store";
import { surveys } from "./surveys";

/**
 * An empty string counts as no date, too. A bare date such as "2025-06-30" is read as midnight
 * UTC, which agrees with the UTC months in `cycleOf`.
 */
export const dayOf = (today: string | null | undefined) => (today ? new Date(today) : new Date());

/** The month of the day, unless the club's settings name another one: all other months count on from it. */
const currentMonth = ({ today, store: settings }: Partial<ClubState>): Cycle => {
  const month = cycleOf(dayOf(today));
  const named = settings?.currentCycle;
  // In June 2025, `{ id: 140 }` makes June itself cycle 140 and July 141. The named fields are
  // spread again at the end so that a given label beats the one worked out from the date.
  return named ? { ...cycleFrom({ ...month, ...named }, named.id ?? month.id), ...named } : month;
};

/** The club as it starts, with the given fields laid over it. */
export const seed = (given: Partial<ClubState> = {}): ClubState => {
  const current = currentMonth(given);
  const size = given.catalogueSize ?? titles.length;
  const books = products(current, size);
  // Much of this comes from constants shared by the whole module. The copy keeps changes to one
  // club out of the next.
  const fresh: ClubState = structuredClone({
    today: null,
    catalogueSize: size,
    store: store(current),
    analytics,
    paymentProcessor: "STRIPE",
    cycles: cyclesAround(current),
    plans,
    planSets,
    products: books,
    goods: { ...goods, ...prizeGoods },
    categories: categories(books, current),
    appFeatures: [],
    experiments: [],
    banners,
    promos: { ...promos, ...prizePromos },
    gifts: { BOOKGIFT: 21, ONEBOOK: 27 },
    redeemedGifts: ["OLDGIFT"],
    giftPages,
    rafContent,
    surveys,
    homepage: homepage(current, books),
    episodes: episodes(current, books),
    downloadBytesPerSecond: 2_000_000,
    messages: {
      box: boxMessages,
      products: {},
    },
    accounts: members(current, books),
    sessions: {},
    passwordResets: { good: "member@example.com" },
  });
  return lay(fresh, given);
};

/** Merges fields into a club. For a new account, missing fields become those of a member in good standing. */
export const lay = (state: ClubState, given: Partial<ClubState>): ClubState => {
  const merged = merge(state, given);
  for (const [id, fields] of Object.entries(given.accounts ?? {})) {
    // Looks at the state from before the merge, so accounts that it already held keep their merged
    // form.
    if (state.accounts[id]) continue;
    // Read after the merge, so a month or day given along with the account counts for it.
    const current = merged.store.currentCycle ?? cycleOf(dayOf(merged.today));
    merged.accounts[id] = newMember(Number(id), current, fields);
  }
  return merged;
};
