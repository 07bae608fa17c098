/*
 * Drives a browser through the purchases of a local club and checks that the price on the page is
 * the sum the member is charged. The table of roads tells how to reach the page of each purchase,
 * which button buys, how the price is read and which request is sent. A loop turns each road into
 * two walks: one changes prices just before the press, the other changes the signed-in member
 * while the response is late. The later walks test lost responses, offers and gifts. Charges are
 * read from the club's state before and after a purchase and compared as a difference, so earlier
 * orders don't matter.
 */
import assert from "node:assert/strict";
import { reprice } from "../club/box";
import type { Member } from "../club/state";
import { changeBox, prepareToJoin } from "./harness/prepare";
import { type Month, type Walker, walk } from "./harness/walk";

/**
 * One way to buy something. The name goes into the titles of the walks and is also the key by
 * which openRoad finds an entry. A road without its own change gets its new prices from
 * raisePrices, and one without paid is measured by the totals in the member's order history.
 */
interface Road {
  name: string;
  email: string;
  features?: Month["features"];
  /** Opens the page of the purchase, and fills in its forms. */
  open: (walker: Walker) => Promise<unknown>;
  /**
   * Changes the price by an action of the member on the page. Returns a function that releases the delayed response.
   */
  change?: (walker: Walker) => Promise<() => void>;
  button: string;
  /** The price on the page. */
  price: RegExp;
  /** The request that buys. */
  purchase: string;
  /** What the club has charged so far, added up as on the page. */
  paid?: (member: Member) => number;
}

const SALT_ROAD = 9001;
/**
 * The rejoining road first adds this number to the box and later holds the request that changes
 * its payment type, so both places have to use the same one.
 */
const SALT_GATE = 9003;

type Part = "subtotal" | "total";

/** All that a member's orders have cost. */
const spent =
  (part: Part = "total") =>
  ({ history }: Member) => {
    let sum = 0;
    // Stringifying is only a way to visit each nested key: the replacer sees summaries at whatever
    // depth they lie, and the resulting string is dropped. Returning the value unchanged is what
    // makes the visit go on into it.
    JSON.stringify(history, (key, value) => {
      // A summary that lacks the part counts as 0. Two summaries with totals of 18.35 and 5.40 add
      // up to 23.75, give or take a floating-point residue, which is why callers compare with
      // toFixed(2).
      if (key === "summary") sum += value[part] ?? 0;
      return value;
    });
    return sum;
  };

const agree = ({ press }: Walker) => press("I agree to the terms listed below");

const fillCardAndAgree = async (walker: Walker) => {
  await walker.fillCard();
  await agree(walker);
};

/**
 * Goes through the gift forms as far as the page that sells, without buying. The delivery is both
 * the label to press and the choice of form: "Email" asks for a recipient, anything else for a
 * postal address.
 */
const openGift = async (walker: Walker, delivery: string) => {
  const { open, press, see, page } = walker;
  // The exact match keeps a short label such as "To" from matching longer labels that contain the
  // same letters. If several visible fields match, the last one in the document is filled.
  const type = (field: string, text: string) =>
    page.getByLabel(field, { exact: true }).filter({ visible: true }).last().fill(text);
  await open("/all-books");
  await press("Give a gift");
  await press("3 Month Plan");
  await press(delivery);
  await press("Next");
  if (delivery === "Email") {
    await type("Recipient email", "new@example.com");
    await type("To", "Jo");
    await press("Next");
  } else {
    await type("First Name", "Ada");
    await type("Last Name", "Reader");
    await type("JoinStreet1Address", "18 Orchard St");
    await type("JoinCityAddress", "Troy");
    await page.getByLabel("State").last().selectOption("NY");
    await type("JoinZipAddress", "12180");
    await press("JoinAddressCta");
    await see("Customize your card.");
    await press("Next");
  }
  await see("Last, but not least.");
};

/**
 * Stops at the review of the order with the buying button not yet pressed, so the upgrade road and
 * the sign-out walk can go on from here in their own way.
 */
const openJoin = async (walker: Walker) => {
  const { club, open, press, see } = walker;
  prepareToJoin(walker);
  // A banner's promotion would set a fixed price.
  for (const banner of club.state.banners) banner.promo = null;
  await open("/how-it-works");
  await press(/^Join now/);
  await press("Continue");
  await press("JoinAddressCta");
  await press("Review your order");
  await see("One last look.");
};

/**
 * The dot in "today.s" accepts a straight or a curly apostrophe, and \s* also spans a line break
 * between the label and the amount. The only group holds the amount without the dollar sign.
 */
const total = /today.s total\s*\$([\d.]+)/i;

const roads: Road[] = [
  {
    name: "joining",
    email: "prospect@example.com",
    open: openJoin,
    button: "Join now",
    price: total,
    purchase: "POST account/join",
  },
  {
    name: "an upgrade",
    email: "prospect@example.com",
    // Joining is itself a purchase and sends the same request as the upgrade. The walks therefore
    // take their starting sum and request count after this function has finished.
    open: async (walker) => {
      await openJoin(walker);
      await walker.press("Join now");
      await walker.press("Upgrade now");
    },
    button: "Confirm",
    price: total,
    purchase: "POST account/join",
  },
  {
    name: "rejoining",
    email: "lapsed@example.com",
    open: async (walker) => {
      const { account } = walker.member("lapsed@example.com");
      // Changes the account in the club's state directly, before the page of the box is opened.
      // The inner spread keeps the other cycle actions and sets only canShip.
      Object.assign(account, { credits: 2, cycleActions: { ...account.cycleActions, canShip: true } });
      await changeBox(walker, "lapsed@example.com", `/${SALT_ROAD}?selection`, `/${SALT_GATE}?add`);
      await walker.open("/my-box");
      // The button may carry either label. The anchors keep the pattern from matching a longer
      // one.
      await walker.press(/^(Check out|Rejoin now)$/);
      await agree(walker);
    },
    change: async ({ hold, press }) => {
      // The hold has to be in place before the press, or the response could arrive first. Until
      // the returned function is called, the page knows that the order is changing but not what it
      // will cost.
      const letAnswer = hold(`PUT box/${SALT_GATE}?paymentType`);
      await press(/^Pay \$/);
      return letAnswer;
    },
    button: "RejoinButton",
    price: total,
    purchase: "POST account/join",
  },
  {
    name: "a loyal member's way back",
    email: "lapsedbff@example.com",
    features: ["Loyalty Tier"],
    open: async (walker) => {
      await walker.open("/bff1/bff2");
      await walker.press("JoinAddressCta");
      await walker.see("Today's total");
      await walker.fillCard();
    },
    button: "Rejoin",
    price: total,
    purchase: "POST account/join",
  },
  {
    name: "a failed renewal",
    email: "cardfail@example.com",
    // The price pattern of this road takes the first dollar amount in the page's text, so this has
    // to end on a page where no other amount comes earlier. That price is compared with the
    // subtotals of the history, not with the totals.
    open: async (walker) => {
      await walker.open();
      await walker.press("Update now.");
      await fillCardAndAgree(walker);
    },
    button: "Renew now",
    price: /\$([\d.]+)/,
    purchase: "POST account/join",
    paid: spent("subtotal"),
  },
  {
    name: "a gift that becomes a membership",
    email: "gift@example.com",
    open: async (walker) => {
      await walker.open();
      await walker.see("Want a free book?");
      await fillCardAndAgree(walker);
    },
    button: "Join plan",
    price: /\$([\d.]+)/,
    purchase: "PUT account/renewInto",
    // This purchase is measured by the plan the account will renew into, not by an order. No plan
    // counts as 0, so the difference is the plan's whole price once it has been set.
    paid: ({ account }) => account.renewalPlan?.price ?? 0,
  },
  {
    name: "a gift by e-mail",
    email: "member@example.com",
    open: (walker) => openGift(walker, "Email"),
    button: "Buy gift",
    price: /Subtotal\s*\$([\d.]+)/,
    purchase: "POST api/v2/rdvn/gift",
    // Gifts are kept in a list of their own, apart from the order history that spent() adds up.
    paid: ({ giftOrders }) => giftOrders.reduce((sum, { price }) => sum + price, 0),
  },
  {
    name: "a gift by card, without sales tax,",
    email: "member@example.com",
    // The route has to stand before the gift forms are filled in, because they may ask for the tax
    // as soon as the address is known.
    open: async (walker) => {
      // The page then shows no total.
      await walker.page.route("**/ziptax/**", (route) => route.fulfill({ json: 0 }));
      await openGift(walker, "Gift card");
    },
    button: "Buy gift",
    price: /Subtotal\s*\$([\d.]+)/,
    purchase: "POST api/v2/rdvn/gift",
    paid: ({ giftOrders }) => giftOrders.reduce((sum, { price }) => sum + price, 0),
  },
  {
    name: "the magazine",
    email: "friend@example.com",
    features: [],
    open: async (walker) => {
      walker.member("friend@example.com").account.cycleActions!.hasCycleResponse = true;
      await walker.open("/lit-mag-upsell");
      await walker.see("Order Summary");
      await agree(walker);
    },
    button: "Subscribe to QUILLET",
    price: /Total\s*\$([\d.]+)/,
    purchase: "POST api/v2/rdvn/lit-mag/subscribe",
  },
  {
    name: "the box",
    email: "member@example.com",
    open: async (walker) => {
      walker.member().account.credits = 1;
      await changeBox(walker, "member@example.com", `/${SALT_ROAD}?selection`, `/${SALT_GATE}?add`);
      await walker.open("/my-box");
      await walker.press("Check out");
    },
    button: "Ship My Box Button",
    price: /Total\s*\$([\d.]+)/,
    purchase: "PUT box?ship",
  },
];

/** Everything that is sold costs this much more from now on. */
const raisePrices = ({ club }: Walker, by: number) => {
  // The seed's members share their plan objects with later walks: change a copy.
  club.state = structuredClone(club.state);
  // Several members can hold the same plan object, and structuredClone keeps such sharing within
  // the copy. Without this set a shared plan would go up once for each path that leads to it, and
  // a cycle would never end.
  const seen = new Set<object>();
  const raise = (value: unknown) => {
    if (!value || typeof value !== "object" || seen.has(value)) return;
    seen.add(value);
    const record = value as Record<string, unknown>;
    for (const [field, amount] of Object.entries(record)) {
      // Add-on prices change for members only: those who join get a policy with the old ones.
      const isAddOn = /ddOnPrice$/.test(field) && record.type === "Member";
      // These names must match as a whole, so a field that merely ends in "price" is left alone.
      // The add-on pattern above omits the first letter to accept both "addOnPrice" and names that
      // end in "AddOnPrice".
      const isPrice = isAddOn || /^(price|futureRenewalPlanPrice)$/.test(field);
      // Rounding to whole cents removes floating-point residue: 49.99 raised by 3 becomes 5299
      // cents, then 52.99. Past orders and gifts are not entered, since raising them would look
      // like a new charge to the functions that add up what was paid.
      if (isPrice && typeof amount === "number") record[field] = Math.round((amount + by) * 100) / 100;
      else if (field !== "history" && field !== "giftOrders") raise(amount);
    }
  };
  raise(club.state.plans);
  raise(club.state.planSets);
  raise(club.state.accounts);
  // Runs last, so that each member is repriced from plans and accounts that already carry the new
  // amounts.
  for (const member of Object.values(club.state.accounts)) reprice(member);
};

/**
 * Reads the rendered text, which leaves out elements that are not displayed, and takes the first
 * match: "Today's total $18.35" gives 18.35. Without a match the result is NaN, which fails the
 * check for a first price above 0.
 */
const priceOnPage = async ({ page }: Walker, price: RegExp) => {
  const text = await page.evaluate<string>("document.body.innerText");
  return Number(price.exec(text)?.[1]);
};

for (const road of roads) {
  const { name, email, features, open, change, button, price, purchase, paid = spent() } = road;

  // The walk counts purchase requests through four stages. A press during a price change sends
  // none, a press at the price shown sends one that the club rejects, a press during a second
  // change adds none, and the last press sends the second request, which is charged.
  walk(`the price of ${name} is on the page before it is charged`, async (walker) => {
    const { club, month, signIn, press, until, quiet, member, asked, page } = walker;
    // Roads without features pass undefined on. The magazine's empty list is truthy, so it reaches
    // month as an explicit empty list.
    month(features && { features });
    await signIn(email);
    await open(walker);
    await quiet();
    const before = paid(member(email));
    const earlier = asked(purchase).length;
    // Counts only what was sent since the page was opened; the upgrade road has already sent this
    // request once by then.
    const attempts = () => asked(purchase).length - earlier;
    const first = await priceOnPage(walker, price);
    assert.ok(first > 0, "There is a price");

    // A road's own change decides by itself how much the price moves, so the amount given here
    // matters only to roads that go through raisePrices.
    const pressAsPricesChange = async (by: number) => {
      const letAnswer = await change?.(walker);
      if (!change) raisePrices(walker, by);
      // The second press comes before the member can have read the new price.
      await page
        .getByRole("button", { name: button, exact: true })
        .filter({ visible: true })
        .last()
        .dblclick();
      // Released only after both clicks, so they fall in the time when the new price is still
      // unknown. Roads without a change have nothing to release.
      letAnswer?.();
      await quiet();
    };
    await pressAsPricesChange(3);
    const second = await priceOnPage(walker, price);
    assert.notEqual(second, first);
    assert.equal(attempts(), 0);

    // "POST account/join" splits into the method and a short path, which gets the prefix and
    // becomes "api/v1/account/join". "POST api/v2/rdvn/gift" already has its full path and stays
    // as it is.
    const [method, path = ""] = purchase.split(" ");
    club.rules = [
      { method, path: path.startsWith("api") ? path : `api/v1/${path}`, status: 400, text: "No." },
    ];
    await press(button);
    await until(() => assert.equal(attempts(), 1));
    await quiet();
    await pressAsPricesChange(2);
    const third = await priceOnPage(walker, price);
    assert.notEqual(third, second);
    // Still the one rejected request: a purchase that failed before must not let a press through
    // at a price the member hasn't seen.
    assert.equal(attempts(), 1);

    // If the club rejects the requests for the plan and the address, it still sells the plan, for the price on the page.
    const refuse = { method: "GET", times: 9, status: 404, text: "Not found." };
    // Replaces the whole list, which also drops the rule that rejected the purchase.
    club.rules = [
      { ...refuse, path: "api/v1/plan/" },
      { ...refuse, path: "api/v1/address/" },
    ];
    await press(button);
    await until(() => assert.equal(attempts(), 2));
    await quiet();
    // The starting sum dates from before the rejected request, so a charge for that one would show
    // up here as well. Both sides are rounded to cents because sums of prices are not exact in
    // floating point.
    assert.equal((paid(member(email)) - before).toFixed(2), third.toFixed(2));
  });

  walk(`a member who signs in while another pays for ${name} pays and gets nothing`, async (walker) => {
    const { month, signIn, press, follow, fill, see, until, quiet, hold, member, asked, changes } = walker;
    month(features && { features });
    // No road signs in with this address. If one did, its own purchase would change the belongings
    // that are compared at the end.
    const next = "nearbff@example.com";
    // The clone keeps the values of this moment. Without it, a change made in place would appear
    // in both snapshots and the comparison would pass regardless. Only the listed fields count, so
    // signing in may touch others.
    const belongings = () => {
      const { account, address, card, box, history, giftOrders } = member(next);
      const { credits, policy, renewalPlan, litMagPolicy, firstName } = account;
      return structuredClone({
        ...{ address, card, box, history, giftOrders },
        ...{ credits, policy, renewalPlan, litMagPolicy, firstName },
      });
    };
    const before = belongings();
    await signIn(email);
    await open(walker);
    await quiet();
    const earlier = asked(purchase).length;
    // The club has accepted the purchase; only its response is late.
    const letAnswer = hold(purchase, { json: { ok: true } });
    await press(button);
    // The purchase must be on its way before the member logs out, otherwise there would be no late
    // response to test.
    await until(() => assert.equal(asked(purchase).length, earlier + 1));

    await follow("/my-account");
    await press("Log out");
    await see("First things first.");
    await fill("Enter Email", next);
    await press("Continue CTA");
    await fill("Enter Password", "bookclub1!");
    await press("Continue CTA");
    await see("To be read");
    // Counted once the second member's home page is there, so the requests of the log-in itself
    // are left out.
    const sent = changes().length;
    letAnswer();
    await quiet();
    // Comparing the list rather than its length makes a failure show which requests were sent.
    assert.deepEqual(changes().slice(sent), []);
    assert.deepEqual(belongings(), before);
  });
}

walk("a purchase that ends after its member signed out opens no further page", async (walker) => {
  const { month, signIn, press, follow, see, quiet, until, hold, asked } = walker;
  month();
  await signIn("prospect@example.com");
  await openJoin(walker);
  await quiet();
  const before = asked("GET address").length;
  // What is held here is the request for the address that follows the press, not the purchase, so
  // the last steps of joining are still open when the member logs out.
  const letAnswer = hold("GET address");
  await press("Join now");
  await until(() => assert.equal(asked("GET address").length, before + 1));
  await follow("/my-account");
  await press("Log out");
  await see("First things first.");
  letAnswer();
  await quiet();
  // The same text was there before the response was released. Seeing it again afterwards shows
  // that no other page has taken its place.
  await see("First things first.");
});

/** Opens the page of one purchase. */
const openRoad = async (walker: Walker, name: string) => {
  const { month, signIn, quiet, member } = walker;
  const road = roads.find((each) => each.name === name)!;
  // The features of the road are not passed on, so this helper suits roads that have none. It also
  // measures with spent() instead of the road's own paid, so the purchase has to end up in the
  // order history.
  month();
  await signIn(road.email);
  await road.open(walker);
  await quiet();
  const before = spent()(member(road.email));
  return {
    road,
    shown: await priceOnPage(walker, road.price),
    // A function, because the sum is wanted after the purchase. It looks the member up again each
    // time, since raisePrices replaces the club's state and an earlier reference would go stale.
    charged: () => (spent()(member(road.email)) - before).toFixed(2),
  };
};

walk("an order can't be changed while it is being paid", async (walker) => {
  const { press, quiet, until, hold, asked, changes } = walker;
  const { road, shown, charged } = await openRoad(walker, "rejoining");
  // Opening the road may already have changed the box, so the later list is compared with this one
  // and not with an empty list.
  const box = changes("PUT box/");
  const letAnswer = hold(road.purchase);
  await press(road.button);
  await until(() => assert.equal(asked(road.purchase).length, 1));
  // Both presses fall between the purchase and its response. Neither may send a change of the box,
  // or the member would pay for another order than the one shown.
  await press(/^Pay \$/);
  await press("Remove");
  letAnswer();
  await quiet();
  assert.deepEqual(changes("PUT box/"), box);
  assert.equal(charged(), shown.toFixed(2));
});

/** Without this experiment, lapsed members see a notice about their membership in place of offers. */
const showOffersToLapsed = ({ club }: Walker) => {
  club.state.experiments = [
    { id: 138, type: "loggedin", expKey: 7, buckets: [{ low: -1, high: 65537, variant: 1 }] },
  ];
};

/** Presses the button of the lapsed member's page, and sees that exactly this was charged. */
const rejoinFor = async (price: string, walker: Walker) => {
  const { press, quiet, until, member, changes } = walker;
  await agree(walker);
  await quiet();
  // The expected price is a string with two decimals, such as "5.40", because toFixed(2) yields
  // one.
  const before = spent()(member("lapsed@example.com"));
  await press("RejoinButton");
  // Counts the join requests of the whole walk, so a walk that uses this helper must not have
  // joined before.
  await until(() => assert.equal(changes("POST account/join").length, 1));
  await quiet();
  assert.equal((spent()(member("lapsed@example.com")) - before).toFixed(2), price);
};

walk(
  "an offer that a lapsed member takes on another page reaches the price, and is charged",
  async (walker) => {
    const { club, month, signIn, open, press, see } = walker;
    month();
    showOffersToLapsed(walker);
    club.state.banners = [
      {
        ...club.state.banners[0]!,
        validPolicies: [6],
        appText: "<p>Come back for $5.</p>",
        appLinkPath: "rejoin",
        appLinkText: "Rejoin now",
        promo: club.state.promos.FRIENDLY!,
      },
    ];
    await signIn("lapsed@example.com");
    await open();
    await see("$18.35");
    // Declining the first page, which shows the usual $18.35, leads to the banner. Its button
    // carries the link text set above, and its promotion lowers the price to $5.40.
    await press("Not now");
    await press("Rejoin now");
    await see("$5.40");
    await rejoinFor("5.40", walker);
  },
);

walk("entering a gift code on the way doesn't change the price of rejoining", async (walker) => {
  const { month, signIn, open, press, see, fill, follow, page } = walker;
  month();
  showOffersToLapsed(walker);
  await signIn("lapsed@example.com");
  await open();
  await see("$18.35");
  await follow("/all-books");
  await press("Give a gift");
  await press("Redeem a gift");
  await fill("Gift code", "BOOKGIFT");
  await press("Continue");
  await see(/3 new books!/);
  // The texts are those of the visited pages in reverse order, ending where the price was first
  // seen. Waiting for each one keeps a step back from overtaking the one before.
  for (const text of ["Claim your gift.", "How many books?", "Give a gift", "$18.35"]) {
    await page.goBack();
    await see(text);
  }
  await rejoinFor("18.35", walker);
});

walk("a lost order can't be changed, and its price is checked before it is sent again", async (walker) => {
  const { club, press, see, until, quiet, asked, changes } = walker;
  const { road, shown, charged } = await openRoad(walker, "rejoining");
  const box = changes("PUT box/");
  // Only the first purchase gets this answer; the next one reaches the club.
  club.rules = [{ method: "POST", path: "/api/v1/account/join", times: 1, status: 504, text: "" }];
  await press(road.button);
  await see("Oops. Something went wrong.");
  // After the 504 the page can't know whether the order was taken, so neither press may change the
  // box.
  await press(/^Pay \$/);
  await press("Remove");
  await quiet();
  assert.deepEqual(changes("PUT box/"), box);

  raisePrices(walker, 3);
  await press(road.button);
  await see(/Your order has changed/);
  // The press has only brought up the new price. The order must not have been sent a second time.
  assert.equal(asked(road.purchase).length, 1);
  assert.notEqual(await priceOnPage(walker, road.price), shown);
  await press("Remove");
  // Once the page has told the member about the change, the box can be edited again, and the
  // removal sends exactly one more request.
  await until(() => assert.equal(changes("PUT box/").length, box.length + 1));
  await quiet();
  // Read after the removal, because both the raised prices and the smaller box affect what is
  // charged.
  const latest = await priceOnPage(walker, road.price);
  await press(road.button);
  await see("Welcome back!");
  await quiet();
  assert.equal(charged(), latest.toFixed(2));
});

walk("an upgrade is charged once, though the club fails after it has charged it", async (walker) => {
  const { press, see, page, expectError } = walker;
  const { road, shown, charged } = await openRoad(walker, "an upgrade");
  expectError("500");
  // Set up only after the road is open, since joining uses the same request and has to succeed.
  // Fetching first lets the club charge the upgrade; only then does the app receive the 500.
  await page.route("**/account/join", async (route) => {
    await route.fetch();
    await route.fulfill({ status: 500, body: "Down" });
  });
  await press(road.button);
  await see(/^Woo hoo! Your membership has been upgraded/);
  // A repeated charge would make this twice the price shown.
  assert.equal(charged(), shown.toFixed(2));
});

walk("a gift that may have been charged is bought again only once confirmed", async (walker) => {
  const { month, signIn, press, see, until, member, page, expectError } = walker;
  month();
  const { giftOrders, account } = member();
  // Only a member's first gift earns a coupon. A new coupon would tell the app that the gift has been bought.
  giftOrders.push({ code: "EARLIER", price: 49.99, currencyCode: "USD", gift: {} });
  account.coupons = [];
  await signIn("member@example.com");
  await openGift(walker, "Email");
  expectError("500");
  await page.route("**/api/v2/rdvn/gift", async (route) => {
    await route.fetch();
    await route.fulfill({ status: 500, body: "Our post office is closed." });
  });
  await press("Buy gift");
  await see("Our post office is closed.");
  // A locator looks for its element anew at each use, so this one serves for both the disabled and
  // the enabled state.
  const buy = page.getByRole("button", { name: "Buy gift", exact: true }).filter({ visible: true }).last();
  await until(async () => assert.ok(await buy.isDisabled()));
  // The earlier gift and the new one: the club has recorded the purchase although the app was told
  // that it failed.
  assert.equal(member().giftOrders.length, 2);
  await press("I’ve checked: there is no order in my e-mail.");
  await until(async () => assert.ok(await buy.isEnabled()));
});
