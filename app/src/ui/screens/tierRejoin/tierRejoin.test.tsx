/*
 * Renders the rejoin pages inside a test app and checks what a person reads there and how often
 * they are charged. The first two tests run through tables of links, with the store prepared by
 * `club`. The last one drives the billing page against faked replies and holds one of them back,
 * to press the button twice in the meantime.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { fakeClub, later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { typeCard } from "@/testing/typeCard";
import type { Plan } from "@/types";
import { BFFRejoinBilling } from "./BFFRejoinBilling";
import { BFFRejoinShipping } from "./BFFRejoinShipping";
import { PostBFFRejoin } from "./PostBFFRejoin";

// These parts render nothing, as no test here looks at them. PunchCard stays real, because the
// second test reads its text.
jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));
jest.mock("@/ui/components/address/ShippingAddressForm", () => ({ ShippingAddressForm: () => null }));
jest.mock("@/ui/components/loyalty/BFFBenefitsBlock", () => ({ BFFBenefitsBlock: () => null }));

/**
 * An active "Loyalty Tier" feature is what turns tiers on. The cast is needed because only this
 * piece of the `ui` slice is given.
 */
const club = (hasTiers: boolean, entryPoint: string | null = null) => ({
  entryPoint,
  ui: { appFeatures: hasTiers ? [{ feature: "Loyalty Tier", status: "Active" }] : [] } as never,
});

/** The text for a visitor, then the member's heading. "Rejoin" is for screen readers only. */
test.each([
  [true, "bff1", /reclaim your BFF status and perks/, "You’re still our BFF."],
  [true, "friend", /reclaim your Friend status/, "Let’s stay Friends."],
  [true, "bff3", /^Ready to rejoin/, "Rejoin"],
  [true, "elsewhere", /^Ready to rejoin/, "Rejoin"],
  [false, "bff1", /^Ready to rejoin/, "Become a BFF in no time."],
  [false, "bff3", /including your free birthday book/, "Rejoin to get your BFF birthday credit."],
  [false, "friend", /^Ready to rejoin/, "Rejoin"],
])("with tiers %s, the link %s says why to come back", (hasTiers, originalPath, text, heading) => {
  const around = { state: club(hasTiers), route: "bffRejoinShipping", params: { originalPath } };
  const { unmount } = renderInApp(<BFFRejoinShipping />, around);
  expect(screen.getByText(text)).toBeTruthy();
  unmount();
  renderInApp(<BFFRejoinShipping />, { ...around, account: { firstName: "Ines" } });
  // `club` leaves the entry point null here, so a heading for a link proves that the frame stored
  // `originalPath`. "Rejoin" stands for links without a hero under the given setting.
  expect(screen.getByRole("header", { name: heading })).toBeTruthy();
  expect(screen.getByText("1. Shipping")).toBeTruthy();
});

test.each([
  ["bff1", "Great to have you back, Ines!", "12 BOXES TO GO UNTIL YOU’RE A BFF"],
  ["bff2", "Welcome back to the BFF life, Ines!", null],
  [null, "Great to have you back, Ines!", null],
])("after the link %s the member is greeted", (entryPoint, heading, card) => {
  const account = { firstName: "Ines", policy: { type: "Member" as const } };
  renderInApp(<PostBFFRejoin />, { account, state: club(false, entryPoint) });
  expect(screen.getByText(heading)).toBeTruthy();
  // The row's third value counts only as present or absent: a text expects a punch card, null
  // expects none.
  expect(Boolean(screen.queryByText(/UNTIL YOU’RE A BFF$/))).toBe(card !== null);
});

test("a second press while the next plan is still being read doesn't pay twice", async () => {
  const monthly = { id: 11, name: "Monthly", cycles: 1, credits: 1, price: 16.99, renewalPlanId: 12 } as Plan;
  // Keeps the reply for plan 12, the `renewalPlanId` of the monthly plan, open until the test
  // resolves it.
  const next = later<Plan>();
  // The amounts belong together: 16.99 with 8% tax is 18.3492, which rounds to the quoted $18.35.
  fakeClub({
    "GET svc/commerce/token": "token",
    "GET svc/commerce/ziptax/12180": 0.08,
    "GET termsOfUse/account/US": [],
    "GET plan/account-rejoin-plan": monthly,
    "GET plan/11": monthly,
    "GET plan/12": next.promise,
    "GET box": {},
    "GET quote/subscription": { lines: { total: { price: "$18.35" } } },
  });
  const addPaymentMethod = jest.fn(async () => ({ nonce: "n" }));
  // The arguments go by position. The holes skip those before the success callback, which is
  // called at once, so the pattern must change whenever an argument is added before it.
  const join = jest.fn((...[, , , , , , , , , succeed]) => succeed());
  renderInApp(<BFFRejoinBilling />, {
    account: { policy: { type: "Rejoin", subType: "Rejoin C" }, paymentMethod: { last4: "4242" } },
    operations: { addPaymentMethod, join, isRejoin: true } as never,
  });
  // Lets the replies that are already available arrive and update the page before the card is
  // typed.
  await act(async () => {});
  typeCard();
  // Looks the button up anew for each press, as the page may have drawn it again since.
  const rejoin = () => act(async () => fireEvent.press(screen.getByRole("button", { name: "Rejoin" })));
  await rejoin();
  await rejoin();
  // Both presses are over by now. A payment started by the second would go on from here too and
  // raise the counts below to 2.
  await act(async () => next.resolve(monthly));
  expect(addPaymentMethod).toHaveBeenCalledTimes(1);
  expect(join).toHaveBeenCalledTimes(1);
});
