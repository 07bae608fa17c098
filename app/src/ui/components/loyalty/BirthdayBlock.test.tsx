/*
 * Drives the birthday form through its pickers and its button, and checks what it saves, what it
 * refuses and when it greets. The clock and the current cycle are both set to June, which the
 * greetings and the list of years depend on. Saving is a mock that resolves without calling its
 * callbacks, so the tests call success and failure themselves.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { AccountContextValue } from "@/providers/AccountProvider";
import { renderInApp } from "@/testing/renderInApp";
import type { Account } from "@/types";
import { BirthdayBlock } from "./BirthdayBlock";

const currentCycle = { id: 125, label: "June" };
const updateAccount = jest.fn<Promise<void>, Parameters<AccountContextValue["updateAccount"]>>(
  async () => {},
);
const nextAction = jest.fn();
beforeEach(() => {
  // Noon UTC keeps the month at June in every time zone. queueMicrotask stays real, so work queued
  // there runs without advancing the clock.
  jest.useFakeTimers({ now: new Date("2025-06-10T12:00:00Z"), doNotFake: ["queueMicrotask"] });
  // Clears the recorded calls only; the mock keeps its resolving implementation.
  updateAccount.mockClear();
  nextAction.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * The fields in club are spread last, so a case can override the open picking period or add a next
 * cycle.
 */
const draw = (account: Partial<Account>, club: object = {}) =>
  renderInApp(<BirthdayBlock nextAction={nextAction} />, {
    account,
    operations: { updateAccount },
    state: { store: { currentCycle, isPickingPeriodOpen: true, ...club } },
  });

/**
 * Finds the item by its visible label and fires the event with both value and index, as the picker
 * would. An unknown label gives index -1 and an undefined value.
 */
const choose = (field: string, label: string) => {
  const picker = screen.getByLabelText(field);
  const items: { label: string; value: string }[] = picker.props.items;
  const index = items.findIndex((item) => item.label === label);
  fireEvent(picker, "valueChange", items[index]?.value, index);
};
const submit = () => fireEvent.press(screen.getByRole("button", { name: "Submit" }));

it("asks for what is missing, and saves what was chosen", () => {
  draw({ firstName: "Ines" });
  submit();
  expect(screen.getByText("Please enter month.")).toBeTruthy();
  expect(screen.getByText("Please enter a valid year.")).toBeTruthy();
  expect(nextAction).not.toHaveBeenCalled();

  choose("Month", "March");
  choose("Year", "1985");
  expect(screen.queryByText(/^Please enter/)).toBeNull();
  // Going back to the blank item must count as missing again, although a month had been chosen
  // before.
  choose("Month", "");
  submit();
  expect(screen.getByText("Please enter month.")).toBeTruthy();
  expect(updateAccount).not.toHaveBeenCalled();

  choose("Month", "March");
  submit();
  // Months count from 0, so March is saved as 2.
  expect(updateAccount.mock.calls[0]?.[0]).toEqual({
    id: 1,
    firstName: "Ines",
    birthday: { month: 2, year: 1985 },
  });
  expect(nextAction).toHaveBeenCalledTimes(1);
});

it("keeps a stored January, and says what the club refused", () => {
  // January is 0, which is falsy: a plain truth check would take it for a missing month.
  draw({ birthday: { month: 0, year: 1990 } });
  submit();
  const [saved, onSuccess, onFailure] = updateAccount.mock.calls[0] ?? [];
  expect(saved?.birthday).toEqual({ month: 0, year: 1990 });
  onSuccess?.();
  // One call came from pressing Submit, the second from onSuccess.
  expect(nextAction).toHaveBeenCalledTimes(2);
  act(() => onFailure?.("No birthdays today."));
  expect(screen.getByText("No birthdays today.")).toBeTruthy();
});

it("offers nobody under 14 the year of their birth, and saves none that was stored elsewhere", () => {
  draw({ birthday: { month: 4, year: 2015 } });
  const years: { label: string }[] = screen.getByLabelText("Year").props.items;
  // The first two items are the heading and the blank one. The years start at 2025 - 14 = 2011, so
  // a stored 2015 is not among them.
  expect(years.map(({ label }) => label).slice(0, 3)).toEqual(["Year", "", "2011"]);
  submit();
  expect(updateAccount).not.toHaveBeenCalled();
});

const later = (word: string, month: string) =>
  `Happy birthday! Since you’ve already ${word} this month’s box, your free add-on will apply to ${month}.`;

// Each row changes the default BFF with a June birthday. A shipped box moves the add-on to the
// next cycle's label, and closed picking without a shipment reads as skipped. That row has no next
// cycle, hence "next month". Month 6 is July, so it gets no greeting.
test.each<[string, Partial<Account>, object, string | null]>([
  ["before the box", {}, {}, "Happy birthday! You’ll get a free add-on in this month’s box."],
  [
    "after it",
    { cycleActions: { cycleResponseIsShipment: true } },
    { nextCycle: { id: 126, label: "July" } },
    later("shipped", "July"),
  ],
  ["once picking has ended", {}, { isPickingPeriodOpen: false }, later("skipped", "next month")],
  ["in another month", { birthday: { month: 6, year: 1990 } }, {}, null],
  ["for a Friend", { loyaltyStats: { loyaltyTier: "Friend" } }, {}, null],
])("the greeting in the birthday's month, %s", (_, account, club, greeting) => {
  // The row's account is spread last, so its birthday or tier replaces the default. A null
  // greeting means that no text may begin with the birthday wish.
  draw({ loyaltyStats: { loyaltyTier: "BFF" }, birthday: { month: 5, year: 1990 }, ...account }, club);
  if (greeting) expect(screen.getByText(greeting)).toBeTruthy();
  else expect(screen.queryByText(/^Happy birthday!/)).toBeNull();
});
