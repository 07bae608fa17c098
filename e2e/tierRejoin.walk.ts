/*
 * Takes a lapsed member through rejoining by a link, once without trouble and once with a box that
 * fails to ship. Both walks count the changes sent to the club, because the main rule is that a
 * member pays once, whatever is pressed again.
 */
import assert from "node:assert/strict";
import { changeBox } from "./harness/prepare";
import { walk } from "./harness/walk";

const email = "lapsedbff@example.com";

walk("a lapsed BFF comes back by the link of their tier, for the price that was shown", async (walker) => {
  const { month, open, see, gone, press, fill, page, changes } = walker;
  month({ features: ["Loyalty Tier"] });
  await open("/bff1/bff2");
  await see("We’ve missed you.");
  await see("Rejoin today to reclaim your BFF status and get your free birthday book!");
  await fill("Email", email);
  await fill("Password", "bookclub1!");
  await press("Log in");
  await see("You’re still our BFF.");
  await see("1. Shipping");
  // Goes ahead to billing, back to shipping and ahead again, so both directions between the steps
  // are covered.
  await press("JoinAddressCta");
  await see("2. Billing");
  await press("Shipping");
  await see("1. Shipping");
  await press("JoinAddressCta");
  await see("Today's total");
  const rejoin = page.getByRole("button", { name: "Rejoin", exact: true });
  // The first press comes before a card is filled in, and must lead to a message and no purchase.
  await rejoin.click();
  await see("Oops! Please enter valid credit card information and try again.");
  await walker.fillCard();
  // Two quick clicks must still make one purchase, which the empty rest of the list confirms
  // below.
  await rejoin.dblclick();
  await see(/^Welcome back to the BFF life, Gideon!/);
  await see("Browse books");
  const [purchase = "", ...more] = changes("POST account/join");
  assert.equal(more.length, 0);
  // These are looked for in the request's text, so they must match its JSON to the letter, without
  // spaces.
  for (const part of ['"promoCode":"BFF"', '"shipBox":false', '"id":12']) {
    assert.ok(purchase.includes(part), `${part} in ${purchase}`);
  }
  await press("See your Relationship Status");
  await see("Making moves, Gideon.");
  await page.goBack();
  await page.goBack();
  await gone("2. Billing");
});

walk(
  "a member who paid but whose box failed to ship is not charged again, and the twelfth box is celebrated",
  async (walker) => {
    const { club, month, signIn, open, press, see, changes } = walker;
    month({ features: ["Loyalty Tier"] });
    await changeBox(walker, email, "/9001?selection");
    // Fails the first shipping only, so the second press on Rejoin can finish what the first
    // began.
    club.rules = [{ method: "PUT", path: "/api/v1/box?ship", times: 1, status: 500, text: "Down" }];
    await signIn(email);
    await open("/bff1/bff1");
    await press("JoinAddressCta");
    await see("Today's total");
    await walker.fillCard();
    await press("Rejoin");
    await see("Oops. Something went wrong.");
    await press("Rejoin");
    await see("BFF rewards");
    await press("Close");
    await see("12 Boxes shipped");
    await press("Check your box status");
    await see("We’ve got your order.");
    // The payment went through the first time, so the second press repeats the shipping alone: one
    // join, two attempts to ship.
    assert.equal(changes("POST account/join").length, 1);
    assert.equal(changes("PUT box?ship").length, 2);
  },
);
