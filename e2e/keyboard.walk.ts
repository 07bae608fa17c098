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

walk(
  "by keyboard a member rates a book",
  async ({ month, signIn, open, see, gone, tabTo, keys, page, checkAccess }) => {
    month({ features: [] });
    await signIn("friend@example.com");
    await open("/book/1408");
    await tabTo("Rate this book");
    await keys("Enter");
    await tabTo("Like");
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
  },
);
