/*
 * Tests the challenge page from the outside: when it loads its data, what it shows to a visitor or
 * in an old app, and where its prize and book links lead. Page wraps it in an account and a
 * challenge context, with mocked loaders whose calls asked counts. Those loaders return nothing,
 * so the data on the screen is what a test put into the context. draw renders this, waits for
 * pending promises and hands back the app, whose went lists the navigations.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { occasionOf } from "@/providers/readingChallenge/challengeState";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { Account } from "@/types";
import { ReadingChallenge } from "./ReadingChallenge";

jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: "RemoteSvg" }));
jest.mock("@/ui/components/promo/PromoBanner", () => ({ PromoBanner: () => null }));

const loads = { getReadingChallenge: jest.fn(), getRCRewards: jest.fn() };
/**
 * The pair is the number of challenge loads, then of reward loads: [2, 2] means that both were
 * requested twice.
 */
const asked = () => [loads.getReadingChallenge.mock.calls.length, loads.getRCRewards.mock.calls.length];

const tier = { badges: {} };
const message = (name: string) => ({ message: `Reading Challenge ${name}`, messageList: [{ active: true }] });
/**
 * Whether this feature is on decides between the 2024 and the 2025 form of the page.
 */
const feature = switchedOn("Reading Challenge 2025");

interface Around {
  account?: Partial<Account>;
  challenge?: Partial<ReadingChallenge2024ContextValue>;
  isOn2025?: boolean;
}

/** The account arrives with a press on "sign in". */
const Page = ({ account, challenge }: Around) => {
  // The account prop is just the starting value. A press on "sign in" replaces it with member 8
  // while the page stays mounted, which is the change the load logic must notice.
  const [signedIn, setSignedIn] = useState(account);
  return (
    <AccountContext.Provider value={{ account: signedIn, canJoin: false } as AccountContextValue}>
      <Text onPress={() => setSignedIn({ id: 8 })}>sign in</Text>
      <ReadingChallenge2024Context.Provider
        value={
          {
            ...loads,
            readingChallenge: {},
            bookshelf: [],
            justAchievedBadges: [],
            shouldShowUpdateYourAppScreen2025: async () => false,
            ...challenge,
          } as unknown as ReadingChallenge2024ContextValue
        }
      >
        <ReadingChallenge />
      </ReadingChallenge2024Context.Provider>
    </AccountContext.Provider>
  );
};

const draw = async ({ isOn2025 = false, ...around }: Around) => {
  const app = renderInApp(<Page {...around} />, {
    route: "challenge",
    state: isOn2025 ? ({ ui: { appFeatures: [feature] } } as object) : {},
  });
  // The version check settles after the first render and then sets state. Waiting for it here
  // keeps that update inside act and before the assertions.
  await act(async () => {});
  return app;
};

// The first [1, 1] comes from opening the page without data. The sign-in changes the member, so
// both are requested again and the counts reach [2, 2].
test("a visitor logs in on the page, and their challenge is loaded then", async () => {
  await draw({});
  screen.getByText("Hey, you.");
  expect(asked()).toEqual([1, 1]);
  fireEvent.press(screen.getByText("sign in"));
  screen.getByText("The challenge");
  expect(asked()).toEqual([2, 2]);
});

// The context holds the occasion of box 5. An account with box 5 matches it and causes 0 loads;
// box 6 makes a different occasion and causes 1. The member stays 7 in both rows, so the box alone
// makes the difference.
test.each([
  ["what has been loaded is not asked for again", 5, 0],
  ["with another shipped box there may be more to rate", 6, 1],
])("%s", async (_, id, reads) => {
  const boxOf = (shipped: number) => ({
    id: 7,
    cycleActions: { shipmentTransactionDetails: { id: shipped } },
  });
  const occasion = occasionOf(boxOf(5), new Date().toDateString());
  // An empty rcRewards object still counts as loaded, which is why the second number stays 0 in
  // both rows.
  const challenge = { readingChallenge: { 2024: { 1: tier } }, rcRewards: {}, occasion };
  await draw({ account: boxOf(id), challenge });
  expect(asked()).toEqual([reads, 0]);
});

// The 2025 feature is off here, and the notice still replaces the page: the version check comes
// before the choice of the challenge.
test("an app that is too old is sent to its store, whichever challenge is on", async () => {
  await draw({ account: { id: 7 }, challenge: { shouldShowUpdateYourAppScreen2025: async () => true } });
  screen.getByText("Freshen up your app.");
  screen.getByRole("button", { name: "Go to app store" });
  expect(screen.queryByText("The challenge")).toBeNull();
});

const rcRewards = { 2024: { 1: [{ pdpId: 2228 }] }, 2025: { 1: [{ pdpId: 2230 }], 2: [{ pdpId: 2231 }] } };

// More messages wait than may be shown. In the 2024 row, tier 2 has no reward listed and 2025 is
// another year, which leaves tier 1 with item 2228. In the 2025 row the 2024 message is passed
// over, and tier 2 leads to item 2231 with the code ending in B.
test.each([
  ["2024", false, ["2024 Tier 1", "2024 Tier 2", "2025 Tier 1"], 1, { itemId: 2228, promoCode: "RC2024A" }],
  ["2025", true, ["2024 Tier 1", "2025 Tier 2"], 2, { itemId: 2231, promoCode: "RC2025B" }],
])("the prize of %s that waits can be claimed", async (year, isOn2025, waiting, number, params) => {
  const { went } = await draw({
    account: { id: 7, messages: waiting.map(message) },
    challenge: { readingChallenge: { [year]: { 1: tier } }, rcRewards },
    isOn2025,
  });
  const claims = screen.getAllByRole("link", { name: "Claim prize" });
  // Exactly one link proves that the messages of the other year and tier add no second banner.
  expect(claims).toHaveLength(1);
  fireEvent.press(claims[0]!);
  expect(logEvent).toHaveBeenCalledWith(`Clicked_RC_ClaimRCPrizeBanner2024_tier_${number}`, undefined);
  expect(went()).toEqual([["swagRewardPdp", params]]);
});

// Of three books one counts as rated: "didn't read" is not a rating here, and the third book has
// none.
test("the counts of the rated books lead to them", async () => {
  const setFilter = jest.fn();
  const { went } = await draw({
    account: { id: 7 },
    challenge: {
      bookshelf: [{ pdpId: 1, rating: "liked" }, { pdpId: 2, rating: "didn't read" }, { pdpId: 3 }],
      setFilter,
      setParams: jest.fn(),
    },
  });
  screen.getByText("Your rated books (1)");
  fireEvent.press(screen.getByRole("button", { name: "Like 1" }));
  fireEvent.press(screen.getByText("View all"));
  // The filter travels through the context and not through the route: both presses go to
  // ratedBooks without parameters and differ only in the value set before.
  expect(setFilter.mock.calls).toEqual([["liked"], ["all"]]);
  expect(went()).toEqual([["ratedBooks"], ["ratedBooks"]]);
  expect(logEvent).toHaveBeenCalledWith("Clicked_RC_RatedBooksSection_View_All", { ratedBooksCount: 1 });
});
