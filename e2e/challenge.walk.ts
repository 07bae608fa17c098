/*
 * Follows members through the reading challenge: loading and failing, rating a last book,
 * celebrating a badge or a prize, and looking at past years. `begin` comes first in each walk and
 * fills the club with today's data, with or without the challenge of 2025. The walk then signs in,
 * or logs in through the form, and opens the bookshelf or a book. `rateLastBook` completes a badge
 * where one is needed. What was celebrated or put off is checked through the reported events and
 * through the requests that change the member's messages.
 */
import assert from "node:assert/strict";
import { todaysClub } from "../club/seed/today";
import { type Walker, walk } from "./harness/walk";

/** Sets up today's club, or the club before the challenge of 2025 was announced. */
const begin = ({ month, club }: Walker, year: 2024 | 2025) => {
  month();
  // Comes after `month`, so today's data replaces what that call had set under the same names.
  Object.assign(club.state, todaysClub);
  const isOpen = ({ feature }: { feature: string }) => year === 2025 || feature !== "Reading Challenge 2025";
  // `filter` makes a new array, so the list in `todaysClub` keeps the feature for the walks that
  // follow.
  club.state.appFeatures = club.state.appFeatures.filter(isOpen);
};

/** Rates the first book of the strip, which is the last one that a badge waits for. */
const rateLastBook = async ({ page, press, see, keys }: Walker) => {
  await page.getByRole("button", { name: "Love", exact: true }).first().click();
  await press("Submit");
  // The rating has to be confirmed before Escape closes the dialog over the page.
  await see("Your rating");
  await keys("Escape");
};

/** The values of these properties in the events of this name. */
const reported = ({ events }: Walker, name: string, ...told: string[]) =>
  events
    .filter(({ eventName }) => eventName === name)
    .map(({ properties }) => told.map((property) => properties[property]));

walk("a visitor who logs in on the challenge's page finds their own challenge", async (walker) => {
  const { open, see, fill, press, asked } = walker;
  begin(walker, 2025);
  // Opened without signing in, so the login form stands in the way and the walk goes through it.
  // The challenge then has to load for the member who logged in.
  await open("/bookshelf");
  await see("Hey, you.");
  await fill("Email", "friend@example.com");
  await fill("Password", "bookclub1!");
  await press("Log in");
  await see("Glory awaits.");
  await see("Your rated books (22)");
  await see("Rate books to earn badges");
  assert.ok(asked("GET reading_challenge/rc_rewards").length);
});

walk("a reading challenge that failed to load shows an error, and loads on a later try", async (walker) => {
  const { club, signIn, open, see, gone, quiet, press, expectError } = walker;
  begin(walker, 2025);
  // Fails twice: once for the first load and once for "Try again". The third request, made on
  // returning to the tab, is answered.
  club.rules = [{ path: "/api/v1/reading_challenge/bookshelf_rc", status: 500, times: 2 }];
  expectError("500");
  await signIn("friend@example.com");
  await open("/bookshelf");
  await see("Looks like something went wrong.");
  await gone(/Your rated books/);
  await press("Try again");
  // Without this wait, the message seen next could be the one left from the first failure.
  await quiet();
  await see("Looks like something went wrong.");
  await press("To be read");
  await press("Challenge");
  await see("Your rated books (22)");
});

walk("one rating completes a badge and its tier, and both are celebrated once", async (walker) => {
  const { signIn, open, see, gone, until, press, page, changes, member } = walker;
  begin(walker, 2024);
  await signIn("bff@example.com");
  await open("/bookshelf");
  await see("And complete 3 of these 6 badges");
  await rateLastBook(walker);
  const card = page.getByRole("dialog", { name: "Completed badges" });
  await card.getByText("15/15").waitFor();
  await see(/You earned\s+Book Boss!/);
  await card.getByRole("button", { name: "Close" }).click();
  await see(/thy prize awaits/);
  await press("No thanks");
  await gone(/thy prize awaits/);
  await see("Earn the Challenge Crusher badge");
  // One pair in the list means one event, for tier 1 of 2024. It is polled, since the event may
  // follow the press a little later.
  await until(() =>
    assert.deepEqual(reported(walker, "Clicked_RC_Redeem_No_Thanks", "tier", "year"), [[1, 2024]]),
  );
  // Takes the id from the member's own messages, so the check does not rely on a fixed number. The
  // list below then allows a single request that marks this message as seen.
  const told = member("bff@example.com").messages.find(
    ({ message }) => message === "Reading Challenge 2024 Tier 1 Popup",
  );
  const seen = [`PUT account_message {"messageId":${told?.id}}`];
  await until(() => assert.deepEqual(changes("PUT account_message"), seen));
});

walk("a former member is led to the rejoin page, and then back to the unclaimed prize", async (walker) => {
  const { club, signIn, open, see, gone, press, page, changes } = walker;
  begin(walker, 2024);
  // With this theme the rejoin page opens over the tabs. Otherwise it would be the app's first page.
  club.state.store.theme = { id: 6 };
  await signIn("lapsed@example.com");
  await open("/bookshelf");
  await see("The challenge");
  await rateLastBook(walker);
  await page.getByRole("dialog", { name: "Completed badges" }).getByRole("button", { name: "Close" }).click();
  await see(/thy prize awaits/);
  await press("Rejoin now");
  await see("Resume your membership.");
  await gone(/thy prize awaits/);
  await page.goBack();
  await see(/thy prize awaits/);
  // Leaving for the rejoin page is not a refusal. The message must stay unread, as otherwise the
  // prize would not be offered again, in contrast to "No thanks" in the walk above.
  assert.deepEqual(changes("PUT account_message"), []);
});

walk("a badge leads to its page, where it is celebrated once when it is complete", async (walker) => {
  const { signIn, open, see, press, until, page } = walker;
  begin(walker, 2025);
  await signIn("bff@example.com");
  await open("/bookshelf");
  await press("Book Boss, 14 of 15 books");
  await see("Your 2025 Book Boss reads");
  // The badge is pressed once on the bookshelf and once on its own page, which is why the events
  // below hold "Book Boss" twice.
  await press("Book Boss, 14 of 15 books");
  await rateLastBook(walker);
  const card = page.getByRole("dialog", { name: "Completed badges" });
  await card.getByText(/You earned\s+Book Boss/).waitFor();
  // The card has already appeared, so this rules out a second one beside it.
  assert.equal(await card.count(), 1);
  await until(() => {
    assert.deepEqual(reported(walker, "Viewed_RC_BadgeCompletedModal2025", "badge"), [["Book Boss"]]);
    assert.deepEqual(reported(walker, "Clicked_RC_Badge_2025", "badge"), [["Book Boss"], ["Book Boss"]]);
  });
  await card.getByRole("button", { name: "Close" }).click();
  await see("Book Boss, claim your prize.");
  await press("No thanks");
  await page.goBack();
  await see("Victory is nigh.");
});

walk("badges load from a chunk of their own, and the page works without it", async (walker) => {
  const { signIn, open, see, press, until, page, expectError, member } = walker;
  begin(walker, 2025);
  const files: string[] = [];
  page.on("request", (request) => {
    // Takes the name before the hash: "drawings-Ab1.js" gives "drawings". The leading `\w*` also
    // catches a chunk with a longer name that ends in "drawings", so that one would show up in the
    // list too. Other requests give no name.
    const [name] = /\w*drawings(?=-\w+\.js)/i.exec(request.url()) ?? [];
    if (name) files.push(name);
  });
  const { readingChallengeStats: hotTaker } = Object.values(
    member("friend@example.com").readingChallenge[2025]![1]!.badges!,
  ).find(({ readingChallengeStats }) => readingChallengeStats.designMetaData?.challengeName === "Hot Taker")!;
  // Renames a badge in the club's data before the member's page loads, so the page has to cope
  // with this name as well.
  hotTaker.designMetaData!.challengeName = "Hottest Taker";
  await open("/");
  await see("Get started");
  // The start page of a visitor must not ask for the drawings at all.
  assert.deepEqual(files, []);

  // Stops the first request for the chunk and lets a later one through.
  await page.route(/\/drawings-\w+\.js/, (route) => route.abort(), { times: 1 });
  expectError("Failed to load resource");
  await signIn("friend@example.com");
  await open("/bookshelf");
  await see("And complete 3 of these 6 badges");
  const badge = page.getByRole("link", { name: /^Book Boss/ }).filter({ visible: true });
  // The badge keeps its height of 106 without a drawing, so nothing moves when the drawing comes.
  await until(async () => assert.equal((await badge.boundingBox())?.height, 106));
  assert.equal(await badge.locator("svg").count(), 0);
  await press(/^Book Boss/);
  await see("Your 2025 Book Boss reads");
  await badge.locator("svg").first().waitFor();
  // Two requests: the one that was stopped, and a second that was made later without a reload of
  // the page.
  assert.deepEqual(files, ["drawings", "drawings"]);
});

walk("past victories show the badges of each year, and those of 2024 lead to their pages", async (walker) => {
  const { signIn, open, see, press, until, page } = walker;
  begin(walker, 2025);
  await signIn("soulmate@example.com");
  await open("/bookshelf");
  await press("Your past victories");
  await see("Us? Competitive?");
  for (const year of [2022, 2021, 2024]) await page.getByText(`${year} accomplishments`).click();
  await see("Shelf slayer");
  await see("24 of 24 books");
  // The click on this older badge must lead nowhere, or the 2024 badge pressed next would no
  // longer be in front.
  await page.getByRole("img", { name: /^Shelf slayer/ }).click();
  await press("Book Boss, 15 of 15 books");
  await see("Your 2024 Book Boss reads");
  await until(() => assert.deepEqual(reported(walker, "Clicked_RC_Badge", "badge"), [["Book Boss"]]));
});

walk("after a rating, a bookshelf that had failed to load is read again", async (walker) => {
  const { club, signIn, open, see, press, keys, expectError } = walker;
  begin(walker, 2025);
  // Fails once, so the bookshelf is missing when the book's page opens. The rating then has to
  // cause a new read.
  club.rules = [{ path: "/api/v1/reading_challenge/bookshelf_rc", status: 500, times: 1 }];
  expectError("500");
  await signIn("friend@example.com");
  await open("/all-books/the-salt-road-1401");
  await press("Rate this book");
  await press("Love");
  await press("Submit");
  await see("Your rating");
  await keys("Escape");
  await press("Back arrow in circle");
  await press("Challenge");
  // Accepts 20 to 29, because the new rating may add to the 22 books this member starts with.
  await see(/Your rated books \(2\d\)/);
});
