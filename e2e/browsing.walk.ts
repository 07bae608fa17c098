/*
 * Drives a browser through the ways to find books: a genre, the past months, the search, and the
 * page of all books with its magazine card. The walks arrange the club's state first, then sign in
 * and open a page, so that the page already loads with the data under test. Two helpers stack up
 * for this: `openSearch` builds on `openAllBooks`, and both take a `change` that runs before the
 * sign-in. Where timing matters, a walk holds back an answer or waits for a request before it goes
 * on. Expected numbers come from the seeded state or from limits written in the walk.
 */
import assert from "node:assert/strict";
import type { Locator } from "playwright-core";
import { type Walker, walk } from "./harness/walk";

const friend = "friend@example.com";
/**
 * It has a single bucket, so variant 1 is the one variant this experiment can give.
 */
const merchandising = {
  id: 118,
  type: "loggedin",
  expKey: 3,
  buckets: [{ low: -1, high: 70_000, variant: 1 }],
};

/** Opens the page of all books with the experiment that is on today. `change` changes the club first. */
const openAllBooks = async (walker: Walker, change = () => {}, catalogueSize?: number) => {
  const { club } = walker;
  walker.month({ features: ["Addons", "Audio Books"] });
  // Read after `month` has set the features and before a possible reset, so that they can be put
  // back below whatever the reset does to the state.
  const { appFeatures } = club.state;
  // Without a size, the club keeps the catalogue it already has.
  if (catalogueSize) club.reset({ today: "2025-06-10", catalogueSize });
  // `club.state` is looked up again here, so the assignment reaches the state that is current
  // after a reset.
  Object.assign(club.state, { appFeatures, experiments: [merchandising] });
  // Runs last, so it can override all the state set above, and still before the sign-in, so that a
  // hold installed here is in place before the page asks for anything.
  change();
  await walker.signIn(friend);
  await walker.open("/all-books");
  await walker.see("Search and browse hardcovers");
};
const openSearch = async (walker: Walker, change?: () => void) => {
  await openAllBooks(walker, change);
  await walker.press(/Search and browse/);
  await walker.see("Readicons");
};

/** Scrolls the page in front until this is there; books come later on a busy machine. */
const scrollTo = async ({ page }: Walker, wanted: Locator) => {
  // The wheel acts at the position of the mouse, so the mouse has to be over the page first.
  await page.mouse.move(195, 500);
  // `isVisible` answers at once without waiting, hence the pause in each turn. Sixty turns of 300
  // ms give slow books at least 18 seconds.
  for (let turn = 0; turn < 60 && !(await wanted.isVisible()); turn++) {
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(300);
  }
  // Passes at once if the loop found it, and otherwise lets the walk fail with an error that names
  // the locator.
  await wanted.waitFor();
};

walk("a genre sorts and filters its books, and lists the member's own separately", async (walker) => {
  const { club, member, press, gone, until, page, events } = walker;
  const books = Object.values(club.state.products).filter(({ productType }) => productType === "book");
  const shown = books.slice(0, 30);
  await openSearch(walker, () => {
    // Makes the genre exactly these 30 books, so the number left after filtering can be worked out
    // from `shown`.
    club.state.categories.mystery!.children = shown.map(({ pdpId }) => pdpId);
    const own = { pdpTitle: "", pdpAuthors: "", bookType: "book" as const, images: [], rcEligible: [] };
    // The first three of the genre's books also go on the member's shelf, which gives the page
    // something to list under "Your books".
    member(friend).bookshelf = shown.slice(0, 3).map(({ pdpId }) => ({ ...own, pdpId }));
  });
  await press("See more");
  await press("Mystery");
  await press("Sort");
  await press("A to Z by author");
  await press("View results");
  // The next step scrolls whatever lies under the mouse, so the sorting choices have to be out of
  // the way.
  await gone("View results");
  await scrollTo(walker, page.getByText("Your books"));
  await press("Filter");
  await press("Debut authors");
  await press("View results");
  await gone("View results");
  assert(events.some(({ eventName }) => eventName === "category_filtered_by_Debut_authors"));
  // Counted from the seed, not written as a number. A book without badges gives undefined here and
  // drops out.
  const debuts = shown.filter(({ badges }) => badges?.some(({ name }) => name === "debut"));
  // Covered pages keep their books in the DOM.
  const inFront = page.getByLabel(/^BookGridItem-/).filter({ visible: true });
  await until(async () => assert.equal(await inFront.count(), debuts.length));
});

walk("past months load on scrolling, and also in a window too tall to scroll", async (walker) => {
  const { page, press, see, asked, club } = walker;
  walker.month();
  await walker.signIn(friend);
  // Matches keys such as "may-2025", but not a genre such as "mystery". Its length is the number
  // of trays the tall window has to reach.
  const year = Object.keys(club.state.categories).filter((url) => /^[a-z]+-2025$/.test(url));
  const trays = page.getByRole("heading", { name: /^[A-Z][a-z]+ 202[45]$/ });

  await page.setViewportSize({ width: 1000, height: 2400 });
  await walker.open("/about-selections/past-months");
  // `nth` counts from zero: with six months in the year, this waits for the sixth heading. Nothing
  // scrolls here, so the trays have to load by themselves.
  await trays.nth(year.length - 1).waitFor();
  assert.deepEqual(asked("GET api/v2/rdvn/category/all"), ["GET api/v2/rdvn/category/all-months-urls"]);

  await page.setViewportSize({ width: 390, height: 844 });
  await walker.open("/about-selections/past-months");
  await trays.nth(2).waitFor();
  // The third tray is there by now, so a count of three shows that the fourth waits for scrolling.
  assert.equal(await trays.count(), 3);
  await scrollTo(walker, trays.nth(3));
  await press("2024");
  await see("December 2024");
  await trays.nth(2).waitFor();
  // Another year starts again with three trays, though the member had scrolled further in the one
  // before.
  assert.equal(await trays.count(), 3);
});

walk("the search sends what was typed and shows the newest response, titles and genres", async (walker) => {
  const { page, press, see, gone, until, quiet, hold, asked } = walker;
  await openSearch(walker);
  const field = page.getByRole("searchbox");
  // Looks up the last query at each call, and gives an empty string while none has been sent.
  const newest = () => asked("GET api/v2/rdvn/search/query").at(-1) ?? "";
  await field.pressSequentially("salt", { delay: 20 });
  for (const title of ["The Salt Road", "The Salt Gate", "Salt Winter"]) await see(title);
  await see(/^by /);
  const whole = "GET api/v2/rdvn/search/query?s=salt&onlyCanada=false&formatFilter=hardcovers";
  await until(() => assert.equal(newest(), whole));
  await press("Cancel");
  await see("Readicons");

  await field.fill("a&b #1?");
  await see("Drats, we can't find that.");
  // `slice(4)` cuts off "GET ", which leaves a path to resolve against the walker's url. Were the
  // text sent unescaped, `&` would end the value at "a" and `#` would cut off the rest.
  assert.equal(new URL(newest().slice(4), walker.url).searchParams.get("s"), "a&b #1?");

  const letAnswer = hold("GET api/v2/rdvn/search/query", { json: { pdp: [1402], genre: [] } });
  await field.fill("mys");
  // The `&` after "mys" keeps this from matching "mystery". The first query has to be out before
  // the second is typed, or the late answer would have nothing to overtake.
  await until(() => assert.match(newest(), /s=mys&/));
  await field.fill("mystery");
  await see("Genres");
  // The older answer has no genres. If the page took it over the newer one, "Mystery" would vanish
  // and the press below would fail.
  letAnswer();
  await quiet();
  await press("Mystery");
  await gone("Genres");
  await see("Sort");
});

walk("slow cards neither hold up the page of all books nor push it down", async (walker) => {
  const { hold, page, press, quiet, see } = walker;
  // Replaced inside `change`, because the hold has to be set after the state is ready and before
  // the page opens.
  let letCardsIn = () => {};
  await openAllBooks(walker, () => {
    letCardsIn = hold("GET api/v2/rdvn/lit-mag/carousel");
  });
  // Seen while the cards are still held, so the rest of the page does not wait for them.
  await see("Members’ most loved");
  letCardsIn();
  await quiet();
  const card = page.getByText("Meet Quillet.");
  const scroll = async (distance: number) => {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, distance);
    await quiet();
  };
  const leaveAndReturn = async () => {
    await press("To be read");
    await press("All books");
  };
  await scroll(1000);
  await leaveAndReturn();
  // `count` reads the DOM without waiting: for a member who had scrolled down, the late card is
  // not added above. Back at the top, it is.
  assert.equal(await card.count(), 0);
  await scroll(-1000);
  await leaveAndReturn();
  await card.waitFor();
});

walk("the magazine is added from its card, and a refused add can be repeated", async (walker) => {
  const { club, press, see, page } = walker;
  walker.expectError(/500|Down/);
  await openAllBooks(walker);
  // Refuses one add and lets the next through. Set after the page has opened, so it meets the
  // press below.
  club.rules = [{ method: "PUT", path: "/api/v1/box", times: 1, status: 500, text: "" }];
  // Waiting starts before the press, as the response could otherwise arrive unnoticed.
  const refusal = page.waitForResponse((response) => response.status() === 500);
  await press("Add to box");
  await refusal;
  await press("Add to box");
  await see("Add-ons (1/4)");
});

walk("2,000 titles are read and drawn only as they come into view", async (walker) => {
  const { page, press, see, until, asked } = walker;
  await openAllBooks(walker, undefined, 2000);
  await page.getByLabel("BookGridItem-5").first().waitFor();
  // Collects the ids of all thumbnail requests: a line with `list=1,2,3` adds three, and one
  // without a list adds none.
  const thumbnails = asked("GET pdp?").flatMap((line) => /list=([^&]*)/.exec(line)?.[1]?.split(",") ?? []);
  assert(thumbnails.length < 300, `${thumbnails.length} thumbnails`);
  await press(/Search and browse/);
  await press("See more");
  await press("Mystery");
  await see("Sort");
  const cells = page.getByLabel(/^BookGridItem-/).filter({ visible: true });
  await cells.first().waitFor();
  await page.mouse.move(195, 500);
  for (let turn = 0; turn < 10; turn++) {
    // Ten turns move up to 25,000 pixels down, less the 400 that each try of the check below takes
    // back.
    await page.mouse.wheel(0, 2500);
    await page.waitForTimeout(150);
    // The list removes the rows that a long scroll has left behind only on the next scroll.
    await until(async () => {
      await page.mouse.wheel(0, -400);
      const count = await cells.count();
      assert(count <= 200, `${count} books are drawn`);
    });
  }
});
