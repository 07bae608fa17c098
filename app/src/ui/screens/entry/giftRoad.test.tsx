/*
 * Walks through the gift road with the real store, account provider and navigation, while the
 * server is faked. One test takes a newcomer from the address to the gift code, the other a member
 * who logs in. Both end by checking that the entry steps can't be reached by going back.
 */
import { NavigationContainer } from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { navigationRef } from "@/navigation/navigationRef";
import { GiftRedeemStack } from "@/navigation/stacks/GiftRedeemStack";
import { AccountProvider } from "@/providers/AccountProvider";
import { createAppStore } from "@/store";
import { fakeClub, Refusal } from "@/testing/fakeClub";

// Jest moves this call above the imports, so the modules loaded there already get the silent
// logger.
jest.mock("@/services/logger", () => ({
  logger: { info: jest.fn(), warn: jest.fn(), error: jest.fn() },
}));

const email = "ada@example.com";
/**
 * The three accounts build on each other: `user` is the lead with a password and another policy,
 * still without a last name. The member below adds the name.
 */
const lead = { id: 7, email, hasPassword: false, lastName: "", policy: { type: "Lead" } };
const user = { ...lead, hasPassword: true, policy: { type: "User" } };

/**
 * The entry point in the store is what puts the shared entry steps on the gift road.
 */
const start = () =>
  render(
    <Provider store={createAppStore({ entryPoint: "giftRedeem" })}>
      <AccountProvider>
        <NavigationContainer ref={navigationRef}>
          <GiftRedeemStack />
        </NavigationContainer>
      </AccountProvider>
    </Provider>,
  );
/**
 * The stack keeps earlier screens mounted, so a label can occur several times. The last match
 * belongs to the screen on top.
 */
const fill = (label: string, text: string) => {
  const fields = screen.getAllByLabelText(label);
  fireEvent.changeText(fields[fields.length - 1]!, text);
};
const press = async (label: string) => {
  const buttons = screen.getAllByLabelText(label);
  // The async `act` lets the faked answers and the navigation they cause finish before the test
  // reads the route.
  await act(async () => fireEvent.press(buttons[buttons.length - 1]!));
};
const route = () => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return [name, (params as { transition?: string } | undefined)?.transition];
};

it("takes a newcomer with a gift through the steps to the gift code", async () => {
  // "PUT account" sends the given fields back on top of `user`, but blanks the password, so that
  // it doesn't end up in the account.
  fakeClub({
    "POST account": lead,
    "PUT account": (body: object) => ({ ...user, ...body, password: undefined }),
    "PUT account/createUserAccount": user,
    "POST account/token_auth": { token: "t", account: user },
  });
  start();
  fill("Enter Email", email);
  await press("Continue CTA");
  expect(route()).toEqual(["giftEnterPassword", "fadeIn"]);

  fill("Enter Password", "abcdef1!");
  fill("Confirm Password", "abcdef1!");
  await press("Continue CTA");
  expect(route()).toEqual(["giftEnterAccountInfo", "fadeIn"]);
  expect(screen.getByText("Your name, please.")).toBeTruthy();

  fill("Enter First Name", "Ada");
  fill("Enter Last Name", "Reader");
  await press("Create account");
  expect(route()).toEqual(["giftEnterCode", "fadeIn"]);
  expect(navigationRef.canGoBack()).toBe(false);
});

it("takes a member with a gift from the log-in to the gift code", async () => {
  const member = { ...user, lastName: "Reader", policy: { type: "Member" } };
  // The message has to equal the one `EntryStart` compares with, or the test would stop at an
  // error on the address form.
  fakeClub({
    "POST account": new Refusal(409, "Looks like you already have an account."),
    "POST account/token_auth": { token: "t", account: member },
  });
  start();
  fill("Enter Email", email);
  await press("Continue CTA");
  expect(screen.getByText("Well hello again.")).toBeTruthy();
  fill("Enter Password", "abcdef1!");
  await press("Continue CTA");
  expect(route()).toEqual(["giftEnterCode", undefined]);
  // The log-in forgets the entry steps after it has navigated, which leaves nothing to go back to.
  expect(navigationRef.canGoBack()).toBe(false);
});
