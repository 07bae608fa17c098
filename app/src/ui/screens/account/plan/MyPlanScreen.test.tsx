/*
 * Renders the whole plan page against a fake club and checks what a member reads there. `open`
 * sets up the account, the answers of the club and the entry point, then waits for the first
 * reads, and `cards` collects the texts of the plan cards from top to bottom. The tests cover the
 * choice and order of plan cards, the way back for a lapsed member, and the magazine tab.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { AppFeature101Provider } from "@/providers/AppFeature101Provider";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, AccountPlans, Plan } from "@/types";
import { MyPlanScreen } from "./MyPlanScreen";

/**
 * The price doubles as the id, which keeps the sample plans distinct. `cycles` follows `credits`,
 * so the plan with 12 of them is described as yearly.
 */
const plan = (name: string, credits: number, price: number, more?: Partial<Plan>): Plan => ({
  id: price,
  name,
  credits,
  cycles: credits,
  price,
  ...more,
});
const monthly = plan("Monthly", 1, 16.99);
/**
 * The cases expect "$16.99/credit" for this plan although 49.99 / 3 is about 16.66: the figure
 * comes from `getPricing`, not from a plain division here.
 */
const quarterly = plan("Three months", 3, 49.99);
const yearly = plan("Annual", 12, 179.99);
/**
 * Midnight in UTC is still June 30 in American time zones, so "07/01/2025" appears there only if
 * the date is formatted in UTC.
 */
const day = "2025-07-01T00:00:00.000Z";

/**
 * The given fields replace the defaults whole: a case that passes `policy` must repeat its `type`,
 * since the two policies aren't merged.
 */
const open = async (
  account: Partial<Account>,
  plans: AccountPlans = {},
  entryPoint: string | null = null,
) => {
  // Answers are keyed by method and path. "GET plan/15" serves the claimed offer, whose
  // `renewalPlanId` is 15.
  const club = fakeClub({
    "GET account_history/displayed": { 136: { label: "May" } },
    "GET plan/accountPlans": plans,
    "GET plan/15": quarterly,
    "GET lit-mag/getFinalLitMagShipmentCycle": { label: "May" },
  });
  // The tabs appear only when a case gives a `litMagPolicy`, because `isLitMagSubscriber` is
  // derived from it.
  const app = renderInApp(
    <AppFeature101Provider>
      <MyPlanScreen />
    </AppFeature101Provider>,
    {
      account: { countryCode: "US", policy: { type: "Member", subType: "Credit" }, ...account },
      operations: { isLitMagSubscriber: Boolean(account.litMagPolicy) },
      state: { entryPoint },
    },
  );
  // Lets the pending reads settle, so that the tests query the loaded page.
  await act(async () => {});
  return { ...app, club };
};

/** The words on the plan cards and of the note above them, in their order. */
const cards = () =>
  screen
    .getAllByText(/plan$|credit plan\.$|\/credit$|^(Renews|Ends|Begins) |^special offer$|^best price/i)
    .map(({ props }) => [props.children].flat().filter(Boolean).join(""));

// The cases also give data that must not show. The yearly member has a next plan, but only gift
// members see it, and only at another price. In the commitment the current plan's own date is "?",
// which proves that "Ends" takes its date from the plan that follows.
test.each<[string, Partial<Account>, AccountPlans, string[]]>([
  [
    "a yearly member",
    {},
    { nextPlan: { plan: yearly, renewalDate: day }, nextNextPlan: { plan: monthly, renewalDate: day } },
    ["Current Plan", "Renews 07/01/2025", "$14.99/credit", "best price per book"],
  ],
  [
    "a gift member who goes on with another plan",
    { policy: { type: "Member", subType: "Gift" } },
    { nextPlan: { plan: quarterly }, nextNextPlan: { plan: monthly, renewalDate: day } },
    ["Current Plan", "$16.99/credit", "Future months plan", "$16.99/credit"],
  ],
  [
    "a gift member who goes on at the same price",
    { policy: { type: "Member", subType: "Gift" } },
    { nextPlan: { plan: monthly }, nextNextPlan: { plan: monthly } },
    ["Current Plan", "$16.99/credit"],
  ],
  [
    "a commitment of three months",
    { policy: { type: "Member", creditCommitCycles: 3 } },
    { nextPlan: { plan: quarterly, renewalDate: "?" }, nextNextPlan: { plan: monthly, renewalDate: day } },
    [
      "Current plan",
      "Ends 07/01/2025",
      "$16.99/credit",
      "Special offer",
      "Future months plan",
      "Begins 07/01/2025",
      "$16.99/credit",
    ],
  ],
  [
    "a claimed offer",
    {
      mustRenewSaveOfferStatus: "Claimed",
      credits: 2,
      lastPlan: quarterly,
      accountRenewalPlan: monthly,
      renewalPlan: { ...monthly, renewalPlanId: 15 },
    },
    {},
    [
      "Your special offer begins when you use your last credit from your 3 credit plan.",
      "Current Plan",
      "$16.99/credit",
      "Future months plan",
      "$16.99/credit",
      "Special offer",
    ],
  ],
  [
    "a redeemed offer",
    { mustRenewSaveOfferStatus: "Redeemed", credits: 2, lastPlan: quarterly, accountRenewalPlan: yearly },
    {},
    [
      "Current plan",
      "$16.99/credit",
      "Special offer",
      "Future months plan",
      "$14.99/credit",
      "best price per book",
    ],
  ],
])("the plans of %s", async (_, account, plans, shown) => {
  await open(account, plans);
  expect(cards()).toEqual(shown);
});

test("a lapsed member who came by a loyalty link is sent to the rejoin pages for loyal members", async () => {
  const lapsed = { policy: { type: "Rejoin", subType: "Rejoin C" } } as const;
  const { went, store } = await open(lapsed, {}, "friend");
  // The rules are left out for a member who has canceled.
  expect(screen.queryByText("Skip any month in any plan.")).toBeNull();
  fireEvent.press(screen.getByText("Rejoin today"));
  expect(went()).toEqual([["bffRejoinShipping"]]);
  // No test step opens the orders: the plan page itself loads their history.
  expect(store.getState().accountHistory.newOrderHistory).toHaveLength(1);
});

test.each([
  ["Member", ["Current plan", "$16.5/issue"], false],
  ["CC Fail", ["Update payment method", "Current plan"], false],
  ["Cancellation", ["You’ve canceled your QUILLET subscription. Your last issue will ship in May."], true],
] as const)("the magazine of a subscriber in the state %j", async (type, texts, isAlone) => {
  // 99 / 6 = 16.5, the price for each issue expected above.
  await open({ litMagPolicy: { type }, litMagRenewalPlan: { id: 1, price: 99, issues: 6 } });
  fireEvent.press(screen.getByText("QUILLET"));
  // The magazine's details mount only once their tab is pressed, so their read starts here and
  // needs its own wait.
  await act(async () => {});
  // `getByText` throws when a text is missing, so each call is a check in itself.
  for (const text of texts) screen.getByText(text);
  expect(Boolean(screen.queryByText("6 issues of QUILLET per year."))).toBe(!isAlone);
});
