/*
 * Checks which links and buttons the drawer's groups show to each kind of member, and what a tap
 * logs and opens. Each test renders a group with a made-up account, reads the accessibility labels
 * in screen order, and compares logged events and visited routes as whole lists, so an extra or
 * misplaced entry fails too.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { DrawerNavPrimaryLinkGroupComponent } from "@/navigation/drawer/DrawerNavPrimaryLinkGroupComponent";
import { DrawerNavSecondaryLinkGroup } from "@/navigation/drawer/DrawerNavSecondaryLinkGroup";
import { IconMenuNav } from "@/navigation/drawer/IconMenuNav";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { Account, Plan, Policy } from "@/types";
import { bageStyles, styles as tagStyles } from "@/ui/elements/product/BookTag";

/**
 * Reads every call recorded so far, so the exact lists below need the mock's record to be empty
 * when a test starts.
 */
const events = () => jest.mocked(logEvent).mock.calls.map(([name]) => name);

/**
 * Tables write "signed out" as null, which is passed on as undefined. The last argument may be
 * left out whole or in part, as each setting has its own default.
 */
const draw = (
  element: ReactElement,
  account: Account | null,
  { isLitMagEligible = false, entryPoint = "" } = {},
) =>
  renderInApp(element, {
    account: account ?? undefined,
    operations: { isLitMagEligible },
    state: { entryPoint },
  });
const labels = () => screen.getAllByRole("link").map((link) => link.props.accessibilityLabel);
const member = (policy: Policy, more?: Partial<Account>): Account => ({ id: 1, policy, ...more });
const plan = { id: 11, mustRenew: false } as Plan;
const card = { last4: "4242" };

// Each row holds an account, then the links and the buttons it should see. The three gift rows go
// from no renewal plan, to one with `mustRenew` and no card, to a plan with a card; "My plan"
// appears in the last alone, where no button is left.
test.each<[string, Account | null, string[], string[]]>([
  ["nobody", null, ["My account", "My plan"], []],
  ["a member", member({ type: "Member" }), ["My account", "Order history", "My plan"], []],
  ["a user", member({ type: "User" }), ["My account"], []],
  [
    "a gift member without a renewal plan",
    member({ type: "Member", subType: "Gift" }),
    ["My account", "Order history"],
    ["Choose a renewal plan"],
  ],
  [
    "a gift member whose plan must renew, without a card",
    member({ type: "Member", subType: "Gift", name: "Gift" }, { renewalPlan: { ...plan, mustRenew: true } }),
    ["My account", "Order history"],
    ["Add billing info"],
  ],
  [
    "a gift member with plan and card",
    member({ type: "Member", subType: "Gift", name: "Gift" }, { renewalPlan: plan, paymentMethod: card }),
    ["My account", "Order history", "My plan"],
    [],
  ],
  [
    "a paused member",
    member({ type: "Rejoin", subType: "Pause", name: "Pause" }),
    ["My account", "Order history", "My plan"],
    ["Resume early"],
  ],
])("the first group of %s", (_, account, links, buttons) => {
  draw(<DrawerNavPrimaryLinkGroupComponent />, account);
  expect(labels()).toEqual(links);
  // Four rows expect no button. `queryAllByRole` returns an empty list for them, where
  // `getAllByRole` would throw.
  expect(screen.queryAllByRole("button").map((button) => button.props.accessibilityLabel)).toEqual(buttons);
});

// The two "Rejoin A" rows differ in `entryPoint` alone, which shows that "friend" by itself
// changes the target. The event is the same for all three.
test.each([
  ["CC Fail", "", "Update your card", ["ccFailRejoin", { showHeader: true }]],
  ["Rejoin A", "friend", "Rejoin", ["bffRejoinShipping"]],
  ["Rejoin A", "", "Rejoin", ["rejoin"]],
] as const)("a lapsed member (%s, entry %s) gets %s", (subType, entryPoint, label, target) => {
  const lapsed = member({ type: "Rejoin", subType });
  const { went } = draw(<DrawerNavPrimaryLinkGroupComponent />, lapsed, { entryPoint });
  fireEvent.press(screen.getByText(label));
  expect(went()).toEqual([target]);
  expect(events()).toEqual(["click_rejoin_acct"]);
});

test("the club's features follow their switches, and each tap is reported before it leads on", () => {
  const { went } = draw(
    <DrawerNavSecondaryLinkGroup
      appFeatures={(["About Us Page", "Listen screen", "Swag shop", "YRVN 2024"] as const).map((name) =>
        switchedOn(name),
      )}
    />,
    member({ type: "Member" }),
    { isLitMagEligible: true },
  );
  expect(labels()).toEqual([
    "About us",
    "QUILLET",
    "Relationship Status",
    "Podcasts",
    "Merchery",
    "YRVN 2024",
    "Refer a friend",
  ]);

  // Four taps give five events, because "QUILLET" has an event of its own that precedes the
  // standard one. "Podcasts" is reported as "listen" though it opens "listenLanding", and
  // "Merchery" uses the shop's fixed event name.
  for (const label of ["QUILLET", "Podcasts", "Merchery", "YRVN 2024"])
    fireEvent.press(screen.getByText(label));
  expect(events()).toEqual([
    "Clicks on Quillet link",
    "clicked_hamburger_litMagPdp",
    "clicked_hamburger_listen",
    "click_swag_account_app",
    "clicked_hamburger_yrvn",
  ]);
  // Of the four, "yrvn" alone is opened with `scrollItUp` as "true".
  expect(went()).toEqual([
    ["litMagPdp", { scrollItUp: "false" }],
    ["listenLanding", { scrollItUp: "false" }],
    ["swagShop", { scrollItUp: "false" }],
    ["yrvn", { scrollItUp: "true" }],
  ]);
});

test("the pill of a new episode has the shape of the books' tags", () => {
  const item = {
    label: "Podcasts",
    routeStack: "listen",
    routeName: "listenLanding",
    isNewestTRLK: true,
  } as const;
  renderInApp(<IconMenuNav data={[{ data: [item] }]} />);
  expect(screen.getByLabelText("orTRLK")).toHaveStyle([tagStyles.badge, bageStyles.trlk]);
});
