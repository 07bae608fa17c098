/*
 * Plays a member choosing, skipping and adding books in a browser, against a club whose state and
 * answers each walk arranges for itself. The month and the member are set up first, then the
 * member signs in, usually through goHome. Failures come in two ways: club.rules refuses a
 * matching request, while hold keeps one waiting until the function it returned is called. Either
 * must be in place before the press that sends the request.
 */
import type { Locator } from "playwright-core";
import { type Walker, walk } from "./harness/walk";

/** Two hardcovers to choose from, and every switch off. */
const plain = { books: [1401, 1402], features: [] };

/**
 * Returns only once the heading with the number of books is there, so the state it depends on has
 * to be set before the call. A walk whose books fail to load can't use it, as that heading would
 * not come.
 */
const goHome = async ({ signIn, open, see }: Walker) => {
  await signIn("member@example.com");
  await open();
  await see(/\d hardcover selections/);
};

/**
 * Counts what is visible at this moment and doesn't wait, so a caller first waits for something
 * else that proves the page is drawn.
 */
const count = async ({ page }: Walker, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).count();

/**
 * Compares the two values as JSON text, so the order of keys and of list entries counts. It throws
 * on a difference, which lets until try a callback again.
 */
const expectEqual = (actual: unknown, expected: unknown) => {
  const [a, b] = [actual, expected].map((value) => JSON.stringify(value, null, 1));
  if (a !== b) throw new Error(`Expected ${b}\nbut found ${a}`);
};

const rereads = [
  "GET api/v2/rdvn/account_history/displayed?parsed=true",
  "GET tranche",
  "GET account_history/anchorResponse",
  "GET account_message",
  "GET message/box_status",
  "GET box",
];

// Each row is a home page, the features that select it and the message left there after the skip.
// The feed has no such message, so its last check is passed over.
for (const [home, features, end] of [
  ["selections", [], "You skipped this month. The next selection period will begin July 1."],
  ["feed", ["Dynamic home"], ""],
] as const) {
  walk(`a member skips the month, whose home is then the ${home}`, async (walker) => {
    const { club, see, gone, until, press, hold, asked, page } = walker;
    // The table's `as const` makes the list of features readonly, hence the copy.
    walker.month({ ...plain, features: [...features] });
    walker.member().legalDocuments = ["terms_of_use"];
    await goHome(walker);
    await press("Skip this month");
    // Only the first attempt may be refused: the later press on the same button has to succeed,
    // though the rules aren't touched again.
    club.rules = [{ method: "PUT", path: "/api/v1/box", status: 409, text: "Too late to skip." }];
    await press("Confirm skip");
    await see("Too late to skip.");
    await press("Nevermind");
    await gone("Too late to skip.");
    await press("Skip this month");
    // The reopened sheet must not show the earlier refusal. Waiting for its button first matters,
    // because a count taken before the sheet is drawn would be 0 in any case.
    await see("Nevermind");
    expectEqual(await count(walker, "Too late to skip."), 0);
    // Without this the refused PUT would be among the requests compared below.
    club.requests = [];
    const letAnswer = hold("PUT box");
    await press("Confirm skip");
    // The reopened sheet must not send the pending skip again.
    await press("Nevermind");
    await gone("Nevermind");
    await press("Skip this month");
    // A dispatched click skips Playwright's wait for a button that is enabled and uncovered, so it
    // reaches the handler even while the skip is pending. A second skip would then show up in the
    // list of PUTs.
    await page.getByLabel("Confirm skip").dispatchEvent("click");
    letAnswer();
    await see("What’s the top reason you’re skipping this month?");
    await press("Too many books");
    await press("Next");
    await see("Skip confirmed.");
    // The requests may still be on their way when the confirmation shows, so the checks are
    // repeated until they pass.
    await until(() => {
      expectEqual(asked("PUT"), ["PUT box?skip&withMessages", "PUT termsOfUse/US/terms_of_use"]);
      // The home page after the skip sends some of these requests again.
      expectEqual([...new Set(asked().filter((line) => rereads.includes(line)))], rereads);
      // The whole list is compared with a single answer, so a survey sent twice fails too.
      const answers = club.requests.filter(({ path }) => path === "/api/v1/survey/29");
      expectEqual(
        answers.map(({ body }) => (body as { klaviyoResponse: string }).klaviyoResponse),
        ["Too many books"],
      );
    });
    await press("Ok");
    await gone("Skip confirmed.");
    if (end) await see(end);
    await gone("Skip this month");
  });
}

// The same checks run twice: with the exclusive among three books, and with it alone on the shelf.
walk("an early exclusive has a section of its own, even as the month's only book", async (walker) => {
  const { see, club } = walker;
  walker.month({ ...plain, books: [1401, 1402, 1403] });
  const exclusive = club.state.products[1403];
  // Midnight UTC on 8 July has to be shown as July 8th; converted to a zone behind UTC it would
  // become the 7th.
  if (exclusive) exclusive.rdvnEarlyExclusiveReleaseDate = "2025-07-08T00:00:00.000Z";
  club.state.experiments = [
    { id: 181, type: "loggedin", expKey: 181, buckets: [{ low: -1, high: 70000, variant: 2 }] },
  ];
  const seeExclusive = async () => {
    await see("RDVN exclusive");
    await see("Read it before it hits other bookstores on July 8th.");
    await see("Take a break anytime.");
    // One visible title means that the book is in its own section and not in the ordinary list as
    // well.
    expectEqual(await count(walker, exclusive?.title ?? ""), 1);
  };
  await goHome(walker);
  await see("3 hardcover selections");
  await see("A shortlist of the best new fiction we’ve come across.");
  await seeExclusive();

  const shelf = club.state.categories["current-features"];
  // The heading counts the exclusive too, so it falls from 3 to 1 and not to 0. Home is then
  // opened again to load the shorter shelf.
  if (shelf) shelf.children = [1403];
  await goHome(walker);
  await see("1 hardcover selections");
  await seeExclusive();
});

walk("home shows an error when its books fail to load", async (walker) => {
  const { club, open, see, press, signIn } = walker;
  walker.month(plain);
  walker.member().account.cycleActions = { hasCycleResponse: true, cycleResponseIsSkip: true };
  const shelves = club.state.categories;
  // A new empty object takes the place of the shelves instead of the old one being emptied, so the
  // same shelves can be put back before the refresh.
  club.state.categories = {};
  await signIn("member@example.com");
  await open();
  await see("Uh oh! This content failed to load.");
  club.state.categories = shelves;
  await press("Refresh now");
  await see("The Salt Road");
});

walk("the hardcovers can still be opened when the audiobooks fail to load", async (walker) => {
  const { club, see, gone, press } = walker;
  walker.month({ ...plain, features: ["Audiobooks 3.0"] });
  const shelves = club.state.categories;
  // Only the audio shelf goes, so the hardcovers still have something to load.
  delete shelves["current-audio-features"];
  await goHome(walker);
  await press("Audiobooks");
  await gone("The Salt Road");
  await see("Uh oh! This content failed to load.");
  await press("Hardcovers");
  await see("The Salt Road");
});

walk("the tabs stay at the top while the books scroll", async (walker) => {
  const { page, until } = walker;
  walker.month({ ...plain, features: ["Audiobooks 3.0"] });
  await goHome(walker);
  // A part without a box counts as 0, which is neither above nor below the edge, so a missing
  // element can't pass either check.
  const top = async (part: Locator) => (await part.boundingBox())?.y ?? 0;
  const book = page.getByText("The Salt Road").first();
  // The wheel turns wherever the mouse is, so the mouse must be over the books first.
  await book.hover();
  await page.mouse.wheel(0, 10_000);
  // The wheel call doesn't wait for the scrolling to end, hence the repeated check.
  await until(async () => expectEqual((await top(book)) < 0, true));
  expectEqual((await top(page.getByRole("tab", { name: "Audiobooks" }))) > 0, true);
});

walk("a word that is longer than its card breaks in a book's title", async (walker) => {
  const { club, page } = walker;
  walker.month(plain);
  Object.assign(club.state.products[1401]!, { title: "Antidisestablishmentarianism" });
  await goHome(walker);
  const title = await page.getByRole("heading", { name: /^Anti/ }).boundingBox();
  // The card's edges are fixed positions in the window, so another window size or margin needs
  // other numbers. A title at 30 that is 320 wide ends at 350 and passes; at 345 wide it ends at
  // 375 and fails.
  const card = { left: 20, right: 370 };
  expectEqual(title && title.x > card.left && title.x + title.width < card.right, true);
});

walk("the box shows why a book was rejected, each time", async (walker) => {
  const { club, see, gone, press, hold, open, page } = walker;
  walker.month(plain);
  walker.member().wishlist = [1402, 1405];
  // Set again before each press that must be refused; the very last press on the tray goes without
  // it and succeeds.
  const refuse = () => {
    club.rules = [{ method: "PUT", path: "/api/v1/box/", status: 400, text: "Not this one." }];
  };
  await goHome(walker);
  refuse();
  await press("Make my RDVN");
  await see("Not this one.");

  await open("/my-box");
  // A locator is looked up anew at each use, so this is whichever visible match comes last at that
  // moment: the tray's button at first, an opened book's button later.
  const tray = page.getByText("Add to box", { exact: true }).filter({ visible: true }).last();
  // An earlier press would count as the second tap of a double tap, while the page still moves.
  const settle = () => page.waitForTimeout(700);
  const pressTray = async () => {
    await settle();
    await tray.dispatchEvent("click");
  };
  await see("Add from your TBR");
  refuse();
  await pressTray();
  await see("Not this one.");
  // With the answer held back, the old message must go as soon as the new attempt starts. The same
  // words must then come again, although the text has not changed.
  const letRefuse = hold("PUT box/", { status: 400, text: "Not this one." });
  await pressTray();
  await gone("Not this one.");
  letRefuse();
  await see("Not this one.");

  await press(club.state.products[1405]?.title ?? "");
  await see("Quick take");
  refuse();
  // Presses the page's own button, which covers the tray.
  await pressTray();
  await gone("Quick take");
  await see("Not this one.");

  await press("Glass Hours");
  await see("Quick take");
  refuse();
  // This click doesn't go through pressTray, so it needs the pause of its own.
  await settle();
  await page.getByText("Make my RDVN").filter({ visible: true }).click();
  await gone("Quick take");
  await see("Not this one.");
  await pressTray();
  await see("Add-ons (1/2)");
  await gone("Not this one.");
});

walk("a member whom the club no longer knows signs in first", async (walker) => {
  const { club, see, press, fill, quiet, hold } = walker;
  walker.month(plain);
  await goHome(walker);
  const refusal = { status: 403, text: "Not authorized" };
  // The skip is refused at once and brings up the sign-in, while the request that adds the book is
  // still held.
  club.rules = [{ ...refusal, method: "PUT", path: "/api/v1/box" }];
  const letRefuse = hold("PUT box/9001", refusal);
  await press("Make my RDVN");
  await press("Skip this month");
  await press("Confirm skip");
  await press("Get Started Button");
  await fill("Enter Email", "member@example.com");
  // The second rejection arrives only now, and must not take the member back to the first step.
  letRefuse();
  // Going on at once could pass before the late rejection had any effect.
  await quiet();
  await press("Continue CTA");
  await see("Well hello again.");
});

walk("a member takes the skip back from a book's page", async (walker) => {
  const { club, see, press, gone, open, signIn, asked } = walker;
  walker.month(plain);
  const { account } = walker.member();
  // The member starts the walk with this month already skipped, which is what gives the book's
  // page something to take back.
  account.cycleActions = { hasCycleResponse: true, cycleResponseIsSkip: true, activeSkipped: true };
  await signIn("member@example.com");
  await open("/book/1401");
  await press(/unskip/i);
  await see("Are our books calling your name?");
  club.rules = [{ method: "PUT", path: "/api/v1/box", status: 400, text: "Not now." }];
  await press("Confirm unskip");
  await see("Your skip couldn’t be taken back. Please try again.");
  await press("Confirm unskip");
  await see("You’ve unskipped this month.");
  // One refused attempt and one that went through; the failure must not be repeated without a
  // press.
  expectEqual(asked("PUT box?unskip").length, 2);
  await press("Close");
  await gone("You’ve unskipped this month.");
  await see("Make my RDVN");
});
