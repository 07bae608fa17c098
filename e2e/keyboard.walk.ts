import assert from "node:assert/strict";
import { type Walker, walk } from "./harness/walk";

const atHome = async ({ month, signIn, open, see }: Walker) => {
  month({ features: [] });
  await signIn("member@example.com");
  await open();
  await see(/\d hardcover selections/);
};

walk("by keyboard a visitor signs up", async (walker) => {
  const { open, see, gone, tabTo, keys, checkAccess, page } = walker;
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
  // The toggle of the empty field waits for the focus, and leaves with it.
  await tabTo("show");
  await see("show");
  await tabTo("Confirm Password");
  await gone("hide");
  await keys("Shift+Tab");
  await type("abcdefg1");
  await checkAccess();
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
  await keys("Enter");
  await tabTo("Confirm skip");
  await keys("Enter");
  await see("What’s the top reason you’re skipping this month?");
  await tabTo("Too many books");
  await keys("Space");
  await tabTo("Next");
  await keys("Enter");
  await see("Skip confirmed.");
  await checkAccess();
});

walk("by keyboard a member reads about a book", async (walker) => {
  const { see, signIn, open, tabTo, keys, checkAccess } = walker;
  await signIn("friend@example.com");
  await open("/book/1401");
  await see("Quick take");
  await checkAccess();
  await tabTo("Read a sample");
  await keys("Enter");
  await checkAccess();
});

walk("by keyboard a prospect with a card on file joins", async (walker) => {
  const { month, member, signIn, open, see, tabTo, keys, checkAccess } = walker;
  month();
  const joining = member("prospect@example.com");
  joining.card = { brand: "visa", last4: "4242" };
  joining.address = { ...member().address, id: 6001 };
  joining.account.addressId = 6001;
  await signIn("prospect@example.com");
  await open("/how-it-works");
  await tabTo(/^Join now/);
  await keys("Enter");
  await see("Review order");
  await checkAccess();
  await tabTo("Continue");
  await keys("Enter");
  await tabTo("JoinAddressCta");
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
  const { month, signIn, open, see, gone, tabTo, keys, checkAccess, member, page } = walker;
  month({ features: ["Addons"] });
  await signIn("friend@example.com");
  await open("/all-books");
  await tabTo(/^Search/);
  await keys("Enter");
  await page.keyboard.type("salt road");
  await tabTo(/^The Salt Road/);
  await checkAccess();
  await keys("Enter");
  await see("Quick take");

  await open("/tbr");
  await see("The Salt Road");
  const listed = member("friend@example.com").wishlist.length;
  await tabTo("Remove book");
  await keys("Enter");
  await gone("Removing...");
  assert.equal(member("friend@example.com").wishlist.length, listed - 1);
});

walk("by keyboard a member votes on the feed, and plays an episode", async (walker) => {
  const { month, signIn, open, see, tabTo, keys, checkAccess } = walker;
  month({ features: ["Listen screen", "Listen TRLK", "Listen podcasts"] });
  await signIn("member@example.com");
  await open("/home");
  await tabTo("In bed");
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
  await keys("Enter");
  await tabTo("Enter Last Name");
  await page.keyboard.type("Reed");
  await tabTo("Save");
  await keys("Enter");
  await see("Robin Reed");
  await press("HamburgerMenu");
  await press("App settings");
  await tabTo("Download on Wi-Fi only");
  await keys("Space");
  await see(/^If you lose connection/);
  await checkAccess();
});
