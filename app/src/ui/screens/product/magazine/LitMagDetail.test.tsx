/*
 * Renders the magazine's page inside the app's test wrapper, against a fake club that answers
 * requests from a table. `openPage` sets up account, store and route, waits for the loads to
 * settle and hands back the club and the navigation record. The tests then check what is on the
 * page, where the app has navigated, what was requested and what was logged.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { type Answers, fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { Account } from "@/types";
import { LitMagDetail } from "./LitMagDetail";

jest.mock("@/services/logger");

/**
 * The second card has a type that the page does not know. Its text, "Unknown.", must not appear,
 * while the blurb's must.
 */
const issue = {
  pdpId: 500,
  title: "Quillet",
  productType: "litMag",
  products: [{ productId: 501, isInStock: true, hasCaLicense: true }],
  cards: [
    { type: "blurb", hed: "Small sips." },
    { type: "hologram", hed: "Unknown." },
  ],
};
/**
 * The policy has no `litMagPlan`, so the introductory offer has nothing to price and must stay
 * hidden, although every flag for it is set.
 */
const nonMember: Partial<Account> = {
  policy: { type: "Member" },
  litMagPolicy: { type: "NonMember", isIntroOfferQualified: true },
  coupons: [{ type: "Literary Magazine", status: "Unused" }],
};
const introFeature = switchedOn("Lit mag subscription - in box entry point on PDP");

const openPage = async (
  account: Partial<Account>,
  params: object = { itemId: 500 },
  answers: Answers = {},
) => {
  // The caller's `answers` are spread last, so they replace the defaults for the same request.
  const club = fakeClub({
    "GET lit-mag/500": issue,
    "GET lit-mag/pdpOfferBanner": null,
    "GET lit-mag/lit-mag-renewal-date": " July",
    "GET cycle/131": { id: 131, label: "July" },
    ...answers,
  });
  const app = renderInApp(
    <RequestQueueProvider>
      <LitMagDetail />
    </RequestQueueProvider>,
    {
      account,
      operations: {
        isLitMagNonMember: account.litMagPolicy?.type === "NonMember",
        isLitMagCCFail: account.litMagPolicy?.type === "CC Fail",
        isIntroOfferQualified: true,
        hasLitMagCoupon: true,
      },
      state: {
        store: { currentCycle: { id: 130, label: "June" } },
        ui: { appFeatures: [introFeature] },
      } as never,
      route: "litMagPdp",
      params: params as Record<string, unknown>,
    },
  );
  // Two rounds are needed: the first lets the issue arrive, and only then is the introductory
  // offer mounted, whose own requests settle in the second.
  await act(async () => {});
  await act(async () => {});
  return { ...app, club };
};

test("fields that the club leaves out leave no trace on the page", async () => {
  await openPage(nonMember);
  screen.getByRole("button", { name: "Add to box" });
  screen.getByText("Small sips.");
  // "for just" and "subscribe" would come from an offer without its data, "undefined" from a
  // missing field put into a text.
  expect(screen.queryByText(/undefined|Unknown|Oops|for just|subscribe/)).toBeNull();
});

// The second id is shaped like a path. It must be turned away before it becomes part of a request,
// which the check of the club's log confirms.
test.each([
  ["a record that can't be read", { itemId: "quillet-7" }],
  ["a text that names no page", { itemId: "../account/authorization?" }],
  ["no issue at all", {}],
])("%s leads home", async (_, params) => {
  const { went, club } = await openPage({ policy: { type: "Member" } }, params);
  expect(went()).toEqual([["DaRireStack"]]);
  expect(club.log.filter(({ request }) => /authorization|undefined/.test(request))).toEqual([]);
});

// The magazine's policy is "CC Fail" in both rows; what decides the route is whether the
// membership itself has that sub-type too.
test.each([
  ["Member", "ccFailLitMagRejoin"],
  ["CC Fail", "ccFailRejoin"],
] as const)("a failed card is renewed, with a membership of sub-type %p on %p", async (subType, route) => {
  const policy = { type: "Member", subType: subType === "CC Fail" ? subType : null } as const;
  const { went } = await openPage({ policy, litMagPolicy: { type: "CC Fail" } });
  fireEvent.press(screen.getByRole("button", { name: "Update your card" }));
  expect(went()).toEqual([[route, { showHeader: true }]]);
});

test("scrolling to the page's end is logged once", async () => {
  await openPage(nonMember);
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByText("Small sips."), {
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: 2000 },
        layoutMeasurement: { height: 800 },
      },
    });
  const reports = () =>
    jest.mocked(logEvent).mock.calls.filter(([name]) => name === "Scrolled_to_the_bottom_of_lit_mag_pdp");
  // The end counts from 2000 - 20 = 1980 points. Here the visible part ends at 1179 + 800 = 1979,
  // one point short.
  scrollTo(1179);
  expect(reports()).toEqual([]);
  // 1180 + 800 = 1980 is just enough. Going back up and down again afterwards must not add a
  // second report.
  scrollTo(1180);
  scrollTo(0);
  scrollTo(1200);
  expect(reports()).toEqual([["Scrolled_to_the_bottom_of_lit_mag_pdp", { pdpId: 500 }]]);
});
