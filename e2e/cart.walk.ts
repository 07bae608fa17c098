/*
 * Takes members from a filled box to a shipped one, through payment, removals, refusals and the
 * receipt. `start` puts the club in June, adjusts the account, signs in and fills the box through
 * commands, and `openCart` goes on to the checkout. The walks then compare what the page shows
 * with the requests the club has received, mostly by counting shipments with `ships`. Because
 * `start` clears the request log at its end, those checks see just what the walk itself caused.
 * Failures and delays are set up after that, close to the press they are meant for.
 */
import assert from "node:assert/strict";
import { changeBox } from "./harness/prepare";
import { type Walker, walk } from "./harness/walk";

/**
 * Also the key of this member's entry in `club.state.accounts`, through which the walks change the
 * account.
 */
const MEMBER = 1001;
const SALT_ROAD = 9001;
const GLASS_HOURS = 9002;
const SALT_GATE = 9003;
const paymentText =
  'We were unable to charge you for your extra book. Please add a valid payment method and click "Ship my box" again.';

/**
 * What a walk wants to differ from the usual member. Leaving `card` out keeps the account's own
 * card, while null is passed on as having none.
 */
type Standing = {
  account?: object;
  card?: object | null;
  isClosed?: boolean;
  books?: number[];
};

/** A member in June, with these books in the box; the first one is the pick. */
const start = async (walker: Walker, { account = {}, card, isClosed = false, books = [] }: Standing = {}) => {
  const { month, club, signIn } = walker;
  month();
  // The patches follow `month` and come before the sign-in, so the member's first page already
  // loads with them.
  club.patch({ store: { pickingPeriodOpen: !isClosed } } as never);
  // The spread adds a `card` key just when one was given. A plain `card` would put undefined into
  // the patch, and that is not the same as leaving it out.
  club.patch({ accounts: { [MEMBER]: { account, ...(card === undefined ? {} : { card }) } } } as never);
  await signIn("member@example.com");
  // The index decides the command: `[9001, 9003]` becomes `/9001?selection` and `/9003?add`, since
  // index 0 counts as false. The pick therefore has to be first in `books`.
  const commands = books.map((id, index) => `/${id}?${index ? "add" : "selection"}`);
  await changeBox(walker, undefined, ...commands);
  // Drops the requests made by the preparation. Without this, the exact lists of commands compared
  // in the walks would also hold the selection and the add from above.
  club.requests = [];
};

/**
 * Needs a signed-in member with a pick in the box, as `start` leaves one when it is given books.
 */
const openCart = async ({ open, press, see }: Walker) => {
  await open("/my-box");
  await press("Check out");
  await see("Payment method");
};

/**
 * A function and not a number, because each check has to count the shipments sent up to that
 * moment.
 */
const ships = ({ asked }: Walker) => asked("PUT box?ship").length;

walk("a member picks a book, adds another and ships the box", async (walker) => {
  const { open, press, see, gone, page } = walker;
  await start(walker, { account: { loyaltyStats: { boxes: 2 } } });
  await open();
  await press("Make my RDVN");
  await see("June box preview");
  await see("Add-ons (0/2)");
  await see(
    "Add up to 2 more books to your box. Once you become a Friend, you can get up to 4 lower-priced add-ons per box.",
  );
  await page.goBack();
  await see("Already picked");
  await press("Add to box");
  await see("Add-ons (1/2)");
  await see(/^Add 1 more book to your box\./);
  await page.goBack();
  // The second match, counted from zero, shows that the added book is marked as well as the pick.
  await page.getByText("Already picked").filter({ visible: true }).nth(1).waitFor();
  await press("Your box");
  await press("Check out");
  // Starts listening before the click that triggers the request. It is awaited further down, after
  // the commands have been compared.
  const quote = page.waitForRequest(/quote\/shipment\?accountHistoryId=100101$/);
  // The double click tries to ship twice. The list below has a single ship command, so the second
  // click must not send another.
  await page.getByRole("button", { name: "Ship My Box Button" }).dblclick();
  await gone("Ship my box");
  await see("We’ve got your order.");
  // Compares the whole list, so a repeated command, an extra one or a changed order fails the
  // walk.
  assert.deepEqual(walker.changes("PUT box"), [
    `PUT box/${SALT_ROAD}?selection&withMessages {}`,
    `PUT box/${GLASS_HOURS}?add&withMessages {"promoProducts":null,"experiment":[]}`,
    'PUT box?ship&withMessages {"isPostEnroll":false}',
  ]);
  await quote;
  // After a reload, the confirmation can no longer come from what the page had in memory, so the
  // shipped state has to be loaded.
  await page.reload();
  for (const text of ["We’ve got your order.", "Box summary", "A good to-do list:"]) await see(text);
  await gone("Ship my box");
});

walk("a box whose shipment is never confirmed has shipped all the same", async (walker) => {
  const { press, see, page } = walker;
  await start(walker, { books: [SALT_ROAD] });
  await openCart(walker);
  await page.route("**/box?ship*", async (route) => {
    // The command really reaches the club, and then the page gets a broken connection in place of
    // the answer. The page has to find out by itself that the box has shipped, and the count of
    // one below shows that it does not send the command again.
    await route.fetch();
    await route.abort("connectionreset");
  });
  await press("Ship My Box Button");
  await see("We’ve got your order.");
  assert.equal(ships(walker), 1);
});

walk("a command rejected because the membership has ended opens the notice about it", async (walker) => {
  const { club, press, see } = walker;
  await start(walker, { books: [SALT_ROAD] });
  await openCart(walker);
  // Builds the nested form of rich text in which the notice's heading and text are given: one root
  // with one text node.
  const text = (words: string) => [{ nodeType: "ROOT", children: [{ nodeType: "TEXT", text: words }] }];
  const status = {
    origin: "Cancelled",
    hed: text("Your membership has ended."),
    dek: text("Come back soon."),
  };
  // The membership ends after the cart has opened, so the page still takes the visitor for a
  // member when the button is pressed. The rejected command is what makes it look again.
  club.patch({ accounts: { [MEMBER]: { status } } } as never);
  club.rules = [{ method: "PUT", path: "/api/v1/box", times: 1, status: 400, text: "Not a member." }];
  await press("Ship My Box Button");
  await see("Your membership has ended.");
  await see("Log out");
});

// Each row gives the card at the start, the shipments that go out before a better card is given,
// and the call that stores the new one. With no card the page holds the shipment back, so 0 are
// sent. A refused card is found out by trying, so 1 is.
for (const [card, sent, saved] of [
  [null, 0, "addPayment"],
  [{ brand: "Visa", last4: "0002", isRefused: true }, 1, "stripeUpdatePaymentMethod"],
] as const) {
  walk(`a book to pay for waits for ${card ? "a better" : "a"} card`, async (walker) => {
    const { press, see, gone, page } = walker;
    // One credit covers one of the two books, so the other has to be charged to a card.
    await start(walker, { account: { credits: 1 }, card, books: [SALT_ROAD, SALT_GATE] });
    await openCart(walker);
    await press("Ship My Box Button");
    await see("Edit payment method");
    await see(paymentText);
    await press("Close");
    // The explanation has to stay in the cart after the dialog that also showed it is closed.
    await see(paymentText);
    await page.getByRole("button", { name: "Ship My Box Button" }).waitFor();
    assert.equal(ships(walker), sent);

    await press("Change Payment Method");
    await walker.fillCard();
    await press("Save");
    await gone("Edit payment method");
    await see("••• 4242");
    await press("Ship My Box Button");
    await see("We’ve got your order.");
    // One more than before: 0 becomes 1 for the missing card, and 1 becomes 2 for the refused one.
    assert.equal(ships(walker), sent + 1);
    assert.equal(walker.changes(`POST svc/commerce/${saved}`).length, 1);
    // The full card number must not appear in any request the club has recorded, whichever call
    // stored the card.
    assert.ok(!JSON.stringify(walker.club.requests).includes("4242424242424242"));
  });
}

walk("a shipment waits for a slow removal, whose line then collapses", async (walker) => {
  const { press, see, gone, until, page } = walker;
  await start(walker, { account: { credits: 1 }, books: [SALT_ROAD, SALT_GATE] });
  await openCart(walker);
  await see("$16.19");
  // Turned on only now, since the walk checks the animation of the removed line alone.
  await page.emulateMedia({ reducedMotion: "no-preference" });
  let letThrough = () => {};
  // A gate for the removal. The promise's function runs at once, so `letThrough` is already the
  // real `resolve` when it is called below.
  const isLate = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  await page.route(/\?remove/, (route) => isLate.then(() => route.continue()));
  // Samples the lines on every animation frame and notes the height of each hidden element that
  // has a height set in its style. It must be running before the removal, or the first steps of
  // the collapse would be missed. As a string it runs in the page, where `heights` becomes a
  // global that the later check can read.
  await page.evaluate(`
    window.heights = [];
    const measure = () => {
      const lines = [...document.querySelectorAll("[aria-hidden=true]")].filter((one) => one.style.height);
      for (const one of lines) window.heights.push(one.offsetHeight);
      requestAnimationFrame(measure);
    };
    measure();
  `);
  await press("Remove");
  // Pressed while the removal is still held. The page may not ship the old contents, so the count
  // is 0 below, and the member is asked to confirm the new total first.
  await press("Ship My Box Button");
  letThrough();
  await see("Your box has changed. Please check its total, then ship it.");
  assert.equal(ships(walker), 0);
  await see("$0.00");
  // A line that jumped from 96 to 0 would give two different heights, and one passing through 96,
  // 60, 25 and 0 gives four. More than three therefore means it shrank in steps.
  await page.waitForFunction("new Set(heights).size > 3");
  await press("Ship My Box Button");
  await gone("Ship my box");
  await until(() => assert.equal(ships(walker), 1));
});

walk("an add-on is paid with cash, and with a credit again", async (walker) => {
  const { press, see, until, page } = walker;
  await start(walker, { books: [SALT_ROAD, SALT_GATE] });
  await openCart(walker);
  const prices = page.getByLabel("BoxCartItemPrice").filter({ visible: true });
  // Polls until the visible prices match in number and in order, because they change some time
  // after the press.
  const readsPrices = (...wanted: string[]) =>
    until(async () => assert.deepEqual(await prices.allInnerTexts(), wanted));
  await readsPrices("1 credit", "1 credit");
  await press("Pay $14.99");
  await see("$16.19");
  await readsPrices("1 credit", "$14.99");
  await press("Pay $14.99");
  await see("$0.00");
  // The new total can be shown while the old one is still in the page, so the walk waits until the
  // old one has left.
  await page.getByText("$16.19").waitFor({ state: "detached" });
  await readsPrices("1 credit", "1 credit");
  // Both commands name the add-on, and none touches the pick, whose price stayed at one credit
  // throughout.
  assert.deepEqual(walker.changes("PUT box"), [
    `PUT box/${SALT_GATE}?paymentType&withMessages {"paymentType":"cash"}`,
    `PUT box/${SALT_GATE}?paymentType&withMessages {"paymentType":"credit"}`,
  ]);
});

walk("a member who joins late can ship in a month that is closed for others", async (walker) => {
  const { open, press, see, gone, until, page } = walker;
  // The store is closed and the ordinary right to ship is off. Joining with a shipment is the one
  // thing set here that lets this member through.
  const cycleActions = { canShip: false, canJoinWithShipment: true };
  await start(walker, { isClosed: true, account: { cycleActions }, books: [SALT_ROAD] });
  await open("/my-box");
  await press("See your box");
  await see("Ship my box");
  assert.equal(await page.getByText("We missed you!").count(), 0);
  await press("Ship My Box Button");
  await gone("Ship my box");
  await until(() => assert.equal(ships(walker), 1));
});

walk("the cart stays open when the month arrives after the sign-in", async (walker) => {
  const { month, open, fill, press, see, quiet, hold, until, page, events } = walker;
  month();
  // This walk signs in through the form, so it does without `start` and fills the box itself.
  await changeBox(walker, undefined, `/${SALT_ROAD}?selection`);
  await open("/my-box");
  await fill("Email", "member@example.com");
  await fill("Password", "bookclub1!");
  // Set after the page has opened and before the login, so that it catches the month requested on
  // signing in.
  const letMonthIn = hold("GET store?getFields=currentCycle");
  await press("Log in");
  await press("See your box");
  await see("Payment method");
  letMonthIn();
  await see("June box");
  // Lets everything the late month sets off finish. The second look at "Payment method" would
  // otherwise prove nothing.
  await quiet();
  await see("Payment method");
  const offers = () => events.filter(({ eventName }) => eventName === "viewed_lit_mag_upsell");
  // Exactly one: the arrival of the month must not report the offer a second time.
  await until(() => assert.equal(offers().length, 1));
  assert.equal(await page.getByText("June box preview").filter({ visible: true }).count(), 0);
});

walk("a shipped box can be followed, and its receipt read", async (walker) => {
  const { club, open, press, see, page } = walker;
  await start(walker, { books: [SALT_ROAD] });
  await openCart(walker);
  await press("Ship My Box Button");
  await see("We’ve got your order.");
  const stage = (actionDate: string, messageHeader: string) => ({ actionDate, messageHeader, message: "" });
  // The order exists once the box has shipped, which is why the walk waits for the confirmation
  // before it reaches for it.
  const order = club.state.accounts[MEMBER]!.shipping[club.currentCycle.id]!;
  Object.assign(order, {
    currentStatus: "Shipped",
    showTrackLink: true,
    statusHistory: {
      received: stage("2025-06-03T15:05:00.000Z", "Received"),
      shipped: stage("2025-06-05T00:30:00.000Z", "Shipped"),
    },
  });
  Object.assign(order.orderDetail!, {
    transactionDate: "2025-06-03T15:05:00.000Z",
    summary: { subtotal: 25, tax: 2, total: 29.5 },
    additionalFees: [
      { feeName: "Handling", information: "Paper and string.", amount: 2.5 },
      { feeName: "Ribbon", amount: "1.50" },
    ],
    payment: { id: 5, method: { cardType: "Visa", last4: "4242" } },
  });
  // Opened again so that the page reads the order as changed above.
  await open("/my-box");
  await press("Track package");
  for (const text of ["Shipping detail", "June 2025 box", "Placed On Jun 03, 2025", "12:30 AM"])
    await see(text);
  const detail = await page.getByRole("dialog").last().innerText();
  // The stages are stored oldest first and have to be shown newest first. The stored 00:30 and
  // 15:05 in UTC read as 12:30 AM and 3:05 PM.
  assert.match(detail, /Jun 5, 2025\s+12:30 AM[\s\S]*Jun 3, 2025\s+3:05 PM/);
  await press("Close");
  await press("Box Confirmation");
  // A fee is shown as it was given, the number 2.5 as "$2.5" and the text "1.50" as "$1.50", while
  // the subtotal of 25 gets two decimals. The anchors keep "$2.5" from matching part of a longer
  // amount.
  for (const text of ["Order summary", "$25.00", /^\$2\.5$/, /^\$1\.50$/, "Credit card:", "••• 4242"])
    await see(text);
});

walk(
  "a narrow preview with large text keeps its places in one row and its buttons at one height",
  async (walker) => {
    const { open, see, until, page, enlargeText } = walker;
    await start(walker, { books: [SALT_ROAD, SALT_GATE] });
    await page.setViewportSize({ width: 320, height: 640 });
    await enlargeText(1.3);
    await open("/my-box");
    await see("Choose add-ons");
    // Gives the positions in the order of the names, so the callers can take them apart by place.
    // Where several visible buttons share a name, the last one is measured.
    const boxes = async (names: string[]) => {
      const found = names.map((name) =>
        page.getByRole("button", { name, exact: true }).filter({ visible: true }),
      );
      return Promise.all(found.map((one) => one.last().boundingBox()));
    };
    // Repeated because the layout may still be settling after the text is enlarged. Equal `y`
    // values mean that the two places did not wrap onto separate rows.
    await until(async () => {
      const [choose, checkOut] = await boxes(["Choose add-ons", "Check out"]);
      assert.equal(choose?.height, checkOut?.height);
      const jackets = await boxes(["The Salt Gate", "Choose an add-on"]);
      assert.equal(jackets[0]?.y, jackets[1]?.y);
    });
  },
);
