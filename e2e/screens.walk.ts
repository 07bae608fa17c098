/*
 * Runs two walks for each visit in a table of screens: one on a small phone with large text, one
 * with room taken by the phone's bars and keyboard. Both pass a check to `go`, which signs in,
 * brings up the screens in turn and calls the check when a screen has settled. The screens of a
 * visit share one page, so a row without a path starts where the row above ended, and the order of
 * rows matters. A separate walk at the end measures large text in the entry.
 */
import assert from "node:assert/strict";
import type { FeatureName } from "@/types";
import { prepareToJoin } from "./harness/prepare";
import { type Walker, walk } from "./harness/walk";

/**
 * One row of the table. `path` is opened first and `way` is followed after it, so a row with both
 * starts its way on the opened page. A row needs at least one of them, or the screen above would
 * be checked again.
 */
type Screen = {
  name: string;
  /** Without a path, `way` leads here from the screen above. */
  path?: string;
  /** Shown once the screen is complete. */
  text: string | RegExp;
  /** Leads to the screen from `path`, or from the screen above. */
  way?: (walker: Walker) => Promise<void>;
  /** Controls that others cover until a swipe or the keyboard uncovers them. */
  behind?: string[];
};

/**
 * One signed-in stay in the app. What a screen does lasts for the rows below it: the shipped box
 * follows from the cart, and the bought audiobook from the audiobook's page. A screen that needs
 * an untouched member therefore belongs before such a step or in a visit of its own.
 */
type Visit = {
  /** Nobody is signed in without it. */
  member?: string;
  /** Switches of the club that the screens need. */
  features?: FeatureName[];
  screens: Screen[];
};

/** Presses these controls one after the other. */
const press =
  (...names: (string | RegExp)[]) =>
  async (walker: Walker) => {
    // One at a time, since a control may appear only after the press before it.
    for (const name of names) await walker.press(name);
  };
/** Goes back, then on by these controls. */
const backAndPress =
  (...names: (string | RegExp)[]) =>
  async (walker: Walker) => {
    // Returns to the page before in the browser's history. For "gift plans" that leads from the
    // gift code back to the gifts, where "Give a gift" can be pressed.
    await walker.page.goBack();
    await press(...names)(walker);
  };
const continueWith =
  (email: string) =>
  async ({ fill, press }: Walker) => {
    await fill("Enter Email", email);
    await press("Continue CTA");
  };
/**
 * Starts from the welcome screen, which is why its row has the path "/".
 */
const signUp = async (walker: Walker) => {
  await walker.press("Get Started Button");
  await continueWith("ada@example.com")(walker);
};
const toGiftOrder = async ({ page }: Walker) => {
  await page.getByLabel("Recipient email").fill("new@example.com");
  // Labels match by part and without regard to case, so without `exact` any label containing "to"
  // would do. Of the visible fields, the last is taken.
  await page.getByLabel("To", { exact: true }).filter({ visible: true }).last().fill("Jo");
  await page.getByRole("button", { name: "Next" }).last().click();
};
/**
 * Leaves the cart open and the order unsent. The trial click checks that the button can be pressed
 * but doesn't press it; that is left to the row "shipped box".
 */
const checkOut = async ({ press, page }: Walker) => {
  await press("Pick a RDVN");
  await press("Make my RDVN");
  await press("Check out");
  // Waits until the cart has slid in.
  await page.getByRole("button", { name: "Ship My Box Button" }).click({ trial: true });
};
const rateLastBook = async ({ press, see, keys }: Walker) => {
  await press("Love");
  await press("Submit");
  // Escape must not be sent before the rating has come up, or there would be nothing for it to
  // close.
  await see("Your rating");
  await keys("Escape");
};
const joinWithCard = async (walker: Walker) => {
  prepareToJoin(walker);
  // The reload makes the app read the changed member.
  await walker.open("/how-it-works");
  await walker.press(/^Join now/);
};
const hearBook = async ({ page, press, see }: Walker) => {
  // The locator is looked up again for each of the two clicks, so it finds the heading even if the
  // page has been redrawn between them.
  const book = page.getByRole("heading", { name: "The Salt Gate" }).filter({ visible: true });
  await book.click();
  // Separates the two clicks: the second must come after the page has reacted to the first.
  await see("Start listening");
  await book.click();
  await press("miniPlayer");
};
/**
 * Shared by two visits: one adds these switches to its own, the other needs nothing else.
 */
const listening: FeatureName[] = ["Listen screen", "Listen TRLK", "Listen podcasts", "Audio Books"];

/** Add a new screen as one line, in a visit of a member who can open it. */
const visits: Visit[] = [
  {
    screens: [
      { name: "welcome", path: "/", text: "Get started" },
      { name: "e-mail", text: "First things first.", way: press("Get Started Button") },
      { name: "log-in", text: "Well hello again.", way: continueWith("member@example.com") },
      { name: "sign-up", path: "/", text: "Welcome!", way: signUp },
      { name: "expired link", path: "/reset-password", text: "Link expired" },
      { name: "new password", path: "/reset-password?token=good", text: "Reset password" },
    ],
  },
  {
    screens: [
      { name: "log-in without a header", path: "/bff1/bff2", text: "We’ve missed you." },
      { name: "log-in below a header", path: "/tbr", text: "Hey, you." },
    ],
  },
  {
    member: "member@example.com",
    screens: [
      { name: "home", path: "/", text: "Make my RDVN" },
      { name: "skip", text: "Nevermind", way: press("Skip this month") },
      { name: "menu", text: "Help center", way: press("Nevermind", "HamburgerMenu") },
      { name: "settings", text: "Delete my personal information", way: press("App settings") },
      { name: "empty box", path: "/my-box", text: "Pick a RDVN" },
      { name: "cart", text: "Payment method", way: checkOut },
      { name: "shipped box", text: "Box summary", way: press("Ship My Box Button") },
    ],
  },
  {
    member: "member@example.com",
    screens: [
      { name: "feed", path: "/home", text: "1000 members voted!" },
      { name: "award's winner", path: "/best-of-yearvane", text: "Best of the best." },
      { name: "award's finalists", path: "/yrvn-finalists", text: "2024 finalists" },
      { name: "magazine", path: "/quillet", text: "All Issues:" },
      { name: "podcast", path: "/TRLK", text: /^Ten years on/ },
      { name: "shop", path: "/merchery", text: "Makeover in progress." },
      {
        name: "thing of the shop",
        path: "/swag/3005",
        text: "Add to box",
        way: press("Select size", "M, Rust"),
      },
      { name: "size chart", text: "3XL", way: press("Size chart") },
    ],
  },
  {
    member: "member@example.com",
    screens: [
      { name: "gifts", path: "/all-books", text: "Any questions?", way: press("Give a gift") },
      { name: "gift code", text: "Claim your gift.", way: press("Redeem a gift") },
      { name: "gift plans", text: "$16.66 per book", way: backAndPress("Give a gift") },
      { name: "gift details", text: "See email preview", way: backAndPress("3 Month Plan", "Email", "Next") },
      { name: "gift order", text: "Estimated tax", way: toGiftOrder },
      { name: "my account", path: "/my-account", text: "Log out" },
      { name: "avatar", text: "Edit Avatar", way: press("ChangeAvatarHappy") },
      { name: "my plan", path: "/my-account/my-membership", text: "Current Plan" },
      { name: "BFF overview", path: "/bff-rewards", text: "Robin’s stats" },
    ],
  },
  {
    member: "member@example.com",
    features: ["Audio Books", "Audiobooks 3.0"],
    screens: [
      {
        name: "a hardcover's audiobook",
        path: "/book/1403",
        text: "Hearbits rewards",
        way: press("View audiobook"),
      },
      { name: "audiobook", path: "/audiobook/2145", text: "Make my RDVN" },
      {
        name: "bought audiobook",
        text: "Listen now",
        way: press("Make my RDVN", "Confirm purchase for 1 credit"),
      },
    ],
  },
  {
    member: "friend@example.com",
    screens: [
      { name: "book", path: "/book/1408", text: "Quick take" },
      { name: "rating", text: "Submit", way: press("Rate this book") },
      { name: "rated books", path: "/rated-books", text: /^All \(/ },
      { name: "badge of 2024", path: "/bookshelf", text: /^Your 2024/, way: press(/^Book Boss/) },
      { name: "books not read", text: /^These are books/, way: backAndPress("Books you haven’t read") },
      {
        name: "to-be-read list",
        path: "/tbr",
        text: "The Salt Road",
        behind: ["Mark as read", "Remove book"],
      },
    ],
  },
  {
    member: "friend@example.com",
    screens: [
      {
        name: "question after a skip",
        path: "/",
        text: /^What’s the top reason/,
        way: press("Skip this month", "Confirm skip"),
      },
    ],
  },
  {
    member: "friend@example.com",
    features: ["Loyalty Tier"],
    screens: [
      { name: "past months", path: "/about-selections/past-months", text: "May 2025" },
      { name: "referrals", path: "/refer-a-friend", text: "Your referred friends." },
      { name: "relationship status", path: "/relationship-status", text: "You’ve shipped 5 boxes." },
      {
        name: "magazine's subscription",
        path: "/lit-mag-upsell",
        text: "I agree to the terms listed below",
      },
    ],
  },
  {
    member: "friend@example.com",
    features: ["Addons", "YRVN 2024", "Reading Challenge 2025", "Show TRLK Search", ...listening],
    screens: [
      { name: "all books", path: "/all-books", text: "See more", way: press("Close") },
      { name: "award's ballot", path: "/best-of-yearvane", text: "Pick your first choice" },
      { name: "listen", path: "/listen", text: "Your audiobooks" },
      { name: "search for an episode", text: "Episodes", way: press("Tourlark") },
      { name: "reading challenge", path: "/bookshelf", text: "Find a book to rate" },
      { name: "search for a book to rate", text: "Browse all books", way: press("Find a book to rate") },
      { name: "badge", path: "/bookshelf", text: /^Books to rate and review/, way: press(/^Hot Taker/) },
    ],
  },
  {
    member: "bff@example.com",
    features: listening,
    screens: [
      { name: "library", path: "/library", text: /^Ready to download/ },
      { name: "player", text: "Chapters", way: hearBook },
      { name: "completed badge", path: "/bookshelf", text: /^You earned/, way: rateLastBook },
      { name: "completed tier", text: "No thanks", way: press("Close") },
    ],
  },
  {
    member: "reader@example.com",
    screens: [
      {
        name: "completed badges of 2024",
        path: "/bookshelf",
        text: "Page Pusher",
        way: press("Your completed 2024 badges"),
      },
    ],
  },
  {
    member: "reader@example.com",
    features: ["Reading Challenge 2025", "Tier 1 RC Redemption 2024"],
    screens: [
      {
        name: "past victories",
        path: "/bookshelf",
        text: "Claim prize",
        // Written out instead of using the shared `press`, because it has to wait before the first
        // control.
        way: async ({ quiet, press }) => {
          // The last year opens by itself only if its prizes are known by then.
          await quiet();
          await press("Your past victories");
        },
      },
    ],
  },
  {
    member: "prospect@example.com",
    screens: [
      { name: "joining", path: "/how-it-works", text: "Review order", way: joinWithCard },
      {
        name: "upgrade",
        text: "Upgrade now",
        way: press("Continue", "JoinAddressCta", "Review your order", "Join now"),
      },
      { name: "question after joining", text: "A podcast", way: press("No thanks") },
      { name: "choice of an avatar", text: "Save and finish", way: press("Next", "Next") },
    ],
  },
  {
    member: "lapsed@example.com",
    screens: [
      { name: "rejoining", path: "/", text: "Monthly plan" },
      {
        name: "question after rejoining",
        text: "An offer",
        way: press("I agree to the terms listed below", "RejoinButton"),
      },
    ],
  },
  {
    member: "lapsedbff@example.com",
    screens: [
      { name: "tier's way back", path: "/bff1/bff1", text: "2. Billing" },
      { name: "tier's way back, billing", text: "Today's total", way: press("JoinAddressCta") },
    ],
  },
  {
    member: "cardfail@example.com",
    screens: [{ name: "card failure", path: "/", text: "Maybe later", way: press("Update now.") }],
  },
  {
    member: "quillet@example.com",
    screens: [{ name: "magazine's card failure", path: "/quillet-CCfix", text: "Maybe later" }],
  },
  {
    member: "gift@example.com",
    screens: [
      { name: "end of a gift", path: "/", text: "Want a free book?" },
      {
        name: "renewal plans",
        path: "/my-account",
        text: "Gift membership",
        way: press("editButtonMembership"),
      },
    ],
  },
  {
    member: "giftplan@example.com",
    screens: [
      { name: "gift’s billing", path: "/", text: "Ready to finish renewing?", way: press("Update now.") },
    ],
  },
];

/** Opens the visit's screens in turn, and checks each once it is complete. */
const go = async (
  { member, features, screens }: Visit,
  walker: Walker,
  check: (screen: Screen) => Promise<void>,
) => {
  const { page, month, signIn, open, see, quiet } = walker;
  // A visit without switches passes an empty list. The club is prepared before signing in, so that
  // the app starts with the right switches.
  month({ features: features ?? [] });
  // An init script runs in every new document before the page's own scripts. It must be added
  // before the first `open`, and then the checks can call its functions by name after each later
  // navigation too.
  await page.addInitScript({ path: "e2e/inPage/unreachable.js" });
  if (member) await signIn(member);
  for (const screen of screens) {
    // Opening a path changes the screen but keeps the member and everything done in the rows
    // above.
    if (screen.path) await open(screen.path);
    await screen.way?.(walker);
    await see(screen.text);
    // The text may be in view while other parts are still loading, and a check made then could
    // miss controls that arrive or move later.
    await quiet();
    await check(screen);
  }
};

/** Repeats, since a `DoubleTapShield` covers a new page's controls for half a second. */
const checkReach = ({ page, until }: Walker, { name, behind = [] }: Screen) =>
  until(async () => {
    const controls = await page.evaluate<string[]>("unreachable()");
    // Names in `behind` are excused for this screen alone, as "Mark as read" and "Remove book" are
    // for the to-be-read list. They are not required to be covered: a listed control that can be
    // reached passes as well.
    const unreachable = controls.filter((control) => !behind.includes(control));
    // The screen's name is the key on both sides, so a failure tells which screen of the visit it
    // belongs to.
    assert.deepEqual({ [name]: unreachable }, { [name]: [] });
  });

for (const visit of visits) {
  // The names go into the titles of both walks, so that a failing walk can be traced to its visit.
  const names = visit.screens.map(({ name }) => `"${name}"`).join(", ");
  walk(`every button of ${names} can be reached on a small phone with large text`, async (walker) => {
    // Size and text are set before `go` opens anything, so the screens are laid out for them from
    // the first load.
    await walker.page.setViewportSize({ width: 320, height: 568 });
    await walker.enlargeText(2);
    await go(visit, walker, async (screen) => {
      await checkReach(walker, screen);
      await walker.checkAccess();
    });
  });

  walk(
    `no button or title of ${names} lies under the phone's own bars, and no field under its keyboard`,
    async (walker) => {
      const { page } = walker;
      // The insets are set through the DevTools protocol, which needs a Chromium browser.
      const browser = await page.context().newCDPSession(page);
      // Pages that read the safe area from CSS now get 59 pixels at the top and 48 at the bottom,
      // as on a phone whose bars lie over the page.
      await browser.send("Emulation.setSafeAreaInsetsOverride", { insets: { top: 59, bottom: 48 } });
      await go(visit, walker, async (screen) => {
        // Comes first because it repeats until the controls can be reached; the look at the
        // keyboard after it is taken once, without repeating.
        await checkReach(walker, screen);
        assert.deepEqual({ [screen.name]: await page.evaluate("belowKeyboard()") }, { [screen.name]: [] });
      });
    },
  );
}

walk(
  "large text is neither cut off nor covered in the entry",
  async ({ enlargeText, open, press, fill, until, page }) => {
    await enlargeText(2);
    await open();
    await until(async () => {
      const words = await page.getByText(/^Every month, we/).boundingBox();
      const button = await page.getByRole("button", { name: "Get Started Button" }).boundingBox();
      // The words must end where the button begins or above it: words at 300 with a height of 120
      // end at 420, so a button at 420 passes and one at 410 fails.
      assert.ok(words!.y + words!.height <= button!.y);
    });

    await press("Get Started Button");
    // Filled in first, so that there is typed text which the label could cover.
    await fill("Enter Email", "ada@example.com");
    const lineHeight = 44;
    await until(async () => {
      const label = await page.getByText("Email", { exact: true }).first().boundingBox();
      const field = await page.getByLabel("Enter Email").boundingBox();
      // The typed line is taken to be 44 high and centred in the field. In a field at 200 with a
      // height of 100 it starts at 200 + (100 - 44) / 2 = 228, so the label has to end at 228 or
      // above.
      assert.ok(label!.y + label!.height <= field!.y + (field!.height - lineHeight) / 2);
    });
  },
);
