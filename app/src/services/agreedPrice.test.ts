/*
 * Checks that a purchase goes on only if the price read from the club equals the one on the page,
 * and only for the member who pressed the button. The member is shared module state, which the
 * tests change through `signedInMember`, and the changes under way are promises that they settle
 * by hand.
 */
import { signedInMember } from "@/services/account/signedInMember";
import { agreeOnPrice } from "@/services/agreedPrice";
import { countChange } from "@/services/changesUnderWay";
import { later } from "@/testing/fakeClub";

jest.mock("@/services/wait", () => ({ outlastDoubleTap: async () => {} }));

jest.mock("@/services/logger");

// The last test ends signed out, so the member is set anew before each one.
beforeEach(() => signedInMember.change(1));

const changed = ["Your order has changed. Please check its price, then confirm it."];

// The last column lists the arguments of each refusal: `[]` is no call, `[changed]` one call with
// the message, and `[[]]` one call without arguments.
test.each<[string, string | undefined, () => Promise<string | undefined>, unknown[][]]>([
  ["is the one on the page", "$18.35", async () => "$18.35", []],
  ["has changed", "$18.35", async () => "$21.59", [changed]],
  ["was not on the page yet", undefined, async () => "$18.35", [changed]],
  ["is nowhere to be had", undefined, async () => undefined, [changed]],
  ["can't be read", "$18.35", () => Promise.reject(new Error("Down")), [[]]],
])("a price that %s", async (_name, shown, read, refusals) => {
  const refuse = jest.fn();
  const price = await agreeOnPrice({ shown, read }, refuse);
  expect(price !== undefined).toBe(refusals.length === 0);
  expect(refuse.mock.calls).toEqual(refusals);
});

test("the price is read after the pending changes, and agreed for this member only", async () => {
  const [first, second] = [later(), later()];
  const read = jest.fn(async () => "$5.40");
  // The second change begins only once the first has ended, so waiting for just the changes known
  // at the press would read the price too early.
  void countChange(first.promise).then(() => countChange(second.promise));
  const agreed = agreeOnPrice({ shown: "$5.40", read }, jest.fn());
  first.resolve({});
  // Lets all promise callbacks that are due run first, so that a premature read would have
  // happened by now.
  await new Promise(setImmediate);
  expect(read).not.toHaveBeenCalled();
  second.resolve({});
  const price = await agreed;
  expect(price?.isSameMember()).toBe(true);
  signedInMember.change(2);
  expect(price?.isSameMember()).toBe(false);

  const refuse = jest.fn();
  // This read never settles, so only the sign-out can end the wait.
  const waiting = agreeOnPrice({ shown: "$5.40", read: () => new Promise(() => {}) }, refuse);
  signedInMember.change(undefined);
  expect(await waiting).toBeUndefined();
  expect(refuse).toHaveBeenCalledTimes(1);
});
