/*
 * Checks how plan buttons, plan cards and a status card react to their props. The button cases
 * cover which choice counts as selected and which price the badge names; the card cases cover
 * which optional parts appear. Lookups with `getBy` throw when nothing matches, so some of them
 * stand without an `expect`.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "@/testing/renderInApp";
import { ActionFocusedStatusCard } from "@/ui/components/shared/ActionFocusedStatusCard";
import { OfferPlanSelector } from "./OfferPlanSelector";
import { PlanSelectButton } from "./PlanSelectButton";

/**
 * One credit more than cycles, which is what lets the button show `detail`.
 */
const yearly = { id: 12, name: "Annual", cycles: 12, credits: 13, price: 167.99 };
const data = { title: "Yearly", detail: "+ 1 free credit", hiddenText: "Pay once." };

// The first row differs in price but not in id, and must count as the same plan. In the fifth
// neither object has an id, which must not make them equal.
test.each([
  ["the same plan, read once more", yearly, { ...yearly, price: 1 }, true],
  ["another plan", yearly, { ...yearly, id: 1 }, false],
  ["the same key", "email", "email", true],
  ["another key", "email", "mail", false],
  ["two plans without an id", { name: "a" }, { name: "b" }, false],
  ["nothing chosen", yearly, undefined, false],
])("%s", (_, plan, selectedPlan, isActive) => {
  const action = jest.fn();
  renderInApp(<PlanSelectButton<unknown> {...{ plan, selectedPlan, data, action }} />);
  // This also checks the state, since it finds no radio if `checked` is the other way round.
  fireEvent.press(screen.getByRole("radio", { checked: isActive }));
  expect(action).toHaveBeenCalledWith(plan);
  expect(Boolean(screen.queryByText("Pay once."))).toBe(isActive);
  // Depends on the credits of the plan, not on the selection: the strings and the plans without an
  // id have none.
  expect(Boolean(screen.queryByText("+ 1 free credit"))).toBe(plan === yearly);
});

test.each([
  ["US", "First month - $5"],
  ["CA", "First month - $9.99"],
])("the first month's price in %s", (countryCode, text) => {
  renderInApp(<PlanSelectButton plan={yearly} data={data} showG2MOffer />, { account: { countryCode } });
  screen.getByText(text);
});

test("a plan card has a date only when it is given one, and bullets only for several lines", () => {
  const card = renderInApp(<OfferPlanSelector topperDek="Begins" disclaimer={["Once."]} />);
  screen.getByText("Current plan");
  expect(screen.queryByText(/Begins|•/)).toBeNull();
  // The word before the date is no longer passed, so it falls back to "Renews".
  card.rerender(<OfferPlanSelector renewalDate="01/10/2024" disclaimer={["Once.", "Twice."]} />);
  screen.getByText("Renews 01/10/2024");
  expect(screen.getAllByText("•")).toHaveLength(2);
});

// The second button needs both a text and a function; with one of them missing, only the first is
// there.
test.each([
  ["Not now", undefined, 1],
  ["", () => {}, 1],
  ["Not now", () => {}, 2],
])("a status card with the second button %p, %p", (secondaryCTA, secondaryAction, buttons) => {
  const texts = { hed: "Oh no", dek: "Your card failed.", primaryCTA: "Update", primaryAction: () => {} };
  renderInApp(<ActionFocusedStatusCard {...texts} {...{ secondaryCTA, secondaryAction }} />);
  expect(screen.getAllByRole("button")).toHaveLength(buttons);
});
