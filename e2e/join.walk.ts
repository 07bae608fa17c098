/*
 * Walks a prospect through the steps of joining: the box, the address, the card, the last review
 * and the purchase. Each walk sets up the club with `month`, may fill the box first, and gets to
 * the first step through `openJoin`. Faults go in through `club.rules`, or an answer is held back,
 * and the walks then count the requests that changed something. Those counts show what the screens
 * can't: that nobody joins twice, and when a box is shipped again.
 */
import assert from "node:assert/strict";
import { changeBox, prepareToJoin } from "./harness/prepare";
import { type Walker, walk } from "./harness/walk";

const SALT_ROAD = 9001;
const email = "prospect@example.com";

/**
 * Stops at the first step, before anything is sent for the purchase. A box that a walk wants to
 * find there must be changed before this call.
 */
const openJoin = async ({ signIn, open, press, see }: Walker) => {
  await signIn(email);
  await open("/how-it-works");
  await press(/^Join now/);
  await see("Review order");
};

walk("a visitor becomes a member with a promo code, and pays the price that was shown", async (walker) => {
  const { club, month, press, see, gone, fill, page, changes } = walker;
  month();
  await page.setViewportSize({ width: 1280, height: 800 });
  await openJoin(walker);
  for (const text of ["Your first book", "Pick after you join", "$16.99"]) await see(text);
  await press("Enter promo code");
  await fill("Promo code", "fiveoff");
  await press("Apply");
  await see("Your first month promotion applied!");
  await see("$11.99");
  await press("Continue");

  await see("Tell us where to ship.");
  // Both faults have `times: 1`, so the same two presses fail at first and get through when
  // repeated below. The quote comes 1.5 seconds late, so the steps also have to cope with a slow
  // price.
  club.rules = [
    { method: "PUT", path: "/api/v1/account", times: 1, status: 500, text: "Down" },
    { method: "GET", path: "/api/v1/address/", times: 1, status: 500, text: "Down" },
    { method: "GET", path: "/api/v1/quote/subscription", times: 1, delayMs: 1500 },
  ];
  await fill("JoinStreet1Address", "18 Orchard St");
  await fill("JoinCityAddress", "Albany");
  await page.getByLabel("State").selectOption("NY");
  await fill("JoinZipAddress", "12180");
  await press("JoinAddressCta");
  await press("Continue");
  await see("Oops, something went wrong!");
  await press("JoinAddressCta");
  await press("Continue");

  await see(/billing info\./);
  await press("Review your order");
  await see("Oops! Please enter valid credit card information and try again.");
  await walker.fillCard();
  await press("Review your order");

  await see("One last look.");
  await see("$11.99");
  // The promotion is for the first month only: $11.99 now, but $16.99 at each renewal. The pattern
  // leaves the day open, as in "10th".
  await see(/you will be renewed on the \d+\w\w of each month for \$16.99 plus tax and 1 credit/);
  const join = page.getByRole("button", { name: "Join now" });
  // The second click comes before the club can have answered the first. `more` must be empty, so
  // the two clicks make one purchase.
  await join.dblclick();
  await see("You’re in!");
  const [purchase = "", ...more] = changes("POST account/join");
  assert.equal(more.length, 0);
  // The code was typed as "fiveoff" and must be sent in capitals.
  for (const part of ['"promoCode":"FIVEOFF"', '"shipBox":false', '"id":11'])
    assert.ok(purchase.includes(part), `${part} in ${purchase}`);
  await page.goBack();
  // `count` doesn't wait, so the page has to have changed before the check that Back doesn't lead
  // to the review again.
  await gone("You’re in!");
  assert.equal(await page.getByText("One last look.").count(), 0);
});

walk("a member whose first box could not ship is not charged again for it", async (walker) => {
  const { club, month, press, see, changes } = walker;
  month();
  prepareToJoin(walker);
  await changeBox(walker, email, `/${SALT_ROAD}?selection`);
  await openJoin(walker);
  await see("Review your box.");
  await press("Continue");
  await press("JoinAddressCta");
  await press("Review your order");
  // Fails one request only. The first press joins and then fails to ship; the second has only the
  // shipping left to do. Hence one join and two requests to ship at the end.
  club.rules = [{ method: "PUT", path: "/api/v1/box", times: 1, status: 500, text: "Down" }];
  await press("Join now");
  await see("Oops. Something went wrong.");
  await press("Join now");
  await see("You’re in!");
  assert.equal(changes("POST account/join").length, 1);
  assert.equal(changes("PUT box?ship").length, 2);
});

walk("a new member whose first box is refused is in, and finds the reason at the box", async (walker) => {
  const { club, month, press, see, follow, changes } = walker;
  month();
  prepareToJoin(walker);
  await changeBox(walker, email, `/${SALT_ROAD}?selection`);
  await openJoin(walker);
  await press("Continue");
  await press("JoinAddressCta");
  await press("Review your order");
  const soldOut = "This book is sold out.";
  // Refuses twice: once while joining, where the member still gets in, and once at the first press
  // in the box, where the reason is shown. The third request goes through.
  club.rules = [{ method: "PUT", path: "/api/v1/box?ship", times: 2, status: 422, text: soldOut }];
  await press("Join now");
  await see("You’re in!");
  await follow("/my-box");
  await press("Check out");
  await press("Ship My Box Button");
  await see(soldOut);
  await press("Ship My Box Button");
  await see("We’ve got your order.");
  assert.equal(changes("POST account/join").length, 1);
});

walk("an issue of the magazine alone ships nothing, and waits in the new member's box", async (walker) => {
  const { month, press, see, member, changes } = walker;
  month();
  prepareToJoin(walker);
  await changeBox(walker, email, "/501?add");
  await openJoin(walker);
  await press("Continue");
  await press("JoinAddressCta");
  await press("Review your order");
  await press("Join now");
  await see("You’re in!");
  // The magazine is still in the box, so the walk tells "not shipped" from "lost".
  assert.equal(changes("PUT box?ship").length, 0);
  assert.deepEqual(
    member(email).box.items?.map(({ product }) => product.id),
    [501],
  );
});

walk("a late response to a saved address doesn't move a member who has gone back", async (walker) => {
  const { month, press, see, fill, until, quiet, hold, page, changes } = walker;
  month();
  await openJoin(walker);
  await press("Continue");
  await fill("JoinStreet1Address", "18 Orchard St");
  await fill("JoinCityAddress", "Troy");
  await page.getByLabel("State").selectOption("NY");
  await fill("JoinZipAddress", "12180");
  const letAnswer = hold("PUT account");
  await press("JoinAddressCta");
  // The request must be on its way before the walk goes back. Otherwise there would be no late
  // answer to test.
  await until(() => assert.equal(changes("PUT account").length, 1));
  await page.goBack();
  await see("Review your order.");
  letAnswer();
  // "Review your order." is on the page already, so `see` alone would pass before the late answer
  // could do any harm.
  await quiet();
  await see("Review your order.");
  assert.equal(changes("PUT account").length, 1);
});
