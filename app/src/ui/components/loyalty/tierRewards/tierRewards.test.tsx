/*
 * Tests the tier welcome at three levels: the list of slides from stepsFor, the whole modal, and
 * ToteActions alone. Outside effects such as the rating request, the closing of the modal and the
 * tote requests write a word into the shared list done, so a test can check their order as well as
 * their number. Time is faked, so the modal's animation moves only when a test advances the clock.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Modal, Text } from "react-native";
import { storeReview } from "@/platform/storeReview";
import type { AccountContextValue } from "@/providers/AccountProvider";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, LoyaltyTier } from "@/types";
import { LoyaltyTierConfModal } from "./LoyaltyTierConfModal";
import { ToteActions } from "./ToteActions";
import { stepsFor } from "./tierSteps";

jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));
jest.mock("@/ui/elements/shared/confetti/ConfettiBlock", () => ({ ConfettiBlock: () => null }));
jest.mock("@/services/logger", () => ({ logger: { warn: jest.fn(), info: jest.fn() } }));
jest.mock("@/platform/storeReview", () => ({ storeReview: { request: jest.fn(async () => {}) } }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The smallest account the slides need: a tier and a number of boxes.
 */
const stats = (loyaltyTier: LoyaltyTier) => ({ loyaltyStats: { loyaltyTier, boxes: 12 } });
/**
 * Gives the headings of the slides in order, which lets the tests count them and look for one by
 * its text.
 */
const first = (tier: LoyaltyTier, canadaMode = false, birthday?: Account["birthday"]) =>
  stepsFor({ ...stats(tier), birthday }, canadaMode).map(({ hed }) => hed);

test("the slides leave out what doesn't concern the member", () => {
  expect(first("Friend")).toHaveLength(6);
  expect(first("Friend", true)).toHaveLength(5);
  expect(first("Friend", true)).not.toContain("Lower priced add-ons.");
  // Canada costs a BFF no slide, and a null month counts as unknown, so all five steps stay.
  expect(first("BFF", true, { month: null })).toHaveLength(5);
  // Month 0 is a number and so counts as known, although it is falsy. The birthday slide goes and
  // four of five are left.
  expect(first("BFF", false, { month: 0 })).toHaveLength(4);
  expect(first("BFF", false, { month: 0 })).not.toContain("A birthday treat.");
});

/**
 * Emptied in place before each test, because the helpers below keep pushing into this same array.
 */
const done: string[] = [];
const refetchOrderHistory = async () => void done.push("order history");
beforeEach(() => {
  done.length = 0;
  jest.mocked(storeReview.request).mockImplementation(async () => void done.push("rating"));
});

/**
 * Holds the modal's open state as a parent would. Each change is noted in done before it takes
 * effect, which puts "closed" in order with the other entries.
 */
const Opener = () => {
  const [isOpen, setIsOpen] = useState(true);
  const set = (next: boolean) => {
    done.push(next ? "open" : "closed");
    setIsOpen(next);
  };
  return (
    <>
      <Text onPress={() => set(true)}>Open again</Text>
      <LoyaltyTierConfModal showLTConf={isOpen} setShowLTConf={set} />
    </>
  );
};
const open = (loyaltyTier: LoyaltyTier) =>
  renderInApp(<Opener />, { account: stats(loyaltyTier), operations: { refetchOrderHistory } });
/**
 * Fires the modal's show event by hand, since no native modal exists in the test to send it.
 */
const isShown = () => fireEvent(screen.UNSAFE_getByType(Modal), "show");
/**
 * Advancing inside act lets React apply the state changes that the timers cause before the next
 * check.
 */
const after = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * Gives null for a missing button instead of throwing, so a test can also check that it isn't
 * there yet.
 */
const button = (name: string) => screen.queryByRole("button", { name });
const press = (name: string) => {
  fireEvent.press(screen.getByRole("button", { name }));
  after(400);
};

test("a Friend walks through the benefits, leaves, and can begin again", () => {
  const { went } = open("Friend");
  isShown();
  // The button is still missing at 7900 ms and there at 8100, which brackets the end of the
  // animation.
  after(7900);
  expect(button("See your benefits")).toBeNull();
  after(200);
  press("See your benefits");
  // This is slide 2 of 6, but only the four steps with paginate are counted, so it reads "1 of 4".
  expect(screen.getByText("1 of 4")).toBeTruthy();
  // Four presses, for slides 2 to 5, lead to slide 6, whose button leaves the modal.
  for (let slide = 2; slide < 6; slide++) press("Next");
  press("See your benefits");
  expect(went()).toEqual([["relationshipStatus"]]);
  expect(done).toEqual(["rating", "closed", "order history"]);

  // Opening again has to play the animation from the start, so the button must be missing once
  // more at 7900 ms.
  fireEvent.press(screen.getByText("Open again"));
  isShown();
  after(7900);
  expect(button("See your benefits")).toBeNull();
  after(200);
  fireEvent.press(screen.getByText("Close"));
  expect(done.at(-1)).toBe("order history");
});

test("members of other tiers are shown nothing", () => {
  open("Soulmate");
  expect(screen.queryByText(/rewards$/)).toBeNull();
});

type Tote = Pick<AccountContextValue, "optIntoLoyaltyTote" | "optOutOfLoyaltyTote">;

/**
 * The answer decides how a request ends. Resolved, it calls onSuccess as the last step; rejected,
 * it skips that call; never settled, it leaves the request in flight. The slide is 2, so going on
 * shows up as a call with 3.
 */
const drawTote = (hasShipped: boolean, answer: () => Promise<void>) => {
  const switchModalContent = jest.fn();
  const send = (name: string) => async (onSuccess?: () => void) => {
    done.push(name);
    await answer();
    onSuccess?.();
  };
  const operations: Tote = { optIntoLoyaltyTote: send("in"), optOutOfLoyaltyTote: send("out") };
  renderInApp(<ToteActions slide={2} switchModalContent={switchModalContent} />, {
    account: { cycleActions: { cycleResponseIsShipment: hasShipped } },
    operations,
  });
  return switchModalContent;
};
/**
 * The async act also lets promises that are already settled run their follow-ups before the test
 * goes on.
 */
const pressText = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

test("a tote is requested only if a box ships, but can always be declined", async () => {
  const switchModalContent = drawTote(false, async () => {});
  await pressText("Get the tote");
  expect(done).toEqual([]);
  expect(switchModalContent).toHaveBeenCalledWith(3);
  await pressText("No thanks");
  expect(done).toEqual(["out"]);
});

test("while one answer is on its way, no other is sent", async () => {
  // This promise never settles, so the first answer stays on its way for the whole test.
  const switchModalContent = drawTote(true, () => new Promise(() => {}));
  await pressText("No thanks");
  await pressText("Get the tote");
  await pressText("No thanks");
  expect(done).toEqual(["out"]);
  expect(switchModalContent).not.toHaveBeenCalled();
});

test("a member who already has a tote can only continue; after any other failure both buttons stay", async () => {
  // The rejection reads this variable at each press, so changing it later changes the next error.
  let text = "Try later";
  const switchModalContent = drawTote(true, () => Promise.reject(new Error(text)));
  await pressText("Get the tote");
  expect(screen.queryByText(text)).toBeNull();
  text = "User has already redeemed their tote";
  await pressText("Get the tote");
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText("No thanks")).toBeNull();
  await pressText("Continue");
  // The second "in" shows that a failed request frees the button again.
  expect(done).toEqual(["in", "in"]);
  expect(switchModalContent).toHaveBeenCalledWith(3);
});
