/*
 * Table tests of the rules behind the box preview: its message, its buttons and the to-be-read
 * tray. Each row names a case and overrides the defaults of a plain member in an open month, so it
 * lists only the facts that matter. Messages and buttons are flattened into short strings, which
 * lets one comparison cover wording, order and emphasis.
 */
import type { Account, BoxItem, Policy } from "@/types";
import {
  type BoxActionFacts,
  boxActions,
  type PreviewMessageFacts,
  previewMessage,
  showsWishlistTray,
} from "./previewRules";

/**
 * `more` is spread last and replaces whole fields. The default `cycleActions` is an empty object,
 * which is truthy, so the rows about pre-orders have to set it to undefined to get their message.
 */
const person = (policy: Partial<Policy>, more: Partial<Account> = {}) =>
  ({ id: 1, policy, loyaltyTier: "New Member", cycleActions: {}, ...more }) as Account;
const member = person({ type: "Member" });
const user = person({ type: "User" });
const paused = person({ type: "Rejoin", subType: "Pause" });
const lapsed = person({ type: "Rejoin", subType: "Rejoin A" });
const cardFailure = person({ type: "Rejoin", subType: "CC Fail" });
/**
 * Marks the month as answered. Called with an empty object, it stands for an answer that is
 * neither a skip nor a shipment, which leaves the month's book available.
 */
const answered = (cycleActions: Account["cycleActions"]) => ({
  cycleActions: { hasCycleResponse: true, ...cycleActions },
});

const pick: BoxItem = { product: { id: 1 }, isSelection: true };
/**
 * Ids start at 10, so they never equal the pick's id of 1.
 */
const books = (count: number): BoxItem[] =>
  Array.from({ length: count }, (_, i) => ({ product: { id: 10 + i }, isAddon: true }));

const preorder = "Ships in July.";
// The third column is the message as "type: text", or empty for none; the last is `canHaveRdvn`.
// In the first row both flags are set and the shipment wins, because its text is set second. The
// two closed months without a message differ only in the account: the member can no longer take
// the book, the prospect still can.
test.each<[string, Partial<PreviewMessageFacts>, string, boolean]>([
  [
    "skipped and shipped",
    { account: person({}, answered({ cycleResponseIsSkip: true, cycleResponseIsShipment: true })) },
    "general: You’ve shipped your box.",
    false,
  ],
  [
    "a refusal after a skip",
    { account: person({}, answered({ cycleResponseIsSkip: true })), modalType: "error", modalMessage: "No." },
    "error: No.",
    false,
  ],
  ["an audiobook instead of a box", { account: person({ type: "Member" }, answered({})) }, "", true],
  ["a closed month", { isPickingPeriodOpen: false }, "", false],
  ["a closed month, for a prospect", { account: user, isPickingPeriodOpen: false }, "", true],
  [
    "a pre-ordered book",
    { account: person({}, { cycleActions: undefined }), box: { parsedHardcoverPreorderMessage: preorder } },
    `pre-order: ${preorder}`,
    true,
  ],
  [
    "a refusal beside a pre-ordered book",
    {
      account: person({}, { cycleActions: undefined }),
      box: { parsedHardcoverPreorderMessage: preorder },
      modalType: "error",
      modalMessage: "No.",
    },
    "error: No.",
    false,
  ],
  [
    "card failure in a closed month, experiment 159",
    { account: cardFailure, isPickingPeriodOpen: false, exp159: 1 },
    "general: You’ll be able to ship your July box once you’ve picked a RDVN on the first.",
    false,
  ],
])("message: %s", (_case, facts, expected, canHaveRdvn) => {
  const { modalType, modalMessage, ...rest } = previewMessage({
    account: member,
    box: {},
    isPickingPeriodOpen: true,
    exp159: 0,
    nextMonth: "July",
    ...facts,
  });
  expect(modalMessage ? `${modalType}: ${modalMessage}` : "").toBe(expected);
  // `rest` is what remains after the message is split off, so a further key with a defined value
  // in the result would fail here too.
  expect(rest).toEqual({ canHaveRdvn });
});

// A button is written as "text > screen", in parentheses if secondary, and two buttons are joined
// by a bar in their order. The rows on add-ons walk along the limits: with no tier given, one
// add-on is below 2 and both buttons show, while two leave only the check-out. A Friend's three
// are still below 4. A Soulmate is not among the tiers with the higher limit here, so two are
// enough to end the choice.
test.each<[string, Partial<BoxActionFacts>, string]>([
  ["user, empty box", { account: user }, "Choose a book to join > darire"],
  ["user with a pick", { account: user, selection: pick }, "Check out > join"],
  ["member without a pick", {}, "Pick a RDVN > darire"],
  ["member after the month's answer", { canHaveRdvn: false, selection: pick }, "See your box > cart"],
  [
    "card failure, experiment 159, closed",
    { account: cardFailure, exp159: 2, canHaveRdvn: false, isPickingPeriodOpen: false },
    "(See your box > cart)",
  ],
  ["card failure", { account: cardFailure }, "Update your card > ccFailRejoin"],
  ["paused", { account: paused }, "Resume early > rejoin"],
  ["paused, by a tier's link", { account: paused, isLoyaltyEntry: true }, "Resume early > bffRejoinShipping"],
  ["lapsed", { account: lapsed, canHaveRdvn: false }, "Rejoin now > rejoin"],
  [
    "lapsed, may come back with any book",
    { account: lapsed, canRejoinWithAnyBook: true, addons: books(1) },
    "Pick a RDVN > darire",
  ],
  [
    "lapsed with a pick and an add-on",
    { account: lapsed, selection: pick, addons: books(1) },
    "Check out > rejoin",
  ],
  [
    "gift member without a card",
    { account: person({ type: "Member", subType: "Gift" }, { renewalPlan: { id: 11 } as never }) },
    "Add billing info > giftRejoinReview",
  ],
  ["a pick alone", { selection: pick }, "Choose add-ons > addons | (Check out > cart)"],
  ["one add-on", { selection: pick, addons: books(1) }, "(Choose add-ons > addons) | Check out > cart"],
  ["two add-ons", { selection: pick, addons: books(2) }, "Check out > cart"],
  [
    "a Friend's three add-ons",
    { selection: pick, addons: books(3), loyaltyTier: "Friend" },
    "(Choose add-ons > addons) | Check out > cart",
  ],
  [
    "a Soulmate's two add-ons",
    { selection: pick, addons: books(2), loyaltyTier: "Soulmate" },
    "Check out > cart",
  ],
])("buttons: %s", (_case, facts, expected) => {
  const shown = boxActions({
    account: member,
    isPickingPeriodOpen: true,
    addons: [],
    isLoyaltyEntry: false,
    canRejoinWithAnyBook: false,
    canHaveRdvn: true,
    exp159: 0,
    ...facts,
  }).map(({ text, goesTo, isSecondary }) => {
    // `goesTo` is either the word "cart" or an object, so the word is tested before `screen` is
    // read. The stack and the parameters do not enter the string.
    const button = `${text} > ${goesTo === "cart" ? "cart" : goesTo.screen}`;
    return isSecondary ? `(${button})` : button;
  });
  expect(shown.join(" | ")).toBe(expected);
});

// The rows sit on either side of each limit. A New Member's limit of 2 leaves room beside one
// add-on and none beside two; without a tier the limit is 4, so three still leave room. A paused
// member is held to one, so a single add-on hides the tray. Experiment 159 lifts a card failure
// from that single add-on to the tier's limit.
test.each<[string, Partial<Parameters<typeof showsWishlistTray>[0]>, boolean]>([
  ["new member, one add-on", { addons: books(1) }, true],
  ["new member, two add-ons", { addons: books(2) }, false],
  ["no tier, three add-ons", { account: person({}, { loyaltyTier: undefined }), addons: books(3) }, true],
  ["a closed month", { isPickingPeriodOpen: false }, false],
  ["paused, empty box", { account: paused }, true],
  ["paused, one add-on", { account: paused, addons: books(1) }, false],
  ["card failure, one add-on", { account: cardFailure, addons: books(1) }, false],
  ["card failure, one add-on, experiment 159", { account: cardFailure, addons: books(1), exp159: 1 }, true],
  ["back with any book, one add-on", { account: lapsed, addons: books(1), canRejoinWithAnyBook: true }, true],
])("to-be-read tray: %s", (_case, facts, expected) => {
  // No row sets a selection, which the case of coming back with any book depends on: with a pick,
  // its one add-on would already hide the tray.
  expect(
    showsWishlistTray({
      account: member,
      isPickingPeriodOpen: true,
      exp159: 0,
      canRejoinWithAnyBook: false,
      addons: [],
      ...facts,
    }),
  ).toBe(expected);
});
