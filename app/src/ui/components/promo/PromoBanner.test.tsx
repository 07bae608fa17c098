/*
 * Renders the banner in the app's test shell and checks which message wins for an account, where
 * its link leads and what it leaves in the store. `draw` merges small overrides into one American
 * account and one offer, so a case names only what differs. The alert table covers messages about
 * the member's standing; the later tests cover the offer that shows when no such message applies.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { AppFeature101Provider } from "@/providers/AppFeature101Provider";
import { ExperimentsContext } from "@/providers/ExperimentsProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, BannerDefinition, Policy } from "@/types";
import { PromoBanner } from "./PromoBanner";

/**
 * The code contains "$&", which a plain replacement string would expand to the matched text. The
 * text holds %code twice because only the first is filled in: the page reads "Use A$&B, yes
 * %code".
 */
const offer: BannerDefinition = {
  id: 7,
  platform: "App",
  countryCode: "US",
  appText: "<p>Use %code, <em>yes</em> %code</p>",
  appLinkPath: "join",
  appLinkText: "Join now",
  promo: { id: 33, code: "A$&B" },
};
type Around = {
  account?: Partial<Account>;
  banner?: Partial<BannerDefinition>;
  exp138?: number;
  closedRoutes?: string[];
};

/**
 * The faked experiment context answers with the same variant for whatever id is asked. Join plan
 * 11 is in the store because applying an offer asks for a quote on that plan.
 */
const draw = ({ account, banner, exp138 = 0, closedRoutes }: Around, placement?: "promoCodeWrapper") =>
  renderInApp(
    <ExperimentsContext value={{ getExperimentById: () => ({ variant: exp138 }) } as never}>
      <AppFeature101Provider>
        <PromoBanner placement={placement} />
      </AppFeature101Provider>
    </ExperimentsContext>,
    {
      account: { countryCode: "US", ...account },
      closedRoutes,
      state: {
        promo: { promo: null, banners: { banners: [{ ...offer, ...banner }] } },
        join: { joinPlan: { id: 11 } },
      } as never,
    },
  );
/**
 * Reads the labels of the links on screen, so an empty list means that no link to act on is left.
 */
const shown = () => screen.queryAllByRole("link").map(({ props }) => props.accessibilityLabel);

/**
 * Each row holds the policy, the rest of the account, the start of the message, the link's label,
 * the logged event and the route. In the first row, 23:00 UTC on May 31 is already June 1 in zones
 * east of UTC, so the expected date proves that the day is read in UTC. The paused row shows that
 * message and destination are chosen apart: the text speaks of the pause, while the failed
 * magazine payment decides the route.
 */
const alerts: [Policy, Partial<Account>, RegExp, string, string, unknown][] = [
  [
    { type: "Rejoin", subType: "Rejoin A" },
    { effectiveDate: "2025-05-31T23:00:00.000Z" },
    /^Your membership was canceled on May 31, 2025\. Rejoin today for more great reads!/,
    "Rejoin now.",
    "click_banner_rejoin_now",
    ["rejoin", { previousRouteState: "membershipAlert" }],
  ],
  [
    { type: "Rejoin", subType: "Pause" },
    { litMagPolicy: { type: "CC Fail" } },
    /^Your subscription is currently paused\./,
    "Resume early.",
    "click_banner_rejoin_now_ccfail_litmag",
    ["ccFailLitMagRejoin", { showHeader: true }],
  ],
  [
    { type: "Rejoin", subType: "CC Fail" },
    {},
    /^Your membership failed to renew\./,
    "Update now.",
    "click_banner_rejoin_now_ccfail",
    ["ccFailRejoin", { showHeader: true }],
  ],
  [
    { type: "Rejoin", subType: "Grace Period" },
    // Noon in the local time zone, whose day the app shows.
    { effectiveDate: "2025-05-02T12:00:00.000" },
    /^Your credits will expire on 7\/1\./,
    "Rejoin now.",
    "click_banner_rejoin_now",
    expect.arrayContaining(["rejoin"]),
  ],
];

test.each(alerts)("%j %j reads %p", (policy, account, message, cta, event, route) => {
  const { went } = draw({ account: { ...account, policy } });
  expect(screen.getByText(message)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("link", { name: cta }));
  expect(went()).toEqual([route]);
  expect(logEvent).toHaveBeenCalledWith(event);
});

// Grace without a date and a cancellation under the experiment both yield no alert, so the offer's
// "Join now" takes their place. Banner 273 needs `bffMemberNoCycleResponse`, which its case does
// not set.
test.each<[string, Around, string[]]>([
  [
    "a gift member without a card",
    { account: { policy: { type: "Member", subType: "Gift" }, renewalPlan: { id: 1 } as never } },
    ["Update now."],
  ],
  [
    "a member in grace without a date",
    { account: { policy: { type: "Rejoin", subType: "Grace Period" } } },
    ["Join now"],
  ],
  [
    "a canceled member in the experiment",
    { account: { policy: { type: "Rejoin", subType: "Rejoin C" } }, exp138: 1 },
    ["Join now"],
  ],
  ["a voter's banner with no vote", { banner: { id: 272 } }, ["Join now"]],
  ["a loyal member's banner for another", { banner: { id: 273 } }, []],
])("%s gets the right message", async (_who, around, ctas) => {
  const { store } = draw(around);
  expect(shown()).toEqual(ctas);
  // The flags are set in an effect, hence the wait. `hasPromoBanner` is true even for the banner
  // that is ruled out, since it records that there was content, while `showPromoBanner` tells
  // whether it may be seen.
  await waitFor(() =>
    expect(store.getState().ui).toMatchObject({
      hasPromoBanner: true,
      showPromoBanner: ctas.length > 0,
    }),
  );
});

// The policy has no subtype that raises an alert, so the offer shows. iOS goes straight to the
// books, and other platforms get there once `navigate` turns down the join route.
test("an offer names its code once and leads a member, who has nothing to join, to the books", () => {
  const { store, went } = draw({ account: { policy: { type: "Member" } }, closedRoutes: ["JoinStack"] });
  expect(screen.getByText(/^Use A\$&B, yes %code/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("link"));
  expect(went()).toEqual([["darire"]]);
  expect(store.getState().promo.promo).toEqual(offer.promo);
});

test("inside the join summary an offer is applied to the plan, then its banner disappears", async () => {
  // The fake quote carries the banner's own code. Once it is in the store, the offer counts as
  // applied and its link goes.
  const club = fakeClub({ "GET quote/subscription": { lines: { promo: { code: "A$&B", price: "$9.99" } } } });
  const canadian = { countryCode: "CA" };
  const { went } = draw(
    { account: canadian, banner: { ...canadian, appLinkPath: "screen" } },
    "promoCodeWrapper",
  );
  fireEvent.press(screen.getByRole("link", { name: "Let’s do it." }));
  await waitFor(() => expect(shown()).toEqual([]));
  expect(club.log.map(({ request }) => request)).toEqual([
    "GET quote/subscription?planId=11&promoId=33&countryCode=CA",
  ]);
  // Inside the summary the press asks for a quote instead of leading away, so no navigation may be
  // recorded.
  expect(went()).toEqual([]);
});

test("a closed banner stays away for the rest of the run", () => {
  jest.useFakeTimers();
  const { store } = draw({});
  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  // A second of fake time passes before the flag is read, so a close that takes a moment still
  // counts.
  act(() => jest.advanceTimersByTime(1000));
  expect(store.getState().ui.showPromoBanner).toBe(false);
  jest.useRealTimers();
});
