/*
 * Drives the buying and redeeming of gift memberships through a browser, from the first choice to
 * the result on the screen. Each walk calls month, then signIn, then openGifts: the reset must
 * come first because signIn stores its session in the club's state, and the page that opens next
 * reads the stored token. Walks then check two things: the texts on the screen, and the club's
 * request log, which shows what was really sent and how often. Slow or failing answers come from
 * club.rules and hold, set just before the press that they concern.
 */
import assert from "node:assert/strict";
import { type Walker, walk } from "./harness/walk";

/**
 * Returns the locator itself, so that a walk can double-click it or ask whether it is disabled. It
 * takes the last visible match, whereas press takes the first one.
 */
const buttonOn = ({ page }: Walker, name: string) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();

/** Types into the page in front; the ones behind it may hold fields of the same name. */
const type = async ({ page }: Walker, field: string, text: string) =>
  page.getByLabel(field, { exact: true }).filter({ visible: true }).last().fill(text);

const openGifts = async ({ open, press, see }: Walker) => {
  await open("/all-books");
  await press("Give a gift");
  await see("How many books?");
};

/**
 * The log drops "api/v1/" from paths but keeps "api/v2/", hence the full prefix here. The method
 * keeps redemptions, which are PUT requests, out of the result.
 */
const orders = ({ changes }: Walker) => changes("POST api/v2/rdvn/gift");

walk("a gift by e-mail is bought once, however slow the club is", async (walker) => {
  const { club, month, signIn, press, see, gone, until, hold, page } = walker;
  month();
  await signIn("member@example.com");
  await openGifts(walker);
  // count() answers at once without waiting, so the check is repeated until the page has loaded.
  await until(async () => assert.equal(await page.getByText("SAVE $20! BEST DEAL").count(), 1));
  await press("3 Month Plan");
  await see("Choose your delivery method.");
  await press("Email");
  await press("Next");
  // The space is deliberate: the summary below must show the address without it.
  await type(walker, "Recipient email", "new @example.com");
  await page.getByLabel("Delivery month").selectOption("June");
  await page.getByLabel("Day").selectOption("10");
  await page.getByLabel("Year").selectOption("2033");
  // A single letter is refused as a name, and "Jo" is accepted further down.
  await type(walker, "To", "J");
  await type(walker, "From", "Robin");
  await see("Please enter a valid name.");
  await type(walker, "To", "Jo");
  // "Buy gift" appears in the place of "Next", where the second tap of a double tap would press it.
  await buttonOn(walker, "Next").dblclick({ delay: 80 });
  for (const text of ["3-book gift membership", "new@example.com", "Jun. 10, 2033", "$4.00", "$53.99"])
    await see(text);
  // The summary is on the screen by now, so an order sent by the second tap would be in the log.
  assert.equal(orders(walker).length, 0);

  club.rules = [{ method: "GET", path: "/api/v1/account/login", status: 500, text: "Down" }];
  // Must follow the assignment to club.rules, which replaces the whole list and would drop the
  // held rule.
  const letAnswer = hold("POST api/v2/rdvn/gift");
  walker.expectError("500");
  await buttonOn(walker, "Buy gift").dblclick();
  // Leaves while the order is still unanswered, then returns to the last step. The answer is let
  // through only there, and must lead to the result without a second order.
  await page.goBack();
  await see("Set up your gift.");
  await buttonOn(walker, "Next").click();
  await see("Last, but not least.");
  letAnswer();
  await see("Score.");
  const [order = "", ...more] = orders(walker);
  assert.equal(more.length, 0);
  // June 10, 2033 is sent as the last second of that day in UTC, although the browser runs on New
  // York time.
  for (const part of ['"deliveryAddress":{"name":"Jo"}', '"deliveryDate":"2033-06-10T23:59:59.000Z"'])
    assert.ok(order.includes(part), `${part} in ${order}`);
  await page.goBack();
  await see("How many books?");
  await gone("Buy gift");
});

walk("a mailed card goes to the corrected address, with its message", async (walker) => {
  const { month, signIn, press, see, page } = walker;
  month();
  await signIn("prospect@example.com");
  await openGifts(walker);
  await press("6 Month Plan");
  await press("Gift card");
  await press("Next");
  await see(/^Estimated delivery between /);
  await type(walker, "First Name", "Ada");
  await type(walker, "Last Name", "Reader");
  await type(walker, "JoinStreet1Address", "18 Orchard St");
  await type(walker, "JoinStreet2Address", "Apt 4");
  await type(walker, "JoinCityAddress", "Troy");
  await page.getByLabel("State").last().selectOption("NY");
  await type(walker, "JoinZipAddress", "12180");
  await press("JoinAddressCta");
  await see("Customize your card.");
  await type(walker, "Personal message", "Read well.");
  await press("Next");
  await see(/Apt 4/);
  await press("Change send to");
  // Changes the street alone. The order must still carry "Apt 4" from the first entry.
  await type(walker, "JoinStreet1Address", "20 Orchard St");
  await press("Save");
  await see(/20 Orchard St/);

  // This press comes before any card is filled in. The single order counted at the end shows that
  // the refused attempt sent none.
  await press("Buy gift");
  await see("Oops! Please enter valid credit card information and try again.");
  await walker.fillCard();
  // Typed in lower case, but shown and ordered as "GIFT20".
  await type(walker, "Promo code", "gift20");
  await press("Apply");
  await see("GIFT20 promo applied!");
  await see("-$19.20");
  await press("Buy gift");
  await see("Score.");
  const [order = "", ...more] = orders(walker);
  assert.equal(more.length, 0);
  for (const part of ["20 Orchard St", "Apt 4", "Read well.", '"promo":"GIFT20"', '"name":"Ada"'])
    assert.ok(order.includes(part), `${part} in ${order}`);
});

walk("a Canadian gives a gift in the United States, which alone get cards by mail", async (walker) => {
  const { month, signIn, press, see, gone, until, asked, page } = walker;
  month({ features: ["True North gifting"] });
  await signIn("canada@example.com");
  await openGifts(walker);
  await see("$67.99");
  await press("Give a gift");
  await see("3-book CA membership");
  await press(/^3-book CA/);
  await press("Next");
  await see("Heads up! This gift can only be redeemed in Canada.");
  await gone("Gift card");
  await press("Click here");
  await press("Gift card");
  await see("Heads up! This gift can only be redeemed in the US.");
  // Switching to Canada withdraws the gift card that was just chosen, which leaves no delivery
  // method, so "Next" must be disabled.
  await press("Click here");
  await gone("Gift card");
  await until(async () => assert.ok(await buttonOn(walker, "Next").isDisabled()));
  await press("Email");
  await press("Click here");
  await press("Next");
  await type(walker, "Recipient email", "new@example.com");
  await type(walker, "To", "Jo");
  await press("Next");
  await see("$49.99");
  // The tax request may come after the price is visible, so the check repeats. It looks at the
  // latest request, since earlier ones may precede the change of country.
  await until(() => assert.match(asked("GET svc/commerce/ziptax").at(-1) ?? "", /currencyCode=USD$/));
  // The tabs appear in the place of the button. A shield covers them at first, or a double tap would press one.
  const tabsAreCovered = page.waitForFunction(`(() => {
    const tabs = document.querySelector('[role="tablist"]');
    const { x, y, width, height } = tabs?.getBoundingClientRect() ?? {};
    return tabs && !tabs.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  })()`);
  // The wait for the shield is already running before this press. Started afterwards, it could
  // miss a shield that is soon lifted.
  await press("Buy gift");
  await tabsAreCovered;
  await see("Score.");
});

walk("a member redeems a gift, also when the club is down right after it", async (walker) => {
  const { club, month, signIn, press, see, fill, member, changes } = walker;
  month();
  await signIn("member@example.com");
  const before = member().account.credits ?? 0;
  await openGifts(walker);
  await press("Redeem a gift");
  await fill("Gift code", "OLD");
  club.rules = [{ method: "GET", path: "/api/v2/rdvn/gift/OLD", status: 403, text: "No." }];
  walker.expectError("403");
  await press("Continue");
  await see("The gift code you entered has already been redeemed.");
  await see("Claim your gift.");

  await fill("Gift code", "BOOKGIFT");
  // Replaces the rule for "OLD" and fails a single login request, so a later one can succeed.
  club.rules = [{ method: "GET", path: "/api/v1/account/login", times: 1, status: 500, text: "Down" }];
  walker.expectError("500");
  await buttonOn(walker, "Continue").dblclick();
  await see("Your redeemed your gift membership and 3 book credits have been added to your account.");
  assert.equal(changes("PUT api/v2/rdvn/gift").length, 1);
  // Compares with the credits read before the redemption, so the walk doesn't depend on the seed's
  // number.
  assert.equal(member().account.credits, before + 3);
  await press("Got it!");
  await see("Make my RDVN");
});

walk("a member who went back while redeeming a gift sees the result on trying again", async (walker) => {
  const { month, signIn, press, see, fill, until, quiet, hold, changes, page } = walker;
  month();
  await signIn("member@example.com");
  await openGifts(walker);
  const redeem = async () => {
    await press("Redeem a gift");
    await fill("Gift code", "BOOKGIFT");
    await press("Continue");
  };
  const redemption = "PUT api/v2/rdvn/gift/BOOKGIFT";
  const letAnswer = hold(redemption);
  await redeem();
  // Going back before the request has reached the club would test a redemption that was never
  // sent.
  await until(() => assert.equal(changes(redemption).length, 1));
  await page.goBack();
  await see("How many books?");
  letAnswer();
  // Lets the first answer and any requests that follow it finish before the second try.
  await quiet();
  await redeem();
  await see(/3 book credits have been added/);
  // Still one request after two tries: the second shows the result of the first.
  assert.equal(changes(redemption).length, 1);
});

walk("a newcomer redeems a gift and becomes a member at the address on the page", async (walker) => {
  const { club, month, signIn, press, see, fill, member, changes, page } = walker;
  const email = "prospect@example.com";
  month();
  const newcomer = member(email);
  // Copies the default member's address under an id of its own, which the account then refers to.
  // This must happen after month, which resets the records.
  newcomer.address = { ...member().address, id: 6001 };
  newcomer.account.addressId = 6001;
  await signIn(email);
  await openGifts(walker);
  await press("Redeem a gift");
  await fill("Gift code", "BOOKGIFT");
  await press("Continue");
  await see(/3 new books!/);
  club.rules = [{ method: "PUT", path: "/api/v1/account", delayMs: 1500 }];
  await type(walker, "JoinStreet1Address", "99 River St");
  await press("JoinAddressCta");
  await see("You’re all set!");
  await press("Get started");
  await see("Make my RDVN");
  // The space after "account" leaves out longer paths that merely begin with that word.
  const told = changes("PUT ").filter((change) => /^PUT (account |api.v2.rdvn.gift)/.test(change));
  // Checks order as well as content: the account is saved first, then the gift redeemed, both with
  // the new street.
  assert.deepEqual(
    told.map((change) => [change.split(" ")[1], change.includes("99 River St")]),
    [
      ["account", true],
      ["api/v2/rdvn/gift/BOOKGIFT", true],
    ],
  );
  assert.equal(member(email).address?.street1, "99 River St");
  assert.deepEqual([member(email).account.policy?.type, member(email).account.credits], ["Member", 3]);
  // After a reload the membership has to come from the club and the browser's storage, not from
  // the page's memory.
  await page.reload();
  await see("Make my RDVN");
});
