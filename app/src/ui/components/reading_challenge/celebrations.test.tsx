/*
 * Renders the 2024 and 2025 celebration modals and checks their texts, buttons, logged events and
 * navigation. The modals take their state from the context value that inChallenge builds, so a
 * test moves a modal on by rendering it again with other state. The account, the store and the
 * record of visited pages, went(), come from renderInApp. The mocks in flow and logEvent are
 * shared by all the tests, so checks for an exact number of calls need them to be empty when a
 * test starts.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import type { AccountContextValue } from "@/providers/AccountProvider";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { ReadingChallengeStats } from "@/types";
import { BadgeCompletedModal } from "./rc2024/BadgeCompletedModal";
import { CongratsModalTier } from "./rc2024/CongratsModalTier";
import { BadgeCompletedModal2025 } from "./rc2025/BadgeCompletedModal2025";
import { CongratsModalTier2025 } from "./rc2025/CongratsModalTier2025";

// The badges are animated.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const flow = { clearJustAchievedBadges: jest.fn(), closeTierCompletedModal: jest.fn() };
/**
 * Both years have one reward in tier 1. The empty tier 2 of 2025 serves the claim that leads to no
 * page.
 */
const rcRewards = { 2024: { 1: [{ pdpId: 2228 }] }, 2025: { 1: [{ pdpId: 2230 }], 2: [] } };

/**
 * The given state is spread last, so it can replace the empty justAchievedBadges and the other
 * defaults. The cast is needed because just some fields of the context are filled in.
 */
const inChallenge = (Modal: ComponentType, state: Partial<ReadingChallenge2024ContextValue>) => (
  <ReadingChallenge2024Context.Provider
    value={{ ...flow, rcRewards, justAchievedBadges: [], ...state } as ReadingChallenge2024ContextValue}
  >
    <Modal />
  </ReadingChallenge2024Context.Provider>
);

describe("the card of completed badges", () => {
  // The equal current and goal give the "3/3" that the first test looks for, and the completed
  // text carries the name so that it can be matched exactly.
  const earned = (challengeName: string): ReadingChallengeStats => ({
    current: 3,
    goal: 3,
    completed: true,
    designMetaData: { challengeName, progressText: { completed: `${challengeName}: done.` } },
  });
  // Called without names, it gives an empty list and a hidden modal, which is how the tests close
  // the card.
  const shown = (...names: string[]) => ({
    justAchievedBadges: names.map(earned),
    isBadgeCompletedModalVisible: names.length > 0,
  });

  // The 2025 card is expected to show the badge's own completed text, such as "Horse’s Mouth:
  // done.", while the 2024 row expects a sentence that earned() does not supply.
  test.each([
    [
      "2024",
      BadgeCompletedModal,
      "Noble Narrator",
      "You earned\n Noble Narrator!",
      /^The authors are sending/,
    ],
    ["2025", BadgeCompletedModal2025, "Horse’s Mouth", "You earned\n Horse’s Mouth", "Horse’s Mouth: done."],
  ])("%s", (_, Modal, name, heading, congratulation) => {
    renderInApp(inChallenge(Modal, shown(name)));
    for (const text of [heading, "3/3", "Audiobooks performed by author", congratulation]) {
      // getByText throws unless exactly one element matches, so the call is an assertion by
      // itself.
      screen.getByText(text);
    }
    fireEvent.press(screen.getByRole("button", { name: "Close" }));
    expect(flow.clearJustAchievedBadges).toHaveBeenCalledTimes(1);
  });

  test("each opening is logged once with its first badge, and a press on a badge opens no page", () => {
    const event = "Viewed_RC_BadgeCompletedModal2025";
    const { rerender, went } = renderInApp(
      inChallenge(BadgeCompletedModal2025, shown("Book Boss", "All Ears")),
    );
    // The arrays are new but their content is the same, so this render must not count as another
    // opening.
    rerender(inChallenge(BadgeCompletedModal2025, shown("Book Boss", "All Ears")));
    // Closing the card in between is what makes the next render a second opening.
    rerender(inChallenge(BadgeCompletedModal2025, shown()));
    rerender(inChallenge(BadgeCompletedModal2025, shown("Hot Taker")));
    // The whole list of calls is compared: the second badge, "All Ears", must not be logged, nor
    // may the repeated render add an entry. This has to come before the press, which logs an event
    // of its own.
    expect(jest.mocked(logEvent).mock.calls).toEqual([
      [event, { badge: "Book Boss" }],
      [event, { badge: "Hot Taker" }],
    ]);
    fireEvent.press(screen.getByLabelText(/^Hot Taker/));
    expect(logEvent).toHaveBeenLastCalledWith("Clicked_RC_Badge_2025", { badge: "Hot Taker" });
    expect(went()).toEqual([]);
  });
});

describe("the congratulation on a tier", () => {
  const pages = { 2024: CongratsModalTier, 2025: CongratsModalTier2025 };
  // "User" sets none of the three membership flags.
  const draw = (
    year: 2024 | 2025,
    type: "Member" | "Courtesy" | "Rejoin" | "User",
    { tier = 1, isRedeemable = true } = {},
  ) => {
    // The inner year hides the parameter, so four features are switched on whatever year is drawn:
    // tiers 1 and 2 for both 2024 and 2025.
    const appFeatures = [1, 2].flatMap((number) =>
      [2024, 2025].map((year) => switchedOn(`Tier ${number} RC Redemption ${year}`)),
    );
    return renderInApp(inChallenge(pages[year], { showCongratsModalTier: tier }), {
      operations: {
        isMember: type === "Member",
        isCourtesy: type === "Courtesy",
        isRejoin: type === "Rejoin",
      } as Partial<AccountContextValue>,
      account: { countryCode: "US" },
      state: isRedeemable ? ({ ui: { appFeatures } } as object) : {},
    });
  };
  // The result follows the order of this list and not the order on the screen, so expected lists
  // must be written in the same order.
  const buttons = () =>
    ["Claim your prize", "No thanks", "Rejoin now"].filter((text) => screen.queryByText(text));
  const prize = ["Claim your prize", "No thanks"];

  // Without redemption the 2024 modal still offers both buttons, but the 2025 one offers none.
  test.each([
    [2024, "Member", {}, /^Claim thy glorious reward/, prize],
    [2024, "Courtesy", { tier: 2 }, /^Enjoy a free prize/, prize],
    [2024, "Member", { isRedeemable: false }, /^You hath proven victorious/, prize],
    [2024, "User", { tier: 2 }, /^Thou hath emerged victorious/, prize],
    [2024, "Rejoin", { tier: 2 }, /^While we commend thy completed quest/, ["Rejoin now"]],
    [2025, "Member", {}, /^It pairs perfectly/, prize],
    [2025, "User", { tier: 2 }, /^More than 30 books/, prize],
    [2025, "Member", { isRedeemable: false }, /^You conquered/, []],
  ] as const)("%d, %s %p", (year, type, options, text, actions) => {
    draw(year, type, options);
    screen.getByText(text);
    expect(buttons()).toEqual(actions);
  });

  test("members who have left the club get none for 2025", () => {
    draw(2025, "Rejoin");
    expect(screen.queryByText(/claim your prize/i)).toBeNull();
  });

  // The reward's pdpId becomes the itemId, so tier 1 of 2025 opens 2230. With no reward in tier 2
  // nothing is opened, yet the modal must still close and the press must still be logged.
  test.each([
    [2024, 1, [["swagRewardPdp", { itemId: 2228, promoCode: "RC2024A" }]]],
    [2025, 1, [["swagRewardPdp", { itemId: 2230, promoCode: "RC2025A" }]]],
    [2025, 2, []],
  ] as const)("%d: the prize of tier %d is claimed", (year, tier, destinations) => {
    const { went } = draw(year, "Member", { tier });
    fireEvent.press(screen.getByRole("button", { name: "Claim your prize" }));
    expect(flow.closeTierCompletedModal).toHaveBeenCalledWith(tier);
    expect(logEvent).toHaveBeenCalledWith("Clicked_RC_Claim_Your_Prize", { tier, year });
    expect(went()).toEqual(destinations);
  });
});
