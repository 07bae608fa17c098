/*
 * Goes through the app's main tasks with the keyboard, to show that each control can be reached
 * with Tab and worked with Enter, Space or Escape. A walk sets up the club and signs in, then
 * repeats one pattern: `tabTo` moves the focus to a named control, `keys` presses it, and `see`
 * waits for the outcome. `checkAccess` runs after such a wait, so that it looks at the new screen
 * and not at the one before. Keys go to whatever has the focus, so a press without a `tabTo`
 * before it also tests where the app has put the focus.
 */
import assert from "node:assert/strict";
import { prepareToJoin } from "./harness/prepare";
import { type Walker, walk } from "./harness/walk";

/**
 * Waits for the month's selections, so the first Tab of a walk doesn't start on a page that is
 * still loading.
 */
const atHome = async ({ month, signIn, open, see }: Walker) => {
  month({ features: [] });
  await signIn("member@example.com");
  await open();
  await see(/\d hardcover selections/);
};

walk("by keyboard a visitor signs up", async (walker) => {
  const { open, see, gone, tabTo, keys, checkAccess, page } = walker;
  // Types into whatever has the focus, so a `tabTo` to the field must come first.
  const type = (text: string) => page.keyboard.type(text);
  await open();
  await see("Get started");
  await checkAccess();
  await tabTo("Get Started Button");
  await keys("Enter");
  await see("First things first.");
  await checkAccess();
  await tabTo("Enter Email");
  await type("ada@example.com");
  await tabTo("Continue CTA");
  await keys("Enter");

  await see("Welcome!");
  await tabTo("Enter Password");
  // An empty field shows its toggle only while the field has the focus.
  await tabTo("show");
  await see("show");
  await tabTo("Confirm Password");
  await gone("hide");
  // Goes one stop back. This reaches the password only if the empty field's toggle has left the
  // Tab order; otherwise the text below would be typed at the toggle.
  await keys("Shift+Tab");
  await type("abcdefg1");
  await checkAccess();
  // Completes `abcdefg1!`, the text that the second field repeats. The check above has seen the
  // form with the password half typed.
  await type("!");
  await tabTo("Confirm Password");
  await type("abcdefg1!");
  await tabTo("Continue CTA");
  await keys("Enter");
  await see("Last, but not least.");
  await checkAccess();
});

walk("by keyboard a member picks a book and ships it", async (walker) => {
  const { see, tabTo, keys, checkAccess } = walker;
  await atHome(walker);
  await checkAccess();
  await tabTo("Make my RDVN");
  await keys("Enter");
  await see("June box preview");
  await checkAccess();
  await tabTo("Check out");
  await keys("Enter");
  await see("Payment method");
  await checkAccess();
  await tabTo("Ship My Box Button");
  await keys("Enter");
  await see("We’ve got your order.");
  await checkAccess();
});

walk("by keyboard a member skips the month", async (walker) => {
  const { see, gone, tabTo, keys, checkAccess } = walker;
  await atHome(walker);
  await tabTo("Skip this month");
  await keys("Enter");
  await see("Nevermind");
  await checkAccess();
  await keys("Escape");
  await gone("Nevermind");
  // There is no `tabTo` here: closing the dialog must give the focus back to "Skip this month", or
  // this press opens nothing and "Confirm skip" is never reached.
  await keys("Enter");
  await tabTo("Confirm skip");
  await keys("Enter");
  await see("What’s the top reason you’re skipping this month?");
  await tabTo("Too many books");
  // Space picks a reason, and Enter presses the button that sends it.
  await keys("Space");
  await tabTo("Next");
  await keys("Enter");
  await see("Skip confirmed.");
  await checkAccess();
});

walk("by keyboard a member buys an audiobook", async (walker) => {
  const { month, see, gone, signIn, open, tabTo, keys, checkAccess, page, changes } = walker;
  month({ features: ["Audiobooks 3.0", "Listen screen"] });
  await signIn("gift@example.com");
  await open("/audiobook/2145");
  await see("Make my RDVN");
  await checkAccess();
  await tabTo("Make my RDVN");
  await keys("Enter");
  await see("Hold up!");
  await checkAccess();
  await keys("Escape");
  await gone("Hold up!");
  // Unlike in the skip walk, the focus is moved to the button again, so this walk doesn't depend
  // on where Escape leaves it.
  await tabTo("Make my RDVN");
  // Presses without letting go. Playwright sends a second `down` of a held key as a repeat, which
  // reaches the confirmation that has opened in the meantime.
  await page.keyboard.down("Enter");
  await see("Confirm purchase for 1 credit");
  // The key is still held down, and repeats.
  await page.keyboard.down("Enter");
  await page.keyboard.up("Enter");
  // The held key opened the confirmation, and its repeat must not also confirm it, or one long
  // press would spend a credit.
  assert.deepEqual(changes("POST api/v2/rdvn/digitalAssetPurchase"), []);
  // A fresh press does buy. With no `tabTo` before it, this also shows that the confirmation opens
  // with the focus on its button.
  await keys("Enter");
  await see("Purchase complete!");
  await tabTo("listenNow");
  await keys("Enter");
  await see("Your audiobooks");
});

walk("by keyboard a prospect with a card on file joins", async (walker) => {
  const { month, signIn, open, see, tabTo, keys, checkAccess } = walker;
  month();
  // Comes before the sign-in, so that the prospect's saved details are there when the app loads.
  // This walk never fills in a card.
  prepareToJoin(walker);
  await signIn("prospect@example.com");
  await open("/how-it-works");
  await tabTo(/^Join now/);
  await keys("Enter");
  await see("Review order");
  await checkAccess();
  await tabTo("Continue");
  await keys("Enter");
  await tabTo("JoinAddressCta");
  // Reaching the button is the sign that the address step has opened, so the check comes after
  // `tabTo` and not before it.
  await checkAccess();
  await keys("Enter");
  await tabTo("Review your order");
  await checkAccess();
  await keys("Enter");
  await see("One last look.");
  await checkAccess();
  await tabTo("Join now");
  await keys("Enter");
  await see("You’re in!");
  await checkAccess();
});

walk("by keyboard a member finds a book among all, and takes one off the to-be-read list", async (walker) => {
  const { month, signIn, open, see, until, quiet, tabTo, keys, checkAccess, member, page } = walker;
  month({ features: ["Addons"] });
  await signIn("friend@example.com");
  await open("/all-books");
  await tabTo(/^Search/);
  await keys("Enter");
  // Opening the search must move the focus into its field. Without this wait, the first letters
  // could go to the page behind.
  await page.getByRole("searchbox").and(page.locator(":focus")).waitFor();
  await page.keyboard.type("salt road");
  // Waits for the results, since the page behind has the book too.
  await quiet();
  await tabTo(/^The Salt Road/);
  await checkAccess();
  await keys("Enter");
  await see("Quick take");

  await open("/tbr");
  await see("The Salt Road");
  // Counted before the press, so the walk doesn't depend on how many books the list starts with.
  const listed = member("friend@example.com").wishlist.length;
  await tabTo("Remove book");
  await keys("Enter");
  // Looks at the club's own data, not at the screen, and tries again until the request has
  // arrived.
  await until(() => assert.equal(member("friend@example.com").wishlist.length, listed - 1));
});

walk("by keyboard a member votes on the feed, and plays an episode", async (walker) => {
  const { month, signIn, open, see, tabTo, keys, checkAccess } = walker;
  month({ features: ["Listen screen", "Listen TRLK", "Listen podcasts"] });
  await signIn("member@example.com");
  await open("/home");
  await tabTo("In bed");
  // An answer is chosen with Space and sent with Enter, the usual keys for a choice and for a
  // button.
  await keys("Space");
  await tabTo("Submit");
  await keys("Enter");
  await see("You + 1000 members voted!");

  await open("/listen");
  await tabTo("Readlark");
  await keys("Enter");
  await tabTo("podcastPlayButton");
  await keys("Enter");
  await see("In progress");
  await tabTo("miniPlayer");
  await keys("Enter");
  await see("Speed");
  await checkAccess();
  await keys("Escape");
  await tabTo("Close player");
  await keys("Enter");
});

walk("by keyboard a member changes their name and a setting", async (walker) => {
  const { month, signIn, open, see, gone, tabTo, keys, checkAccess, press, page } = walker;
  month({ features: ["Audio Books"] });
  await signIn("member@example.com");
  await open("/my-account");
  await see("Log out");
  await checkAccess();
  await tabTo("editButtonName");
  await keys("Enter");
  await see("Edit name");
  await checkAccess();
  await keys("Escape");
  await gone("Edit name");
  // As in the skip walk, the focus must be back on the edit button once Escape has closed the
  // form, so Enter opens it again.
  await keys("Enter");
  await tabTo("Enter Last Name");
  // A browser selects a field's text when Tab enters it, so typing replaces an old last name
  // instead of adding to it.
  await page.keyboard.type("Reed");
  await tabTo("Save");
  await keys("Enter");
  await see("Robin Reed");
  // Uses the pointer only to get to the settings; the keyboard takes over again at the switch.
  await press("HamburgerMenu");
  await press("App settings");
  await tabTo("Download on Wi-Fi only");
  await keys("Space");
  await see(/^If you lose connection/);
  await checkAccess();
});

walk("by keyboard a member claims a prize of the reading challenge", async (walker) => {
  const { month, signIn, open, see, quiet, tabTo, keys, checkAccess } = walker;
  month({ features: ["Reading Challenge 2025", "Tier 1 RC Redemption 2024"] });
  await signIn("reader@example.com");
  await open("/bookshelf");
  await see("Victory is nigh.");
  // The last year opens by itself only if its prizes are known by then.
  await quiet();
  await tabTo("Your past victories");
  await keys("Enter");
  // The prize shows only after the past victories are opened, so this wait proves that Enter has
  // worked.
  await see("Claim prize");
  await checkAccess();
  await tabTo("Claim prize");
  await keys("Enter");
  await see("The Book Boss Hat");
  await checkAccess();
  await tabTo("Add to box");
  await keys("Enter");
  await see("Prizes");
});

walk("by keyboard a member gives a gift", async (walker) => {
  const { month, signIn, open, see, tabTo, keys, checkAccess, page } = walker;
  // Each step of the gift is a choice made with Enter. The callers wait for the next step's title,
  // since "Next" occurs in more than one step.
  const choose = async (name: string | RegExp) => {
    await tabTo(name);
    await keys("Enter");
  };
  month({ features: [] });
  await signIn("member@example.com");
  await open("/all-books");
  await choose("Give a gift");
  await see("Any questions?");
  // This control is on the tab behind, which the focus must not reach.
  await assert.rejects(tabTo(/^View all/), /Tab never reaches/);
  // The failed search above has moved the focus through the page, so this also shows that Tab
  // still finds the plans from there.
  await choose("6 Month Plan");
  await see("Choose your delivery method.");
  await choose("Print-at-home card");
  await checkAccess();
  await choose("Next");
  await see("Make it personal.");
  await tabTo("To");
  await page.keyboard.type("Jo");
  await checkAccess();
  await choose("Next");
  await see("Last, but not least.");
  await checkAccess();
  await choose("Buy gift");
  await see("Score.");
  await checkAccess();
});

walk(
  "by keyboard a member votes for the award",
  async ({ month, signIn, open, see, tabTo, keys, checkAccess }) => {
    month({ features: ["YRVN 2024"] });
    await signIn("friend@example.com");
    await open("/best-of-yearvane");
    await see("Cast your vote.");
    await checkAccess();
    // The text asks for the choice that comes next: the first pick leads to "second", and the
    // second pick to "third". The third is left open on purpose, for the warning about 2 books
    // below.
    for (const choice of ["Pick your second choice", "Pick your third choice"]) {
      // Matches names with a single comma, such as "BookGridItem, Title", but not "BookGridItem,
      // Title, more". The two rounds have to pick different books to arrive at 2.
      await tabTo(/^BookGridItem, [^,]+$/);
      await keys("Enter");
      await see(choice);
    }
    // Needs both picks, since a second choice has to exist before it can move up.
    await tabTo("Move choice 2 up");
    await keys("Enter");
    await tabTo("Submit vote");
    await keys("Enter");
    await see(/^You’ve only selected 2 books/);
    await checkAccess();
    await tabTo("Confirm submission");
    await keys("Enter");
    await see("Thank you for voting, and may the best book win.");
    await checkAccess();
    // Closes the thanks with Escape; the page beneath must by then show the votes as sent.
    await keys("Escape");
    await see("Your votes are in.");
    await checkAccess();
  },
);

walk(
  "by keyboard a member rates a book, and reads a sample",
  async ({ month, signIn, open, see, gone, tabTo, keys, page, checkAccess }) => {
    month({ features: [] });
    await signIn("friend@example.com");
    await open("/book/1401");
    await tabTo("Rate this book");
    await keys("Enter");
    await tabTo("Like");
    // Space sets the rating, and only then comes the text, so the check below sees the form filled
    // in.
    await keys("Space");
    await tabTo("Text");
    await page.keyboard.type("The dumplings alone are worth it.");
    await checkAccess();
    await tabTo("Submit");
    await keys("Enter");
    await see("Your rating");
    await checkAccess();
    await keys("Escape");
    await gone("Your rating");
    await tabTo("Read a sample");
    await keys("Enter");
    await see("Chapter one");
    await checkAccess();
  },
);

walk("by keyboard a new BFF goes through the benefits", async (walker) => {
  const { month, signIn, open, see, press, tabTo, keys, checkAccess } = walker;
  month();
  await signIn("nearbff@example.com");
  await open("/my-box");
  // The pointer ships the box, since another walk does that by keyboard. Here the keys start with
  // the benefits.
  await press("Check out");
  await press("Ship My Box Button");
  await see("Get your first gift");
  await tabTo("Get your first gift");
  await checkAccess();
  await keys("Enter");
  // Declines the gift, which must still lead on to the birthday step.
  await tabTo("No thanks");
  await checkAccess();
  await keys("Enter");
  await see("A birthday treat.");
  await tabTo("Submit");
  await checkAccess();
});

walk("by keyboard a member subscribes to the magazine", async (walker) => {
  const { month, member, signIn, open, see, tabTo, keys, checkAccess } = walker;
  month({ features: [] });
  // Set before the sign-in, so the app finds it when it first loads the account. The `!` means
  // that this member's seed data must have `cycleActions`, or the line throws.
  member("friend@example.com").account.cycleActions!.hasCycleResponse = true;
  await signIn("friend@example.com");
  await open("/lit-mag-upsell");
  await tabTo("I agree to the terms listed below");
  await checkAccess();
  // Agrees to the terms before subscribing; the focus then goes on from the checkbox to the
  // button.
  await keys("Space");
  await tabTo("Subscribe to QUILLET");
  await keys("Enter");
  await see("You’re in.");
  await checkAccess();
  await tabTo("See the issue");
  await keys("Enter");
  await see("Included with subscription");
  await checkAccess();
});

walk("by keyboard a lapsed member comes back", async (walker) => {
  const { month, signIn, open, see, tabTo, keys, checkAccess } = walker;
  month();
  await signIn("lapsed@example.com");
  await open();
  await see("Monthly plan");
  await tabTo("I agree to the terms listed below");
  // The terms come before the button here too, so a press on "RejoinButton" is made with the box
  // ticked.
  await keys("Space");
  await checkAccess();
  await tabTo("RejoinButton");
  await keys("Enter");
  await see("Welcome back!");
  await tabTo("An offer");
  // Picks the reason for coming back, without which the walk doesn't try to continue.
  await keys("Space");
  await checkAccess();
  await tabTo("Submit and continue");
  await keys("Enter");
  await see("Glad to have you back!");
});
