/*
 * Walks through a book's page: the order of its parts, the sample, the to-be-read list, the
 * ratings, the tray of the month's books, and the ways to reach it from the box or as a visitor.
 * Most walks log in as the same friend, whose list, messages or bookshelf they fill beforehand.
 * The screen is checked first, and then the log of requests or the member's state in the club.
 * Failures are staged by rules set just before the press.
 */
import assert from "node:assert/strict";
import { type Walker, walk } from "./harness/walk";

const friend = "friend@example.com";

const openBook = async ({ month, signIn, open, see }: Walker, path = "/book/the-salt-road-1401") => {
  month();
  await signIn(friend);
  await open(path);
  await see("Quick take");
};

walk("a book's page tells everything in its order, and lets the member read a sample", async (walker) => {
  const { club, page, see, press, gone, until, open } = walker;
  await openBook(walker);
  await see("Member ratings (10)");
  const parts = [
    "Historical fiction",
    "The Salt Road",
    "by Imogen Farraday",
    "Make my RDVN",
    "Quick take",
    "Read more",
    "Good to know",
    "Why I love it",
    "Read less",
    "Synopsis",
    "Read less",
    "Preview",
    "The Salt books",
    "Member ratings (10)",
  ];
  await until(async () => {
    const text = (await page.locator("#root").textContent()) ?? "";
    parts.reduce((from, part) => {
      const place = text.indexOf(part, from);
      assert(place >= 0, `"${part}" is missing, or in another place`);
      return place + part.length;
    }, text.indexOf("Historical fiction"));
    assert(!text.includes("Content warning"));
  });

  const top = () =>
    page.getByText("Synopsis", { exact: true }).evaluate((e) => e.getBoundingClientRect().top);
  await page.getByText("Read less").last().click();
  // After closing, the heading has to be 92 + 32 = 124 pixels below the top edge, give or take
  // less than 3: 122 passes, 127 fails.
  await until(async () =>
    assert(Math.abs((await top()) - 92 - 32) < 3, `The closed text starts at ${await top()}`),
  );

  await press("Read a sample");
  await see("Chapter one");
  await press("Close");
  await gone("Chapter one");
  await press("Read a sample");
  // The sample must be open before the step back, which would otherwise leave the book's page
  // instead of closing it.
  await page.getByRole("dialog").waitFor();
  await page.goBack();
  await gone("Chapter one");
  await see("Not sure yet? Start with the first pages.");

  // The seed may or may not list this feature, so it is either changed or added. The page is then
  // opened again to pick it up.
  const warning = club.state.appFeatures.find(({ feature }) => feature === "FYI Indicator");
  if (warning) warning.status = "Active";
  else club.state.appFeatures.push({ feature: "FYI Indicator", status: "Active" } as never);
  await open("/book/1401");
  await see("Content warning");
});

walk("a book goes on the to-be-read list, off it and back on", async (walker) => {
  const { month, club, press, see, gone, until, asked, page } = walker;
  month();
  const held = walker.member(friend);
  // The highlight is still active, so the first press also sends a change of the message, which is
  // expected once below.
  held.messages = [{ message: "Wishlist button highlight", messageList: [{ active: true }] }];
  held.wishlist = [];
  await walker.signIn(friend);
  await walker.open("/book/1401");
  await see("Quick take");
  const changes = () =>
    asked().filter((line) => /^(PUT|POST|DELETE) .*(account_message|wishlist)/.test(line));
  const [add, remove] = ["POST", "DELETE"].map((method) => `${method} api/v2/rdvn/account_wishlist`);

  await press("TBR Button");
  await see("Added to your TBR.");
  await see("View your TBR");
  await gone("Added to your TBR.");
  await press("TBR Button");
  await see("Removed from your TBR.");
  await press("Undo");
  await page.getByRole("button", { name: "TBR Button", pressed: true }).waitFor();
  // Sorted on both sides, because the message and the list may be saved in either order. The
  // second add comes from "Undo".
  await until(() => assert.deepEqual(changes().sort(), [remove, add, add, "PUT account_message"].sort()));

  walker.expectError("Error removing from wishlist");
  club.rules = [{ method: "DELETE", path: "/api/v2/rdvn/account_wishlist", status: 500, text: "Down." }];
  // Waiting starts before the press, since the response could otherwise arrive unnoticed.
  const refusal = page.waitForResponse((response) => response.status() === 500);
  await press("TBR Button");
  await refusal;
  // The refused removal has to put the button back to pressed. The press after it must then remove
  // the book in the club as well.
  await page.getByRole("button", { name: "TBR Button", pressed: true }).waitFor();
  await press("TBR Button");
  await page.getByRole("button", { name: "TBR Button", pressed: false }).waitFor();
  await until(() => assert.deepEqual(walker.member(friend).wishlist, []));
});

walk("a book's ratings load more after a failed request, and are filtered by opinion", async (walker) => {
  const { club, press, see, gone, until, asked, quiet, page } = walker;
  await openBook(walker);
  for (const share of ["75%", "25%", "0%"]) await see(share);
  // Counts the texts that stand in curly quotes from beginning to end, which is how a review's
  // words are shown.
  const reviews = () => page.getByText(/^“.*”$/).count();
  await until(async () => assert.equal(await reviews(), 5));
  club.rules = [{ path: "/api/v1/review/1401/loved/10", status: 500, text: "Down." }];
  await press("Load more");
  await quiet();
  // The failed request must neither add nor lose reviews, and has to leave the button for another
  // try.
  assert.equal(await reviews(), 5);
  await press("Load more");
  await until(async () => assert.ok((await reviews()) > 5));
  await gone("Load more");
  const allReviews = page.waitForResponse(/review\/1401\/all/);
  // The page starts with the loved reviews, so pressing their share switches the filter off and
  // asks for all.
  await press(/75%/);
  await allReviews;
  await page.getByRole("button", { name: /75%/, pressed: true }).waitFor({ state: "hidden" });
  // The repeated loved/10 is the failed request and its second try. After the filter changes,
  // counting starts again at 5.
  assert.deepEqual(asked("GET review"), [
    "GET review/1401/loved/5",
    "GET review/1401/loved/10",
    "GET review/1401/loved/10",
    "GET review/1401/all/5",
  ]);
});

walk("the tray of the month's books stays on their pages, and is hidden on other books'", async (walker) => {
  const { month, signIn, open, press, see, until, page, events } = walker;
  month();
  await signIn(friend);
  await open();
  await press("The Salt Road");
  // Positions start at 0. Without pressed, the button is found in either state.
  const jacket = (position: number, pressed?: boolean) =>
    page.getByRole("button", { name: `pdp-minitray-index-${position}`, pressed });
  await jacket(0, true).waitFor();
  // On a low screen too, the tray must not cover the page's button.
  await page.setViewportSize({ width: 360, height: 640 });
  // The button's lower edge may touch the tray's heading but not pass it: from y 480 with a height
  // of 48 it ends at 528, which fits a tray at 530.
  await until(async () => {
    const action = await page.getByRole("button", { name: "Make my RDVN" }).last().boundingBox();
    const tray = await page.getByRole("heading", { name: "June books" }).last().boundingBox();
    assert(action && tray && action.y + action.height <= tray.y);
  });
  await jacket(1).click();
  await jacket(1, true).waitFor();
  await see("by Teodora Vance");
  const tap = events.find(({ eventName }) => eventName === "clicked_pdp_tray_thumbnail");
  // The event has to name the book that was tapped, not the one whose page was open.
  assert.equal(tap?.properties.pdpId, 1402);

  await press("Back arrow in circle");
  await see("June books");
  await walker.follow("/book/1405");
  await see("Low Water");
  // The count doesn't wait, so the other book's title has to be seen first.
  assert.equal(await jacket(0).filter({ visible: true }).count(), 0);
});

walk("a book opened over the box leaves the box as it was", async (walker) => {
  const { month, signIn, open, press, see, page } = walker;
  month();
  // Filled before the log-in, because the box offers its additions from this list.
  walker.member(friend).wishlist = [1403];
  await signIn(friend);
  await open();
  await press("Your box");
  await see("Add from your TBR");
  await press("The Salt Gate");
  await see("Why I love it");
  await press("Close");
  await see("June box preview");
  await press("The Salt Gate");
  await press("Book 3");
  await page.getByText("Salt Winter").filter({ visible: true }).first().waitFor();
  await press("Add to box");
});

walk("a visitor logs in on a book's page and finds their own rating there", async (walker) => {
  const { month, open, fill, press, asked, page } = walker;
  month();
  walker.member(friend).bookshelf = [
    {
      pdpId: 1401,
      pdpTitle: "",
      pdpAuthors: "",
      bookType: "book",
      images: [],
      rating: "loved",
      rcEligible: [],
    },
  ];
  await open("/book/1401");
  await fill("Email", friend);
  // With only the email given, the page is still a visitor's and must not ask for the member's
  // challenge.
  assert.deepEqual(asked("GET reading_challenge"), []);
  await fill("Password", "bookclub1!");
  await press("Log in");
  // The log-in happens on the page itself, so the rating has to appear without opening the book
  // again.
  await page.getByRole("button", { name: "Your rating: Loved" }).waitFor();
  await page.getByRole("button", { name: "Share this book" }).waitFor();
});
