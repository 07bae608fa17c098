/*
 * Renders the password step with a faked server and recorded account operations, and checks the
 * order of those operations, the bodies sent and the screens visited. `logIn` fills in the form,
 * presses the button and returns what it recorded. The account, the typed address and the server's
 * answer given to it decide which path the step takes.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { fakeClub, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account } from "@/types";
import { EnterPassword } from "./EnterPassword";

/**
 * Has no `hasPassword`, so the step stores a password for this account unless a test adds the flag
 * or types another address.
 */
const prospect: Account = { id: 7, email: "ada@example.com", policy: { type: "Lead" } };

/**
 * `email` stands for the address typed one step earlier. Left out, the step falls back to the
 * address of the account.
 */
const logIn = async (
  account: Account,
  password: string,
  answer: unknown,
  email?: string,
  takeOver = async () => {},
) => {
  const calls: string[] = [];
  const club = fakeClub({ "POST account/token_auth": answer });
  // Reports success at once, so code that waits for the callback goes on. The failure callback is
  // not called.
  const noted = (name: string) => async (_body: unknown, onSuccess?: () => void) => {
    calls.push(name);
    onSuccess?.();
  };
  const { went } = renderInApp(<EnterPassword />, {
    account,
    state: { tempData: { email } },
    operations: {
      // Notes the call before `takeOver` runs, so it is recorded even if that promise doesn't
      // settle.
      setLogin: () => {
        calls.push("setLogin");
        return takeOver();
      },
      updateAccount: noted("updateAccount"),
      createUserAccount: noted("createUserAccount"),
    },
  });
  fireEvent.changeText(screen.getByLabelText("Enter Password"), password);
  await act(async () => fireEvent.press(screen.getByLabelText("Continue CTA")));
  return { calls, went, sent: club.log.map(({ body }) => body) };
};

it("checks the password of a prospect who has one before anything changes", async () => {
  const known = { ...prospect, hasPassword: true };
  // The refusal is thrown before `setLogin` is reached, which is why the list stays empty.
  const { calls } = await logIn(known, "wrong-one", new Refusal(401, "Wrong"));
  expect(calls).toEqual([]);
  expect(screen.getByText(/^The password you entered is not correct/)).toBeTruthy();
});

it("makes a user account of a prospect who enters their password", async () => {
  const known = { ...prospect, hasPassword: true };
  const { calls } = await logIn(known, "right-one", { account: known });
  expect(calls).toEqual(["setLogin", "createUserAccount"]);
});

it("stores the password of a prospect who came back without one", async () => {
  // The capital A differs from the stored address on purpose: the comparison ignores case, so this
  // still counts as the prospect's own account.
  const { calls } = await logIn(prospect, "new-one", { account: prospect }, "Ada@example.com");
  expect(calls).toEqual(["updateAccount", "createUserAccount", "setLogin"]);
});

it("accepts an old password that breaks today's rules", async () => {
  // One "~" and 15 times "a1!" make 46 characters. The body below must hold them unchanged.
  const odd = `~${"a1!".repeat(15)}`;
  const member: Account = { id: 8, email: "b@example.com", policy: { type: "Courtesy" } };
  const { sent } = await logIn(prospect, odd, { account: member }, "b@example.com");
  expect(sent).toEqual([
    { email: "b@example.com", password: odd, fbId: null, fbToken: null, rememberMe: "true" },
  ]);
});

it("retries a new user's first log-in, so that the app knows them at its next start", async () => {
  let attempts = 0;
  const lostOnce = () => (++attempts === 1 ? new Refusal(500, "Down") : { account: prospect });
  const { calls, sent } = await logIn(prospect, "new-one", lostOnce, "Ada@example.com");
  // `setLogin` appears once, because the first attempt fails before it gets there.
  expect(calls).toEqual(["updateAccount", "createUserAccount", "setLogin"]);
  expect(sent).toHaveLength(2);
});

it("offers a reset for the address that is logging in, not for a mistyped earlier one", async () => {
  await logIn(
    { ...prospect, email: "ada@exmaple.com" },
    "wrong-one",
    new Refusal(401, "Wrong"),
    prospect.email,
  );
  fireEvent.press(screen.getByText("Forgot? We can help!"));
  expect(screen.getByLabelText("Enter Email").props.value).toBe(prospect.email);
});

it("goes on without the saved card when that is slow to come", async () => {
  jest.useFakeTimers();
  const member: Account = { id: 8, email: "b@example.com", policy: { type: "Member" } };
  // This promise doesn't settle, so just the time limit of the log-in can move the step on.
  const slowly = () => new Promise<void>(() => {});
  const { went } = await logIn(member, "right-one", { account: member }, member.email, slowly);
  expect(went()).toEqual([]);
  await act(async () => jest.advanceTimersByTime(3000));
  expect(went()).toEqual([["darire"]]);
});
