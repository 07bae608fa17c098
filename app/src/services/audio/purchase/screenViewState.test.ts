/*
 * Runs tables of accounts and audiobooks through the page rules and the sheet rules and compares
 * the resulting state names. Both rule lists return their first match, so a row that satisfies
 * several rules pins which one wins. The shared fixtures describe a member with a credit and a
 * response, and rows override the fields that lead to another state.
 */
import type { Account, PdpAudiobook, Policy } from "@/types";
import { getScreenViewState, getSheetViewState, type Offer } from "./screenViewState";

const answered = { hasCycleResponse: true } as Account["cycleActions"];
const skipped = { hasCycleResponse: true, cycleResponseIsSkip: true } as Account["cycleActions"];
/**
 * Credits stay unknown here, so neither `needsCredits` nor `hasCredits` can hold.
 */
const policy = (type: Policy["type"], subType?: Policy["subType"]): Partial<Account> => ({
  policy: { type, subType },
});
/**
 * One credit is the least that counts as having credits. For a book that isn't announced, this
 * member passes every page rule and ends at "open_pp_post_action". A row that spreads it must put
 * its own fields afterwards to override them.
 */
const member: Partial<Account> = { ...policy("Member"), credits: 1, cycleActions: answered };
/**
 * An empty plan is enough, as the gift rule asks only whether there is one.
 */
const giftPlan = { renewalPlan: {} as Account["renewalPlan"] };
const selection = { id: 7, isAudioBookSelection: true };
const announced = { id: 7, hasFuturePubDate: true };

type Case = [string, Partial<Account>, Partial<PdpAudiobook>, Partial<Offer>, string];

// Order matters: the spent gift has no credits and its picking period is closed, yet the gift rule
// comes before both of those. Values 1 and 2 of `exp159` change the failed-card states, while 0
// and 3 don't. `forDaRire` makes a selection of a book without the flag.
test.each<Case>([
  ["a free one", policy("Lead"), {}, { isFree: true }, "free_audiobook_message"],
  ["a free one, variant 1", {}, {}, { isFree: true, exp158: 1 }, "fullscreen_free_audiobook_message"],
  ["a prospect", policy("User"), selection, {}, "is_pre_enroll"],
  ["a lapsed member", policy("Rejoin", "Gift"), selection, {}, "is_rejoin_is_selection"],
  ["a lapsed member, another book", policy("Rejoin", "Rejoin C"), {}, {}, "is_rejoin_add_on"],
  ["a failed card", policy("Rejoin", "CC Fail"), selection, { exp159: 3 }, "is_ccfail_is_selection"],
  [
    "a failed card, 159",
    policy("Rejoin", "CC Fail"),
    selection,
    { exp159: 2 },
    "is_ccfail_is_selection_exp159",
  ],
  ["a failed card, another book", policy("Rejoin", "CC Fail"), {}, {}, "is_ccfail_add_on"],
  ["the same, 159", policy("Rejoin", "CC Fail"), {}, { exp159: 1 }, "is_ccfail_add_on_exp159"],
  ["a pause", policy("Rejoin", "Pause"), selection, {}, "is_pause_is_selection"],
  ["a pause, another book", policy("Rejoin", "Pause"), {}, {}, "is_pause_add_on"],
  [
    "a spent gift, also after the month",
    { ...policy("Member", "Gift"), ...giftPlan, credits: 0 },
    {},
    { isPickingPeriodOpen: false },
    "locked_gift_need_credits",
  ],
  ["after the month", member, selection, { isPickingPeriodOpen: false }, "locked_pp_closed"],
  [
    "three this month",
    { ...member, audiobooksPurchasedThisCycle: 3 },
    {},
    {},
    "open_pp_locked_hit_purchase_max",
  ],
  ["no credit", { ...member, credits: 0 }, selection, {}, "open_pp_locked_need_credits"],
  ["before the choice", { ...member, cycleActions: undefined }, {}, {}, "open_pp_before_action_add_on"],
  ["a skip", { ...member, cycleActions: skipped }, selection, {}, "open_pp_skipped_is_selection"],
  ["a skip, another book", { ...member, cycleActions: skipped }, {}, {}, "open_pp_skipped_add_on"],
  [
    "the choice",
    { ...member, cycleActions: undefined },
    {},
    { forDaRire: true },
    "open_pp_before_action_is_selection",
  ],
  [
    "the choice, announced",
    { ...member, cycleActions: undefined },
    { ...announced, ...selection },
    {},
    "pre_pub_date_is_selection",
  ],
  ["announced", member, announced, {}, "pre_pub_date"],
  ["two this month", { ...member, audiobooksPurchasedThisCycle: 2 }, {}, {}, "open_pp_post_action"],
])("on the page: %s", (_, account, audiobook, more, viewState) => {
  // Spread before `more`, so a row's own offer fields win over these defaults.
  const offer = { isFree: false, forDaRire: false, isPickingPeriodOpen: true, exp158: 0, exp159: 0 };
  expect(getScreenViewState({ account, audiobook: { id: 7, ...audiobook }, ...offer, ...more })).toBe(
    viewState,
  );
});

// An announced book wins over a prospect here, the reverse of the page's order. After the month
// `canPick` is false, but the member's response still gives "active". With nothing known the
// credits are not-a-number, so no credit rule holds and the fallback remains.
test.each<[string, Partial<Account>, Partial<PdpAudiobook>, boolean, string]>([
  ["announced", policy("User"), announced, true, "pre_pub_date"],
  ["a prospect", policy("Visitor"), {}, true, "is_pre_enroll"],
  ["a lapsed gift", policy("Rejoin", "Gift"), {}, true, "is_rejoin"],
  ["a failed card", policy("Rejoin", "CC Fail"), {}, true, "is_ccfail"],
  ["a pause", policy("Rejoin", "Pause"), {}, true, "is_pause"],
  [
    "a spent gift",
    { ...policy("Member", "Gift"), ...giftPlan, credits: 0 },
    {},
    true,
    "locked_gift_need_credits",
  ],
  ["three", { ...member, audiobooksPurchasedThisCycle: 3 }, {}, true, "locked_hit_purchase_max"],
  ["no credit", { ...member, credits: 0 }, {}, true, "locked_need_credits"],
  ["no choice yet", { ...member, cycleActions: undefined }, {}, true, "locked_no_cycle_response"],
  ["after the month", member, {}, false, "active"],
  ["nothing known", {}, {}, false, "locked_pp_closed"],
])("in the sheet: %s", (_, account, audiobook, canPick, viewState) => {
  expect(getSheetViewState({ account, audiobook: { id: 7, ...audiobook }, canPick, exp159: 0 })).toBe(
    viewState,
  );
});
