/*
 * Takes a member through a magazine's page, its two ways into the monthly box and its subscription
 * page. In the first three walks `club.rules` refuses one request, so the same button is tried
 * again and the recorded changes show exactly what was sent. Rules and account edits are set
 * before the press or sign-in that meets them, because the app reads them at that moment. The last
 * walk opens the page without a usable id and looks at the requests instead of the changes.
 */
import assert from "node:assert/strict";
import { walk } from "./harness/walk";

const friend = "friend@example.com";
const introFeature = "Lit mag subscription - in box entry point on PDP";
const box = "/api/v1/box/501";

/** The first request is refused with this text. */
const refuseOnce = (path: string, status: number, text: string) => [{ path, status, text, times: 1 }];

walk("an issue goes into the box, which shows why a first try was rejected", async (walker) => {
  const { club, month, signIn, open, see, until, page, changes, expectError } = walker;
  expectError("409");
  month();
  await signIn("member@example.com");
  club.rules = refuseOnce(box, 409, "One issue per box.");
  await open("/quillet");
  const add = page.getByRole("button", { name: "Add to box for $14.99" });
  await add.click();
  await see("One issue per box.");
  await page.goBack();
  // A double click on the retry must count as one. The refused try and this one make two entries
  // below, and a third would mean that the second click was sent too.
  await add.dblclick();
  await see("June box preview");
  const sent = 'PUT box/501?add&withMessages {"promoProducts":null,"experiment":[]}';
  assert.deepEqual(changes("PUT box/501"), [sent, sent]);
  await page.goBack();
  await see("Add to box for $14.99");
  // The button keeps its label once the issue is in the box, so only its disabled state tells the
  // difference. That state may follow the text, hence the polling.
  await until(async () => assert.ok(await add.isDisabled()));

  // The carousel snaps each issue to the middle, also when dragged with a mouse.
  const middleOf = async (issue: string) => {
    // An element that isn't rendered has no box, and the walk then fails here. With x 100.4 and
    // width 81 the middle is 140.9, rounded to 141.
    const { x, width } = (await page.getByText(issue, { exact: true }).boundingBox())!;
    return Math.round(x + width / 2);
  };
  const current = page.getByText("Night shifts", { exact: true });
  // Scrolling has to come before measuring: boxes and mouse positions both count from the
  // viewport, so a later scroll would make `middle` and `y` stale.
  await current.scrollIntoViewIfNeeded();
  const middle = await middleOf("Night shifts");
  const { y } = (await current.boundingBox())!;
  await page.mouse.move(middle, y);
  await page.mouse.down();
  // Drags 80 pixels to the left in four moves of 20, so that the page sees a movement and not one
  // jump.
  await page.mouse.move(middle - 80, y, { steps: 4 });
  await page.mouse.up();
  // The next issue must come to rest where the former one stood. Polling waits for the snap to
  // finish, and one pixel of difference is allowed for rounding.
  await until(async () => assert.ok(Math.abs((await middleOf("Borrowed things")) - middle) <= 1));
});

walk("the introductory offer brings the issue and the subscription", async (walker) => {
  const { club, month, signIn, open, see, press, page, changes, expectError } = walker;
  expectError("409");
  month({ features: [introFeature] });
  await signIn("member@example.com");
  club.rules = refuseOnce(box, 409, "Sold out this month.");
  await open("/quillet");
  await see("FREE then $9.99 per issue");
  await see("Your annual subscription includes 6 issues per year, starting in July for $59.99 plus tax.");
  await press("Add to box for FREE and subscribe");
  await see("Sold out this month.");
  await page.goBack();
  await press("Add to box for FREE and subscribe");
  await see("Get Issue 9 for FREE when you enroll in the QUILLET annual subscription.");
  // The refused press is recorded as well, so only the last change is compared. It carries the
  // introductory flag where the plain offer sends `promoProducts` and `experiment`.
  assert.equal(changes("PUT box/501").at(-1), 'PUT box/501?add&withMessages {"litMagSubIntro":true}');
  await page.goBack();
  await see("Already picked");
});

walk("a member saves a card, agrees to the terms and subscribes once", async (walker) => {
  const { club, month, member, signIn, open, see, gone, press, page, changes, expectError } = walker;
  expectError("500");
  month({ features: [] });
  const { account } = member(friend);
  // This edit and the removal of the card come before the sign-in, so that the app finds them from
  // its first read.
  account.cycleActions!.hasCycleResponse = true;
  member(friend).card = null;
  await signIn(friend);
  await open("/lit-mag-upsell?showMenu=true");
  await see("Order Summary");
  await see("QUILLET");
  // `count()` doesn't wait, so it is read only after the page's own text has appeared. The menu
  // button must be missing in spite of `showMenu=true`.
  assert.equal(await page.getByRole("button", { name: "HamburgerMenu" }).count(), 0);
  await walker.fillCard();
  await press("Save");
  await press("I agree to the terms listed below");

  const path = "/api/v2/rdvn/lit-mag/subscribe";
  club.rules = refuseOnce(path, 500, "Down.");
  await press("Subscribe to QUILLET");
  await see("Ooops! There was an error processing your subscription. Please try again later.");
  await page.getByRole("button", { name: "Subscribe to QUILLET" }).dblclick();
  await see("You’re in.");
  // One refused request and one from the double click. Three would mean that the member had
  // subscribed twice.
  assert.equal(changes("POST api/v2/rdvn/lit-mag/subscribe").length, 2);
  await press("See the issue");
  await see("Included with subscription");
  await page.goBack();
  await see("Already subscribed");
  await gone("You’re in.");
});

walk("a link without a valid magazine id leads home and sends no other request", async (walker) => {
  const { month, signIn, open, see, asked } = walker;
  month();
  await open("/quillet");
  await see("Hey, you.");
  await signIn("member@example.com");
  // The id decodes to `../account/authorization?`, which would lead to another endpoint if it were
  // put into a request path as it is.
  await open("/quillet?itemId=..%2Faccount%2Fauthorization%3F");
  await see("Make my RDVN");
  // The pattern finds a magazine request with `undefined` or with plain or encoded dots as its id,
  // and a request for authorization. Comparing with an empty list makes a failure print the lines
  // that were found.
  assert.deepEqual(
    asked().filter((line) => /lit-mag\/(undefined|\.\.|%2E)|authorization/i.test(line)),
    [],
  );
});
