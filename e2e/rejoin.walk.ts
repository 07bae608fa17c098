/*
 * Takes lapsed members and members with a failed card through rejoining and renewing, and compares
 * what the screen says with what reached the club. The usual course is to prepare the member, sign
 * in, agree to the terms, press the paying button and count the requests with `changes`. Failures
 * come in two kinds: `club.rules` makes the club refuse a request, while `page.route` lets the
 * request through to the club and loses the response. The counts matter most, since a repeated
 * "POST account/join" would be a second charge.
 */
import assert from "node:assert/strict";
import { changeBox, pressWithoutConsent } from "./harness/prepare";
import { type Walker, walk } from "./harness/walk";

const SALT_ROAD = 9001;
const BOOKMARK = 3401;

/**
 * Needed before the paying button is accepted; the first walk shows the message that appears
 * without it.
 */
const agree = async ({ press }: Walker) => press("I agree to the terms listed below");

walk("a lapsed member agrees, rejoins once for the price that was shown, and says why", async (walker) => {
  const { month, signIn, open, press, see, gone, fill, until, page, changes } = walker;
  month();
  await signIn("lapsed@example.com");
  await open();
  await see("Resume your membership.");
  await see("Monthly plan");
  await see("$18.35");
  // Another state has another tax: the new price must be on the page, and be the one charged.
  await press("Edit Shipping Address");
  await fill("JoinStreet1Address", "4 Pine St");
  await fill("JoinCityAddress", "Portland");
  await page.getByLabel("State").selectOption("OR");
  await fill("JoinZipAddress", "97201");
  await press("JoinAddressCta");
  // The purchase below must start from the new price, so the old one has to be gone first.
  await gone("$18.35");
  const rejoin = page.getByRole("button", { name: "RejoinButton" });
  await pressWithoutConsent(walker, "RejoinButton");
  await see("Please agree to the terms below to confirm your purchase.");
  await agree(walker);
  // The second click must not buy again, which the count of one purchase below confirms.
  await rejoin.dblclick();
  await see("Welcome back!");
  const purchases = changes("POST account/join");
  assert.equal(purchases.length, 1);
  // The pattern needs `id` to be the first key of `plan` in the body that was sent. Without a
  // purchase, the empty text fails the match.
  assert.match(purchases[0] ?? "", /"plan":\{"id":11,/);
  assert.ok(changes("PUT termsOfUse").length > 0);

  const reasons = page.getByRole("checkbox");
  // The third click goes beyond the limit of two and brings up the message. The click after it on
  // the same box takes that choice back, so the survey sends two answers.
  for (const index of [0, 1, 2]) await reasons.nth(index).click();
  await see("Select up to 2.");
  await reasons.nth(2).click();
  await press("Submit and continue");
  await see(/^You’re officially a member — again\./);
  await until(() => assert.match(changes("POST survey/3")[0] ?? "", /"response":"301,302"/));
  await press("Dive in");
  await see(/\d hardcover selections/);
  // Neither the purchase nor the survey is behind the home: Back leaves the app for the page before it.
  await page.goBack();
  await until(() => assert.match(page.url(), /_club\/requests$/));
});

walk(
  "a member who rejoins with goods in the box sees them in the order, and can take them out",
  async (walker) => {
    const { month, member, signIn, open, press, see, gone } = walker;
    month();
    const email = "lapsed@example.com";
    // Both go into the box before signing in, so that the app finds them there when it loads.
    await changeBox(walker, email, `/${SALT_ROAD}?selection`, `/${BOOKMARK}?add`);
    await signIn(email);
    await open("/my-box");
    // The button may carry either label; the anchors keep out longer names that contain one of
    // them.
    await press(/^(Check out|Rejoin now)$/);
    await see("The Goods");
    await see("Brass Bookmark");
    await see("$30.99");
    await press("Remove");
    await gone("The Goods");
    await gone("$30.99");
    // Two items went in and the selection is left: the removal has reached the club and not just
    // the page.
    assert.equal(member(email).box.items?.length, 1);
  },
);

walk("a member who has rejoined but whose box failed to ship is not charged again", async (walker) => {
  const { club, month, signIn, open, press, see, changes } = walker;
  month();
  await changeBox(walker, "lapsed@example.com", `/${SALT_ROAD}?selection`);
  // Refuses the first shipping and lets the next one pass, while the purchase before it goes
  // through.
  club.rules = [{ method: "PUT", path: "/api/v1/box?ship", times: 1, status: 500, text: "Down" }];
  await signIn("lapsed@example.com");
  await open("/my-box");
  await press(/^(Check out|Rejoin now)$/);
  await see("One last look.");
  await agree(walker);
  await press("RejoinButton");
  await see("Oops. Something went wrong.");
  await see("One last look.");
  // The terms are not agreed to anew: the consent from the first attempt still holds.
  await press("RejoinButton");
  await see("Welcome back!");
  // The first press joins and fails to ship, the second just ships: one purchase, two shippings.
  assert.equal(changes("POST account/join").length, 1);
  assert.equal(changes("PUT box?ship").length, 2);
  await press("Submit and continue");
  await see("Your box is in the works. We'll email you as soon as it ships.");
});

walk("a member who has paid is in, though the club refuses their record and box", async (walker) => {
  const { club, month, signIn, open, press, see, member, changes } = walker;
  month();
  await changeBox(walker, "lapsed@example.com", `/${SALT_ROAD}?selection`);
  // With a 409 the member is let in despite both refusals, unlike with the 500 for shipping in the
  // walk above, which keeps them on the order with an error.
  club.rules = [
    { method: "PUT", path: "/api/v1/account", times: 1, status: 409, text: "That address is taken." },
    { method: "PUT", path: "/api/v1/box?ship", times: 1, status: 409, text: "This book is sold out." },
  ];
  await signIn("lapsed@example.com");
  await open("/my-box");
  await press(/^(Check out|Rejoin now)$/);
  await agree(walker);
  await press("RejoinButton");
  await see("Welcome back!");
  await press("Submit and continue");
  await see(/^You’re officially a member — again\./);
  for (const step of ["POST account/join", "PUT account", "PUT box?ship"]) {
    // Each step is sent once, so a refused step is not tried again behind the member's back.
    assert.equal(changes(step).length, 1, step);
  }
  // The refused shipping leaves the book in the box.
  assert.equal(member("lapsed@example.com").box.items?.length, 1);
});

walk("a lost order counts as paid, although another device has used credits meanwhile", async (walker) => {
  const { month, member, signIn, open, press, see, page, changes, expectError } = walker;
  month();
  const { account } = member("lapsed@example.com");
  account.credits = 2;
  await signIn("lapsed@example.com");
  await open();
  await see("$18.35");
  await agree(walker);
  // Changed after the page has loaded with 2 credits, so the app and the club now disagree. The
  // lost response below has to be recognised as a payment all the same.
  account.credits = 0;
  expectError("504");
  await page.route("**/account/join", async (route) => {
    // The request does reach the club, which carries it out; the page then gets a 504 instead of
    // the club's answer. One purchase in the count below means that the app didn't send it a
    // second time.
    await route.fetch();
    await route.fulfill({ status: 504, body: "" });
  });
  await press("RejoinButton");
  await see("Welcome back!");
  assert.equal(changes("POST account/join").length, 1);
});

/** Signs in only on the box page: for a member who is signed in at the start, the rejoin page would be below the box. */
const openRejoinFromBox = async (walker: Walker) => {
  const { month, open, fill, press, page } = walker;
  month();
  await changeBox(walker, "lapsed@example.com", `/${SALT_ROAD}?selection`);
  await open("/my-box");
  // Else the tutorial covers the rejoin page if that is there before the home.
  await page.evaluate(`localStorage.setItem("hasLoggedInBefore", "true")`);
  await fill("Email", "lapsed@example.com");
  await fill("Password", "bookclub1!");
  await press("Log in");
  await press(/^(Check out|Rejoin now)$/);
  await agree(walker);
};

walk("a member who rejoins from the box and goes back there finds the order", async (walker) => {
  const { press, see } = walker;
  await openRejoinFromBox(walker);
  await press("RejoinButton");
  await see("Welcome back!");
  await press("Back arrow in circle");
  await see("We’ve got your order.");
});

walk("a member who goes back to the box while the rejoining is under way finds the order", async (walker) => {
  const { hold, until, asked, press, see, page } = walker;
  await openRejoinFromBox(walker);
  // The hold must be in place before the button is pressed, and `letShip` releases the response
  // later.
  const letShip = hold("PUT box?ship");
  await press("RejoinButton");
  // Waits until the shipping has been asked for, so that going back falls between the purchase and
  // the end of the shipping.
  await until(() => assert.equal(asked("PUT box?ship").length, 1));
  await page.goBack();
  await see("June box preview");
  letShip();
  await see("Welcome back!");
  await press("Back arrow in circle");
  await see("We’ve got your order.");
});

walk("after a failed card a member renews membership and magazine, once each", async (walker) => {
  const { month, member, signIn, open, press, see, page, changes } = walker;
  month();
  const email = "cardfail@example.com";
  const { litMagRenewalPlan } = member("quillet@example.com").account;
  // Borrows the renewal plan of the magazine's member, so that one account has both the membership
  // and the magazine to renew. This comes before signing in, for the app to load it.
  Object.assign(member(email).account, { litMagPolicy: { type: "CC Fail" }, litMagRenewalPlan });
  await signIn(email);
  await open();
  await press("Update now.");
  await see(/^Your membership failed to renew\. Update your default payment method/);
  await see("Maybe later");
  // A locator is looked up anew at each use, so `renew` serves the membership's form and then the
  // magazine's.
  const renew = page.getByRole("button", { name: "Renew now" }).filter({ visible: true });
  await walker.fillCard("4000000000000002");
  await agree(walker);
  await renew.click();
  await see("Oops. Something went wrong.");
  // Without a number `fillCard` enters a card that is accepted, which replaces the failing one.
  await walker.fillCard();
  await renew.dblclick();

  await see("Your QUILLET subscription failed to renew, please renew now.");
  await agree(walker);
  await renew.dblclick();
  await see("Your account is now up to date.");
  // One join was refused with the first card and one succeeded with the second; the double clicks
  // add none, either here or for the magazine.
  assert.equal(changes("POST account/join").length, 2);
  assert.equal(changes("POST api/v2/rdvn/lit-mag/rejoin").length, 1);
});

walk("a second visit to the link about the magazine's failed card doesn't charge again", async (walker) => {
  const { month, signIn, open, press, see, gone, page, changes, expectError } = walker;
  month();
  await signIn("quillet@example.com");
  await open("/quillet-CCfix");
  await walker.fillCard();
  await agree(walker);
  // The club renews the subscription, but its response is lost.
  expectError("Failed to load resource");
  await page.route("**/lit-mag/rejoin", async (route) => {
    await route.fetch();
    await route.abort();
  });
  await press("Renew now");
  await see("Your account is now up to date.");
  await open("/quillet-CCfix");
  await see(/\d hardcover selections/);
  await gone(/QUILLET subscription failed/);
  // Counted once without waiting, which is enough because home is in view and the message has gone
  // by now.
  assert.equal(await page.getByRole("button", { name: "Renew now" }).count(), 0);
  assert.equal(changes("POST api/v2/rdvn/lit-mag/rejoin").length, 1);
});
