/*
 * Tests the product page as a whole, rendered in the app with a fake club that answers requests
 * and logs them. Each test opens a route through open, acts by pressing buttons by their
 * accessible names, and then checks the screen, the logged requests or the navigation recorded by
 * went. The cases cover the choice of button, prices, adding to the box, and the claiming and
 * swapping of prizes.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { logger } from "@/services/logger";
import { type Answers, fakeClub, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, SwagVariant } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { SwagProductDetail } from "./SwagProductDetail";

/**
 * Builds a variant that is in stock and has no BFF price in Canada, unless more says otherwise.
 * Plain attributes such as { size: "M" } are wrapped into { size: { value: "M" } }, the shape the
 * page reads.
 */
const variant = (id: number, attributes: Record<string, string> = {}, more?: Partial<SwagVariant>) => ({
  id,
  attributes: Object.fromEntries(Object.entries(attributes).map(([name, value]) => [name, { value }])),
  isInStock: true,
  price: 24,
  cadPrice: 32,
  bffPrice: 19,
  cadBffPrice: null,
  ...more,
});

const tote = { name: "The Big Tote", products: [variant(3201)], images: [] };
/**
 * Three variants, so a choice is needed. The first is sold out and the third costs 30 instead of
 * 24, which lets tests tell a blocked row from a pick and see the price change.
 */
const socks = {
  name: "Socks",
  products: [
    variant(1, { size: "S", colour: "Moss" }, { isInStock: false }),
    variant(2, { size: "M", colour: "Moss" }),
    variant(3, { size: "M", colour: "Rust" }, { price: 30 }),
  ],
};

/** A link to another thing, followed while a page is open. */
const NextThing = () => {
  // Changes the params of the current route, so the page stays mounted and gets another itemId.
  const { setParams } = useAppNavigation();
  return <Button onPress={() => setParams({ itemId: 2 })}>next thing</Button>;
};

interface Around {
  account?: Partial<Account>;
  answers?: Answers;
  /**
   * Ids of the variants that are in the box from the start.
   */
  inBox?: number[];
}

/**
 * The answers of a test are spread last and so replace the default ones for the same request.
 */
const open = async (route: string, params: object, { account, answers, inBox = [] }: Around = {}) => {
  const club = fakeClub({ "GET pdp/swag/1": tote, "GET pdp/swag/2": socks, ...answers });
  const app = renderInApp(
    <RequestQueueProvider>
      <SwagProductDetail />
      <NextThing />
    </RequestQueueProvider>,
    {
      account,
      route,
      params: { ...params },
      state: { box: { items: inBox.map((id) => ({ product: { id }, rcReward: {} })) } },
    },
  );
  // Lets the pending answers arrive and the page render them before the test goes on.
  await act(async () => {});
  return { ...app, club };
};

/**
 * The async act also waits for the work that the press sets off, such as a request and what
 * follows it.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole("button", { name })));

beforeEach(() => jest.spyOn(logger, "warn").mockImplementation(() => {}));

// The second case has both a failed card and a variant out of stock, so it pins down that the card
// message comes first. The routes differ on purpose, since these buttons don't depend on the
// route.
test.each<[string, Around, string, string]>([
  ["is in the box already", { inBox: [3201] }, "Already picked", "swagRewardPdp"],
  [
    "waits for another card",
    {
      account: { policy: { type: "Rejoin", subType: "CC Fail" } },
      answers: { "GET pdp/swag/1": { products: [variant(3201, {}, { isInStock: false })] } },
    },
    "Update your card",
    "swagPdp",
  ],
  [
    "is sold out",
    { answers: { "GET pdp/swag/1": { products: [variant(3201, {}, { isInStock: false })] } } },
    "Out of stock",
    "hatPdp",
  ],
])("a product with one variant, which %s", async (_, around, button, route) => {
  await open(route, { itemId: "1" }, around);
  screen.getByRole("button", { name: button });
  expect(screen.queryByRole("button", { name: "Add to box" })).toBeNull();
});

test("a member picks a variant, and a double press puts it into the box once", async () => {
  const { club, went } = await open(
    "swagPdp",
    { itemId: 2 },
    { answers: { "PUT box/3?add&withMessages": {} } },
  );
  // Before a choice the price is that of the first variant, although it is sold out.
  screen.getByText("$24");
  expect(screen.queryByText("Add to box")).toBeNull();
  await press("Select size");
  // The row of a sold-out variant is disabled: the press picks nothing and leaves the sheet open
  // for the next one.
  await press("S, Moss, Sold out");
  await press("M, Rust");
  screen.getByText("$30");
  screen.getByLabelText("Rust");
  const button = screen.getByRole("button", { name: "Add to box" });
  // Both presses fall into one act on the same element, so the second comes while the first
  // request is still under way.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(club.count("PUT")).toBe(1);
  expect(went()).toEqual([["boxPreview", { modalType: "", modalMessage: "" }]]);
});

// The box opens with the error for 400, but for 403 no navigation may follow.
test.each([
  [400, [["boxPreview", { modalType: "error", modalMessage: "No." }]]],
  // 403 signs the member out.
  [403, []],
])("a refusal with %d", async (status, destinations) => {
  const answers = { "PUT box/3201?add&withMessages": new Refusal(status, "No.") };
  const { went } = await open("swagPdp", { itemId: 1 }, { answers });
  await press("Add to box");
  expect(went()).toEqual(destinations);
});

test.each([
  ["swagPdp", "swagShop"],
  ["hatPdp", "MainTabNavigator"],
])("the way back from %s leads to %s", async (route, backPath) => {
  const { params } = await open(route, { itemId: 1 });
  expect(params()).toMatchObject({ backPath });
});

// The prices are listed in the order shown: the usual one first, then the reduced one if there is
// any.
test.each<[string, Partial<Account>, string[]]>([
  ["a BFF", { loyaltyStats: { qualified: true } }, ["$24", "$19.00"]],
  [
    "a Canadian BFF, who has no price of her own",
    { countryCode: "CA", loyaltyStats: { qualified: true } },
    ["$32"],
  ],
  ["a member", {}, ["$24"]],
])("%s pays", async (_, account, prices) => {
  await open("hatPdp", { itemId: 1 }, { account });
  expect(screen.getAllByText(/^\$/).flatMap((text) => text.props.children)).toEqual(prices);
});

// Variant 2 lies in the box and variant 3 is claimed, so the old one must be removed before the
// promotion is applied to the new one.
test("a claimed prize replaces its other variant in the box, under its promotion", async () => {
  const { club, went } = await open(
    "swagRewardPdp",
    { itemId: 2, promoCode: "RC2025A" },
    {
      inBox: [2],
      answers: {
        "GET promo/RC2025A": { id: 61 },
        "PUT box/2?remove&withMessages": { box: { items: [] } },
        "PUT box/promo/61": { ok: true },
        "GET box": { items: [] },
      },
    },
  );
  // A prize shows no price at all.
  expect(screen.queryByText(/^\$/)).toBeNull();
  await press("Select size");
  await press("M, Rust");
  await press("Add to box");
  expect(club.log.filter(({ request }) => request.startsWith("PUT"))).toEqual([
    { request: expect.stringMatching(/^PUT box\/2\?remove/), body: expect.anything() },
    {
      request: "PUT box/promo/61",
      body: { memo: "Reading Challenge Prize", productId: 3, isRCReward: true },
    },
  ]);
  expect(went()).toHaveLength(1);
});

// The strings are the expected PUT requests in order, with the product id appended where the body
// has one. In the first case the claim of 3 is refused, so 2 is claimed again to restore the box;
// in the second the removal fails, and no claim may follow.
test.each<[string, Answers, string[]]>([
  [
    "the new one is refused, and the old one is put back",
    {},
    ["PUT box/2?remove&withMessages", "PUT box/promo/61 3", "PUT box/promo/61 2"],
  ],
  [
    "the old one can't be taken out, and the new one isn't claimed",
    { "PUT box/2?remove&withMessages": new Refusal(409, "Sold out.") },
    ["PUT box/2?remove&withMessages"],
  ],
])("when a prize is swapped for another variant, %s", async (_case, answers, commands) => {
  // The shared answers refuse each claim. A case's own answers come last, so it can make the
  // removal fail too.
  const { club, went } = await open(
    "swagRewardPdp",
    { itemId: 2, promoCode: "RC2025A" },
    {
      inBox: [2],
      answers: {
        "GET promo/RC2025A": { id: 61 },
        "PUT box/2?remove&withMessages": { box: { items: [] } },
        "PUT box/promo/61": new Refusal(409, "Sold out."),
        "GET box": { items: [] },
        ...answers,
      },
    },
  );
  await press("Select size");
  await press("M, Rust");
  await press("Add to box");
  screen.getByText("Sold out.");
  const sent = club.log.filter(({ request }) => request.startsWith("PUT"));
  expect(
    sent.map(({ request, body }) =>
      [request, (body as { productId?: number }).productId].filter(Boolean).join(" "),
    ),
  ).toEqual(commands);
  // After a refusal the member stays on the page, where the message is shown.
  expect(went()).toEqual([]);
});

test("a promotion that could not be read is asked for again by the press, which tells why there is none", async () => {
  const { club, went } = await open(
    "swagRewardPdp",
    { itemId: 1, promoCode: "RC2025A" },
    { answers: { "GET promo/RC2025A": new Refusal(404, "That promo code is invalid.") } },
  );
  // The failed read on opening stays silent; the reason appears only after the press.
  expect(screen.queryByText(/invalid/)).toBeNull();
  await press("Add to box");
  screen.getByText("That promo code is invalid.");
  // One read when the page opens and one by the press. Without a promotion id nothing is put into
  // the box.
  expect(club.count("GET promo")).toBe(2);
  expect(club.count("PUT")).toBe(0);
  expect(went()).toEqual([]);
});

// Opens a product with one variant, which counts as chosen at once, and moves on to one that needs
// a choice.
test("the choice made for one thing is not kept for the next on the same page", async () => {
  await open("swagPdp", { itemId: 1 });
  screen.getByRole("button", { name: "Add to box" });
  await press("next thing");
  screen.getByRole("button", { name: "Select size" });
  expect(screen.queryByRole("button", { name: "Add to box" })).toBeNull();
});
