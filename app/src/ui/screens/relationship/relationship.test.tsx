import { act, fireEvent, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, LoyaltyTier, Policy } from "@/types";
import { constructNumber } from "./overview/constructNumber";
import { LoyaltyOverview } from "./overview/LoyaltyOverview";
import { overviewCopy } from "./overview/overviewCopy";
import { RelationshipStatusLandingComponent } from "./RelationshipStatusLandingComponent";
import { rejoinCopy } from "./rejoinCopy";

jest.mock("@/ui/components/promo/PromoBanner", () => ({
  PromoBanner: () => null,
  useBannerOffset: () => 10,
}));

jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));

const account = (
  type: Policy["type"],
  subType?: Policy["subType"],
  loyaltyTier?: LoyaltyTier,
  boxes = 0,
): Account => ({
  id: 1,
  firstName: "Ines",
  policy: { type, subType },
  loyaltyStats: loyaltyTier && { loyaltyTier, boxes },
  birthday: { month: 0, year: 1990 },
  effectiveDate: "2025-03-01T12:00:00",
});

test.each<[string, Account, string, RegExp]>([
  ["an empty start", account("Rejoin", "Rejoin C", "New Member"), "Read for rewards.", /start earning/],
  ["a start", account("Rejoin", "Gift", "New Member", 2), "Pick up where you left off.", /start earning/],
  ["no tier", account("Rejoin", "Rejoin A"), "Pick up where you left off.", /start earning/],
  ["a Friend", account("Rejoin", "Rejoin F", "Friend", 5), "Pick up where you left off.", /^Our Friends/],
  [
    "a Soulmate",
    account("Rejoin", "Grace Period", "Soulmate", 40),
    "Pick up where you left off.",
    /^Our BFFs/,
  ],
  [
    "a BFF's card",
    account("Rejoin", "CC Fail", "BFF", 14),
    "Update your payment method.",
    /^Our BFFs.*before 04\/30\/2025 to keep your Relationship Status —/,
  ],
  [
    "a newcomer's card",
    account("Member", "CC Fail"),
    "Update your payment method.",
    /^Update your card before 04\/30\/2025 to keep making/,
  ],
])("the texts that invite %s back", (_, member, hed, dek) => {
  expect(rejoinCopy(member)).toMatchObject({ hed, dek: expect.stringMatching(dek) });
});

const rejoin = "rejoin";
const books = "bestNewBooks";
const card = "ccFailRejoin";

/** The heading, a line of the body, and where the header's button and that of the comparison lead. */
test.each<[string, Account, string | null, [string, string, string | null, string]]>([
  [
    "a prospect",
    account("Lead"),
    null,
    ["What’s our Relationship Status?", "The more you read, the more we reward.", null, books],
  ],
  [
    "a new member",
    account("Member", null, "New Member", 1),
    null,
    ["Making moves, Ines.", "We’re good to our Friends.", null, books],
  ],
  [
    "a paused Friend",
    account("Rejoin", "Pause", "Friend", 6),
    null,
    ["Making moves, Ines.", "You’ve shipped 6 boxes.", null, rejoin],
  ],
  [
    "a lapsed BFF",
    account("Rejoin", "Rejoin C", "BFF", 14),
    null,
    ["Pick up where you left off.", "You get extra benefits, BFF.", rejoin, rejoin],
  ],
  [
    "one who followed a tier's link",
    account("Rejoin", "Rejoin C", "BFF", 14),
    "friend",
    [
      "Pick up where you left off.",
      "Now that we’re Friends, enjoy all the benefits.",
      "bffRejoinShipping",
      rejoin,
    ],
  ],
  [
    "a failed card",
    account("Rejoin", "CC Fail", "Friend", 4),
    null,
    ["Update your payment method.", "You’ve shipped 4 boxes.", card, card],
  ],
])("the page of %s", async (_, member, entryPoint, [heading, body, headerWay, cardWay]) => {
  const { went } = renderInApp(<RelationshipStatusLandingComponent />, {
    account: member,
    state: { entryPoint },
  });
  expect(screen.getByText(heading)).toBeTruthy();
  expect(screen.getByText(body)).toBeTruthy();
  const ways = () => went().map(([name]) => name);
  if (headerWay) fireEvent.press(screen.getByLabelText(/^(Rejoin|Update your card)$/));
  expect(ways()).toEqual(headerWay ? [headerWay] : []);
  await act(async () => fireEvent.press(screen.getByRole("button", { name: "tierComparisonCard-button" })));
  expect(ways().at(-1)).toBe(cardWay);
});

test.each([
  [0, "0"],
  [999, "9 9 9"],
  [1000, "1 k"],
  [1034, "1 k"],
  [1204, "1 dot 2 k"],
  [1999, "1 dot 9 k"],
  [12_345, "1 2 k"],
  [123_456, "1 2 3 k"],
])("%i is drawn as %s", (count, pictures) => {
  expect(constructNumber(count).join(" ")).toBe(pictures);
});

test.each<[string, Account, string, RegExp]>([
  ["twelve boxes", account("Rejoin", "CC Fail", "BFF", 14), "Besties, for life.", /officially our BFF/],
  ["a member", account("Member", null, "Friend", 11), "Hey, Ines!", /perks\)\.$/],
  ["who has left", account("Rejoin", "Rejoin C", "Friend", 4), "Read books. Get Rewards", /come back now/],
  ["who rests", account("Rejoin", "Pause", "Friend", 4), "Hey, Ines!", /perks\.\)$/],
  [
    "a failed card",
    account("Rejoin", "CC Fail", "Friend", 4),
    "Read books. Get rewards.",
    /before 04\/30\/2025 you can/,
  ],
  ["all others", account("Courtesy", null, "Friend", 5), "Read books. Get Rewards.", /just because/],
])("the older page greets %s", (_, member, hed, dek) => {
  expect(overviewCopy(member)).toEqual({ hed, dek: expect.stringMatching(dek) });
});

test("the older page's rejoin button leads members who came by a tier's link to that link's own rejoin flow", () => {
  jest.spyOn(Image, "getSize").mockReturnValue(undefined as never);
  const lapsed = account("Rejoin", "Rejoin C", "BFF", 12);
  const { went } = renderInApp(<LoyaltyOverview />, { account: lapsed, state: { entryPoint: "bff2" } });
  fireEvent.press(screen.getByRole("button", { name: "Rejoin now" }));
  expect(went()).toEqual([["bffRejoinShipping"]]);
  expect(logEvent).toHaveBeenCalledWith("click_rejoin_BFF");
  expect(screen.getByText("Need us?")).toBeTruthy();
  expect(screen.queryByText("Ines’s stats")).toBeNull();
});
