/*
 * Rates books from the to-be-read list and from a search, and shares a rated one. `asFriend`
 * prepares the club and signs in before a page is opened. The walks then check both the screen and
 * the requests, since a rating also has to take its book off the list.
 */
import assert from "node:assert/strict";
import { todaysClub } from "../club/seed/today";
import { type Walker, walk } from "./harness/walk";

const asFriend = async ({ club, month, signIn }: Walker) => {
  month();
  // Replaces whole top-level entries of the state, so it follows `month()` and precedes the
  // sign-in.
  Object.assign(club.state, todaysClub);
  await signIn("friend@example.com");
};

walk("a book from the to-be-read list is rated, and leaves the list", async (walker) => {
  const { open, press, see, gone, until, tabTo, keys, member, changes } = walker;
  await asFriend(walker);
  // Read before the rating, which removes the book from this list.
  const [pdpId] = member("friend@example.com").wishlist;
  await open("/tbr");
  await tabTo("Mark as read");
  await keys("Enter");
  await press("Like");
  await press("Submit");
  await see("Your rating");
  await keys("Escape");
  await see("Rating and review submitted.");
  await gone("Your rating");
  await until(() => {
    // Keeps the method and the path and drops the body: `PUT reading_challenge/1451/rating {…}`
    // becomes `PUT reading_challenge/1451/rating`.
    const made = changes().map((change) => change.split(" ").slice(0, 2).join(" "));
    // The order counts too: the rating is sent first, and the book leaves the list after it.
    assert.deepEqual(
      made.filter((change) => /rating|wishlist/.test(change)),
      [`PUT reading_challenge/${pdpId}/rating`, "DELETE api/v2/rdvn/account_wishlist"],
    );
  });
});

walk("a book that the member finds is rated, and stands under those they have added", async (walker) => {
  const { open, press, fill, see, gone, keys, page, asked } = walker;
  await asFriend(walker);
  await open("/bookshelf");
  await press("Find a book to rate");
  await see("From your TBR");
  await fill(/^Search/, "sa");
  // Two letters are too few to search for. The pause leaves time for a delayed request, which must
  // not come, while the four letters below do bring results.
  await page.waitForTimeout(400);
  assert.deepEqual(asked("GET search"), []);
  await fill(/^Search/, "salt");
  // Searching inside the dialog keeps the same title or button on the page behind it from being
  // matched.
  const sheet = page.getByRole("dialog");
  await sheet.getByText("Salt Winter").click();
  await see("Books added by you do not qualify for the reading challenge.");
  await sheet.getByRole("button", { name: "Love" }).click();
  await press("Submit");
  await see("Your rating");
  await keys("Escape");
  await gone("Your rating");

  await open("/rated-books");
  await press("Added by you");
  // The label holds the rating as well, so this press also proves that "Love" was kept after the
  // page was opened anew.
  await press("Salt Winter, loved");
  await see("Your rating");
});

walk("a rated book is recommended with the member's code and review", async (walker) => {
  const { open, press, see } = walker;
  await asFriend(walker);
  await open("/book/1451");
  await press("Share this book");
  await see("Share one get one!");
  // The link ends with the id from the opened address, 1451. The code may be any word characters,
  // but nothing may follow the review flag.
  await see(/\/all-books\/the-house-that-counted-1451\?referCode=\w+&show_review=true$/);
});
