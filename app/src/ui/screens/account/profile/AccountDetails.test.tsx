/*
 * Renders the account page with a sample member and checks three things: which blocks each kind of
 * member sees, where the links lead, and how the edit windows behave when a save is late or
 * refused. `open` can replace `updateAccount`, which lets a test decide when and how a save ends.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { AccountContextValue } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import type { Account } from "@/types";
import { AccountDetails } from "./AccountDetails";

// Renders nothing, which keeps remote images out of these tests.
jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));
jest.mock("@/ui/components/promo/PromoBanner", () => ({ PromoBanner: () => null }));

type Save = AccountContextValue["updateAccount"];

/**
 * The start is midnight UTC on the first of the month, so a local format would read February in
 * American time zones. "MEMBER SINCE March 2024" holds only in UTC.
 */
const member: Partial<Account> = {
  firstName: "Ada",
  lastName: "Reader",
  email: "ada@example.com",
  policy: { type: "Member", subType: "Credit" },
  enrollCycle: { id: 1, startDate: "2024-03-01T00:00:00.000Z" },
  address: { street1: "1 Main Street", street2: "", city: "Troy", state: "NY", zip: "12180" },
};

const open = (account: Partial<Account>, updateAccount?: Save) =>
  renderInApp(<AccountDetails />, { account, operations: { updateAccount } });

/**
 * Children may be one text or a list of them; `flatMap` makes a flat list of both.
 */
const headings = () => screen.getAllByRole("header").flatMap(({ props }) => props.children);

// Each list names just the blocks that follow Name, Email and Password, which are the same for
// everyone. The magazine splits the account management into two headings, and a failed card
// removes it.
test.each<[string, Partial<Account>, string[]]>([
  ["a prospect", { policy: { type: "User" } }, []],
  ["a member without a card", member, ["Shipping address", "Plan", "account management"]],
  [
    "a subscriber of the magazine with a card",
    { ...member, litMagPolicy: { type: "Member" }, paymentMethod: { cardType: "Visa", last4: "4242" } },
    [
      "Shipping address",
      "Payment method",
      "Plan",
      "account management - RDVN",
      "account management - QUILLET",
    ],
  ],
  [
    "a gift member with a plan to pay for",
    {
      ...member,
      policy: { type: "Member", subType: "Gift" },
      renewalPlan: { id: 1, mustRenew: true } as never,
    },
    ["Shipping address", "Add a card to renew your membership.", "Membership", "account management"],
  ],
  [
    "a member whose card failed",
    { ...member, policy: { type: "Rejoin", subType: "CC Fail" } },
    ["Shipping address", "Payment method", "Plan"],
  ],
])("%s sees their own blocks", (_, account, blocks) => {
  open(account);
  expect(headings()).toEqual(["Name", "Email", "Password", ...blocks]);
});

test("the account page links to the plan, and to the renewal of a membership whose card has failed", () => {
  const { went } = open({ ...member, policy: { type: "Rejoin", subType: "CC Fail" } });
  expect(screen.getByText("1 Main Street")).toBeTruthy();
  expect(screen.queryByText(/MEMBER SINCE/)).toBeNull();
  fireEvent.press(screen.getByText("Update now"));
  fireEvent.press(screen.getByText("View detail"));
  // The targets are compared in the order of the presses, with their parameters.
  expect(went()).toEqual([
    ["ccFailRejoin", { showHeader: true }],
    ["audiobooksMembershipDetails", { previousRouteState: "accountDetails" }],
  ]);
});

test("a name that is saved late closes its own window only", async () => {
  // Holds the success callback of the save, so the test can call it long after the press.
  let succeed = () => {};
  open(member, async (_, onSuccess) => {
    succeed = () => onSuccess?.();
  });
  expect(screen.getByText("MEMBER SINCE March 2024")).toBeTruthy();
  fireEvent.press(screen.getByLabelText("editButtonName"));
  await act(async () => fireEvent.press(screen.getByLabelText("Save")));
  // The name window is closed by hand and the email window opened before the save succeeds. The
  // late success must then leave the email window open.
  fireEvent.press(screen.getByLabelText("Close"));
  fireEvent.press(screen.getByLabelText("editButtonEmail"));
  await act(async () => succeed());
  expect(screen.getByText("Edit email")).toBeTruthy();
});

test.each([
  ["editButtonEmail", "Enter Email", "Save"],
  ["ChangeAvatarhappy", undefined, "Save"],
  ["editButtonPassword", "Enter Password", "Save CTA"],
])("after a refusal %s shows the club's words and takes a second try", async (edit, field, button) => {
  // Jest records a call before it runs the function, so the length is 1 during the first try: that
  // one is refused and the second succeeds.
  const save = jest.fn<ReturnType<Save>, Parameters<Save>>(async (_body, onSuccess, onFailure) => {
    if (save.mock.calls.length === 1) onFailure?.("Not that one.");
    else onSuccess?.();
  });
  open(member, save);
  fireEvent.press(screen.getByLabelText(edit));
  // The avatar has no text field; its choice is the press that was made above.
  if (field)
    fireEvent.changeText(
      screen.getByLabelText(field),
      field === "Enter Email" ? "b@example.com" : "abcdef1!",
    );
  // Only the password window asks for the value twice.
  if (button === "Save CTA") fireEvent.changeText(screen.getByLabelText("Confirm Password"), "abcdef1!");
  await act(async () => fireEvent.press(screen.getByLabelText(button)));
  expect(screen.getByText("Not that one.")).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByLabelText(button)));
  // The button is gone because the success has closed the window.
  expect(screen.queryByLabelText(button)).toBeNull();
  expect(save).toHaveBeenCalledTimes(2);
  // Email and password log one event over the two tries, the avatar none.
  expect(logEvent).toHaveBeenCalledTimes(field ? 1 : 0);
});
