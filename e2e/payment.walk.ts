/*
 * Follows members through the forms for address and card, from the cart, from a failed renewal and
 * from a lapsed membership. Where a request is to fail or to wait, a rule in `club.rules` arranges
 * it before the press or sign-in that sends it. The walks then compare what the page shows with
 * what the club has stored, and count the join requests to prove that a double click pays once.
 */
import assert from "node:assert/strict";
import { changeBox, pressWithoutConsent } from "./harness/prepare";
import { type Walker, walk } from "./harness/walk";

const SALT_ROAD = 9001;

/** The cart of a member who has picked a book. */
const openCart = async (walker: Walker, email = "member@example.com") => {
  const { signIn, open, press, see } = walker;
  await signIn(email);
  await changeBox(walker, email, `/${SALT_ROAD}?selection`);
  await open("/my-box");
  await press("Check out");
  await see("Payment method");
};

walk("a member changes their address to the one that the address check suggests", async (walker) => {
  const { club, month, press, see, gone, fill, page } = walker;
  month();
  await openCart(walker);
  // Set after the cart is open, so that the single refusal meets the address. The first "Continue"
  // fails and the second one saves.
  club.rules = [{ method: "PUT", path: "/api/v1/account", times: 1, status: 500, text: "Down" }];
  await press("Edit Shipping Address");
  await fill("JoinStreet1Address", "18 Orchard St");
  await fill("JoinStreet2Address", "  ");
  await fill("JoinCityAddress", "Albany");
  await see("Please enter a valid address.");
  await fill("JoinStreet2Address", "");
  await fill("JoinZipAddress", "12180");
  await press("JoinAddressCta");
  await see("Hm, is this right?");
  await press("Continue");
  await see("Oops, something went wrong!");
  // A failed save must leave the form as the member typed it, with Albany and not the suggested
  // Troy.
  assert.equal(await page.getByLabel("JoinCityAddress").inputValue(), "Albany");
  await press("JoinAddressCta");
  await press("Continue");
  await gone("Edit shipping address");
  await see("TROY, NY 12180");
  // If no address was stored, the empty object gives two undefined values, and the comparison
  // below fails with a readable difference.
  const { countryCode, street1 } = walker.member().address ?? {};
  // The suggestion is stored and not the typed text: "18 Orchard St" has become "18 ORCHARD ST".
  assert.deepEqual([countryCode, street1], ["US", "18 ORCHARD ST"]);
});

walk("a member whose card failed agrees to the terms, and renews with another card once", async (walker) => {
  const { club, month, member, press, see, gone, until, fillCard, page, changes } = walker;
  month();
  club.state.experiments = [
    { id: 159, type: "loggedin", expKey: 7, buckets: [{ low: -1, high: 65537, variant: 1 }] },
  ] as never;
  await openCart(walker, "cardfail@example.com");
  await press("Change Payment Method");
  await see("Your membership failed to renew. Update your payment info for more great reads.");
  for (const text of ["1 credit plan", "TBD"]) await see(text);
  const renew = page.getByRole("button", { name: "Renew Now" });
  await pressWithoutConsent(walker, "Renew Now");
  await see("Please agree to the terms below to confirm your purchase.");
  // In this state the form has "Renew Now" in place of "Save", so a new card can't be stored
  // without renewing.
  assert.equal(await page.getByRole("button", { name: "Save" }).count(), 0);

  // Stripe's well-known test number for a card that is declined.
  await fillCard("4000000000000002");
  await press("I agree to the terms listed below");
  await gone("Please agree to the terms below to confirm your purchase.");
  await renew.click();
  await see("Oops. Something went wrong.");
  await fillCard();
  // The consent given before the declined try still holds, so the terms aren't pressed again.
  await renew.dblclick();
  await gone("Edit payment method");
  await until(() => assert.equal(member("cardfail@example.com").account.policy?.type, "Member"));
  // One request with the declined card and one from the double click.
  assert.equal(changes("POST account/join").length, 2);
});

walk("the card that a lapsed member types pays, although the saved one arrives meanwhile", async (walker) => {
  const { club, month, member, signIn, open, press, see, until, asked, quiet, fillCard, changes } = walker;
  month();
  // The empty function only gives the variable a value. The promise runs its callback immediately,
  // so `release` is the real resolver before the rule is set.
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Each matching read waits for `held`, and 99 is far more than the two expected, so none slips
  // through early.
  club.rules = [{ path: "/svc/commerce/stripePaymentMethod", held, times: 99 }];
  await signIn("lapsed@example.com");
  await open();
  await see("$18.35");
  // One read of the sign-in, and one of the page.
  await until(() => assert.equal(asked("GET svc/commerce/stripePaymentMethod").length, 2));
  await fillCard("5555555555554444");
  release();
  // Lets the page take in the late responses before it pays. Without this the walk could finish
  // before they had a chance to replace the card.
  await quiet();
  await press("I agree to the terms listed below");
  await press("RejoinButton");
  await see("Welcome back!");
  assert.equal(changes("POST account/join").length, 1);
  // The last digits of the typed number, which show that it was used and not the saved one.
  assert.equal(member("lapsed@example.com").card?.last4, "4444");
});

walk("on a small phone a member sees all of the card that they type", async (walker) => {
  const { month, signIn, open, press, page } = walker;
  month();
  await page.setViewportSize({ width: 360, height: 640 });
  await signIn("giftplan@example.com");
  await open();
  await press("Update now.");
  for (const [name, text] of [
    ["CVV", "8888"],
    ["Expiration date", "1228"],
    ["Zip code", "K1A0B1"],
  ] as const) {
    const field = page.getByLabel(name, { exact: true });
    // Types key by key, as a member would, so that any formatting done while typing is part of the
    // measured text.
    await field.pressSequentially(text);
    // `scrollWidth` grows beyond `clientWidth` as soon as the text is wider than the field, which
    // means that part of it is hidden.
    assert.ok(await field.evaluate((input) => input.scrollWidth <= input.clientWidth), `${name} is cut off`);
  }
});
