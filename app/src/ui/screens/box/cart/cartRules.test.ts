/*
 * Runs `cartRules` against a table of member situations. Each row gives only the facts that differ
 * from an ordinary open month, and `rules` fills in the rest. The checks then compare the month
 * shown, whether a box is handed on and whether the ship button appears.
 */
import type { Account, CycleActions } from "@/types";
import { type CartFacts, cartRules } from "./cartRules";

const june = { id: 120, label: "June", startDate: "2025-06-01" };
const july = { id: 121, label: "July", startDate: "2025-07-01" };
const box = { items: [{ product: { id: 1 } }], books: [{ product: { id: 1 }, isSelection: true }] };

type Facts = Partial<CartFacts> & { actions?: CycleActions; subType?: "CC Fail" };

/**
 * `facts` is spread last, so a row can replace a default such as `box` or `isPickingPeriodOpen`. A
 * row without `actions` leaves `cycleActions` undefined, which the rules read as no permission to
 * ship.
 */
const rules = ({ actions, subType, ...facts }: Facts) =>
  cartRules({
    account: { id: 1, cycleActions: actions, policy: { type: "Member", subType } } as Account,
    box,
    currentCycle: june,
    nextCycle: july,
    isPickingPeriodOpen: true,
    isExp159: false,
    ...facts,
  });

const canShip = { canShip: true };
const shipped = { hasCycleResponse: true };
const late = { canJoinWithShipment: true };

test.each<[string, Facts, string, boolean, boolean]>([
  ["a box that can ship", { actions: canShip }, "June", true, true],
  ["a box that cannot ship yet", {}, "July", true, false],
  ["an add-on after the month's shipment", { actions: shipped }, "July", true, false],
  ["an empty box after the month's shipment", { actions: shipped, box: {} }, "June", false, false],
  ["a refused add before any box was read", { actions: canShip, box: { error: "x" } }, "June", true, true],
  ["a closed month", { actions: canShip, isPickingPeriodOpen: false }, "July", true, false],
  ["a late joiner", { actions: late, isPickingPeriodOpen: false }, "June", true, true],
  ["a failed card", { subType: "CC Fail", isExp159: true }, "June", true, true],
  ["a failed card outside the experiment", { subType: "CC Fail" }, "July", true, false],
  [
    "a failed card in a closed month",
    { subType: "CC Fail", isExp159: true, isPickingPeriodOpen: false },
    "July",
    true,
    false,
  ],
])("%s", (_name, facts, month, hasBox, hasButton) => {
  const { displayedCycle, displayedBox, ...result } = rules(facts);
  // The label tells the two cycles apart, and `Boolean` reduces the box to present or withheld.
  expect([displayedCycle?.label, Boolean(displayedBox), result.hasButton]).toEqual([
    month,
    hasBox,
    hasButton,
  ]);
});
