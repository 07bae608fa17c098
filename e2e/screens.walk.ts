import assert from "node:assert/strict";
import { type Walker, walk } from "./harness/walk";

type Screen = {
  name: string;
  /** Nobody is signed in without it. */
  member?: string;
  path?: string;
  /** Switches of the club that it needs. */
  features?: string[];
  /** Shown once the screen is complete. */
  text: string | RegExp;
  /** The way on from the path, where a link alone doesn't lead there. */
  way?: (walker: Walker) => Promise<void>;
  /** Controls behind others that a swipe, or the keyboard, uncovers. */
  behind?: string[];
};

const continueWith =
  (email: string) =>
  async ({ press, fill }: Walker) => {
    await press("Get Started Button");
    await fill("Enter Email", email);
    await press("Continue CTA");
  };
const checkOut = async ({ press }: Walker) => {
  await press("Make my RDVN");
  await press("Check out");
};
const toGiftPlans = async ({ press, see }: Walker) => {
  await press("Give a gift");
  await see("Any questions?");
  await press("Give a gift");
};
const toGiftDetails = async ({ press }: Walker) => {
  await press("Give a gift");
  await press("3 Month Plan");
  await press("Email");
  await press("Next");
};
const toGiftOrder = async (walker: Walker) => {
  await toGiftDetails(walker);
  const { page } = walker;
  await page.getByLabel("Recipient email").fill("new@example.com");
  await page.getByLabel("To", { exact: true }).filter({ visible: true }).last().fill("Jo");
  await page.getByRole("button", { name: "Next" }).last().click();
};
const toGiftCode = async ({ press }: Walker) => {
  await press("Give a gift");
  await press("Redeem a gift");
};
const member = "member@example.com";
const friend = "friend@example.com";
const prospect = "prospect@example.com";
const bff = "bff@example.com";
const listening = ["Listen screen", "Listen TRLK", "Listen podcasts", "Audio Books"];
const challenge = "Reading Challenge 2025";
const audiobooks = ["Audio Books", "Audiobooks 3.0"];
const completeBadge = async ({ press, see, keys }: Walker) => {
  await press("Love");
  await press("Submit");
  await see("Your rating");
  await keys("Escape");
};
const closeBanner = async ({ press }: Walker) => {
  await press("Close");
};
const join = async ({ press }: Walker) => {
  await press(/^Join now/);
};
/** Joins, and answers this many questions. */
const joinAndAnswer =
  (questions: number) =>
  async ({ member: of, open, press, see }: Walker) => {
    const joining = of(prospect);
    joining.card = { brand: "visa", last4: "4242" };
    joining.address = { ...of().address, id: 6001 };
    joining.account.addressId = 6001;
    await open("/how-it-works");
    await press(/^Join now/);
    await press("Continue");
    await press("JoinAddressCta");
    await press("Review your order");
    await see("One last look.");
    await press("Join now");
    await see("You’re in!");
    if (questions > 0) await press("No thanks");
    for (let answered = 1; answered < questions; answered++) await press("Next");
  };
const rejoin = async ({ press }: Walker) => {
  await press("I agree to the terms listed below");
  await press("RejoinButton");
};

/** A new screen joins with one line. */
const screens: Screen[] = [
  { name: "welcome", text: "Get started" },
  { name: "e-mail", text: "First things first.", way: ({ press }) => press("Get Started Button") },
  { name: "log-in", text: "Well hello again.", way: continueWith(member) },
  { name: "sign-up", text: "Welcome!", way: continueWith("ada@example.com") },
  { name: "expired link", path: "/reset-password", text: "Link expired" },
  { name: "new password", path: "/reset-password?token=good", text: "Reset password" },
  { name: "home", member, text: "Make my RDVN" },
  { name: "menu", member, text: "Help center", way: ({ press }) => press("HamburgerMenu") },
  { name: "selections", member, path: "/bnb", text: "Make my RDVN" },
  { name: "skip", member, text: "Nevermind", way: ({ press }) => press("Skip this month") },
  { name: "book", member, path: "/book/1401", text: "Quick take" },
  {
    name: "rating",
    member: "friend@example.com",
    path: "/book/1408",
    text: "Submit",
    way: ({ press }) => press("Rate this book"),
  },
  { name: "rated books", member: "friend@example.com", path: "/rated-books", text: /^All \(/ },
  {
    name: "search for a book to rate",
    member,
    path: "/bookshelf",
    text: "Browse all books",
    way: ({ press }) => press("Find a book to rate"),
  },
  { name: "empty box", member, path: "/my-box", text: "Pick a RDVN" },
  { name: "award's winner", member, path: "/best-of-yearvane", text: "Best of the best." },
  { name: "award's finalists", member, path: "/yrvn-finalists", text: "2024 finalists" },
  {
    name: "award's ballot",
    member: "friend@example.com",
    text: "Pick your first choice",
    way: async ({ month, signIn, open }) => {
      month({ features: ["YRVN 2024"] });
      await signIn("friend@example.com");
      await open("/best-of-yearvane");
    },
  },
  { name: "magazine", member, path: "/quillet", text: "All Issues:" },
  {
    name: "magazine's subscription",
    member: friend,
    path: "/lit-mag-upsell",
    text: "I agree to the terms listed below",
  },
  { name: "podcast", member, path: "/TRLK", text: /^Imogen Farraday on/ },
  { name: "audiobook", member, path: "/audiobook/2145", features: audiobooks, text: "Make my RDVN" },
  {
    name: "bought audiobook",
    member,
    path: "/audiobook/2145",
    features: audiobooks,
    text: "Listen now",
    way: async ({ press }) => {
      await press("Make my RDVN");
      await press("Confirm purchase for 1 credit");
    },
  },
  {
    name: "a hardcover's audiobook",
    member,
    path: "/book/1403",
    features: audiobooks,
    text: "Hearbits rewards",
    way: ({ press }) => press("View audiobook"),
  },
  { name: "feed", member, path: "/home", text: "1000 members voted!" },
  { name: "joining", member: prospect, path: "/how-it-works", text: "Review order", way: join },
  { name: "upgrade", member: prospect, text: "Upgrade now", way: joinAndAnswer(0) },
  { name: "question after joining", member: prospect, text: "A podcast", way: joinAndAnswer(1) },
  { name: "choice of an avatar", member: prospect, text: "Save and finish", way: joinAndAnswer(3) },
  { name: "rejoining", member: "lapsed@example.com", text: "Monthly plan" },
  { name: "question after rejoining", member: "lapsed@example.com", text: "An offer", way: rejoin },
  {
    name: "card failure",
    member: "cardfail@example.com",
    text: "Maybe later",
    way: ({ press }) => press("Update now."),
  },
  {
    name: "magazine's card failure",
    member: "quillet@example.com",
    path: "/quillet-CCfix",
    text: "Maybe later",
  },
  {
    name: "all books",
    member: friend,
    features: ["Addons"],
    path: "/all-books",
    text: "See more",
    way: closeBanner,
  },
  { name: "past months", member: friend, path: "/about-selections/past-months", text: "May 2025" },
  {
    name: "to-be-read list",
    member: friend,
    path: "/tbr",
    text: "The Salt Road",
    behind: ["Mark as read", "Remove book"],
  },
  { name: "listen", member: friend, features: listening, path: "/listen", text: "Your audiobooks" },
  {
    name: "library",
    member: "bff@example.com",
    features: listening,
    path: "/library",
    text: /^Ready to download/,
  },
  { name: "referrals", member: friend, path: "/refer-a-friend", text: "Your referred friends." },
  {
    name: "gifts",
    member,
    path: "/all-books",
    text: "Any questions?",
    way: ({ press }) => press("Give a gift"),
  },
  { name: "gift plans", member, path: "/all-books", text: "$16.66 per book", way: toGiftPlans },
  { name: "gift details", member, path: "/all-books", text: "See email preview", way: toGiftDetails },
  { name: "gift order", member, path: "/all-books", text: "Estimated tax", way: toGiftOrder },
  { name: "gift code", member, path: "/all-books", text: "Claim your gift.", way: toGiftCode },
  { name: "my account", member, path: "/my-account", text: "Log out" },
  { name: "my plan", member, path: "/my-account/my-membership", text: "Current Plan" },
  {
    name: "avatar",
    member,
    path: "/my-account",
    text: "Edit Avatar",
    way: ({ press }) => press("ChangeAvatarHappy"),
  },
  { name: "end of a gift", member: "gift@example.com", text: "Want a free book?" },
  {
    name: "renewal plans",
    member: "gift@example.com",
    path: "/my-account",
    text: "Gift membership",
    way: ({ press }) => press("editButtonMembership"),
  },
  {
    name: "gift’s billing",
    member: "giftplan@example.com",
    text: "Ready to finish renewing?",
    way: ({ press }) => press("Update now."),
  },
  {
    name: "settings",
    member,
    path: "/my-account",
    text: "Delete my personal information",
    way: async ({ press }) => {
      await press("HamburgerMenu");
      await press("App settings");
    },
  },
  {
    name: "relationship status",
    member: "friend@example.com",
    text: "You’ve shipped 5 boxes.",
    way: async ({ press }) => {
      await press("HamburgerMenu");
      await press("Relationship Status");
    },
  },
  { name: "BFF overview", member, path: "/bff-rewards", text: "Robin’s stats" },
  { name: "tier's way back", member: "lapsedbff@example.com", path: "/bff1/bff1", text: "2. Billing" },
  {
    name: "tier's way back, billing",
    member: "lapsedbff@example.com",
    path: "/bff1/bff1",
    text: "Today's total",
    way: ({ press }) => press("JoinAddressCta"),
  },
  {
    name: "reading challenge",
    member: friend,
    features: [challenge],
    path: "/bookshelf",
    text: "Find a book to rate",
  },
  {
    name: "completed badges of 2024",
    member: "reader@example.com",
    path: "/bookshelf",
    text: "Page Pusher",
    way: ({ press }) => press("Your completed 2024 badges"),
  },
  { name: "completed badge", member: bff, path: "/bookshelf", text: /^You earned/, way: completeBadge },
  {
    name: "completed tier",
    member: bff,
    path: "/bookshelf",
    text: "No thanks",
    way: async (walker) => {
      await completeBadge(walker);
      await walker.see(/^You earned/);
      await walker.press("Close");
    },
  },
  {
    name: "badge",
    member: friend,
    features: [challenge],
    path: "/bookshelf",
    text: /^Books to rate and review/,
    way: ({ press }) => press(/^Hot Taker/),
  },
  {
    name: "badge of 2024",
    member: friend,
    path: "/bookshelf",
    text: /^Your 2024/,
    way: ({ press }) => press(/^Book Boss/),
  },
  {
    name: "books not read",
    member: friend,
    path: "/bookshelf",
    text: /^These are books/,
    way: ({ press }) => press("Books you haven’t read"),
  },
  {
    name: "past victories",
    member: "reader@example.com",
    features: [challenge, "Tier 1 RC Redemption 2024"],
    path: "/bookshelf",
    text: "Claim prize",
    way: ({ press }) => press("Your past victories"),
  },
  { name: "shop", member, path: "/merchery", text: "Makeover in progress." },
  { name: "size chart", member, path: "/swag/size-chart", text: "3XL" },
  {
    name: "a thing of the shop",
    member,
    path: "/swag/3005",
    text: "Add to box",
    way: async ({ press }) => {
      await press("Select size");
      await press("M, Rust");
    },
  },
  {
    name: "cart",
    member,
    text: "Payment method",
    way: async (walker) => {
      await checkOut(walker);
      // Waits until the cart has slid in.
      await walker.page.getByRole("button", { name: "Ship My Box Button" }).click({ trial: true });
    },
  },
  {
    name: "shipped box",
    member,
    text: "Box summary",
    way: async (walker) => {
      await checkOut(walker);
      await walker.press("Ship My Box Button");
    },
  },
];

for (const { name, member: email, path, features = [], text, way, behind = [] } of screens) {
  walk(`every button of "${name}" can be reached on a small phone with large text`, async (walker) => {
    const { page, month, signIn, open, see, enlargeText, checkAccess } = walker;
    month({ features });
    await page.setViewportSize({ width: 320, height: 568 });
    await enlargeText(2);
    await page.addInitScript({ path: "e2e/inPage/unreachable.js" });
    if (email) await signIn(email);
    await open(path);
    await way?.(walker);
    await see(text);
    await page.waitForLoadState("networkidle");
    const unreachable = await page.evaluate<string[]>("unreachable()");
    assert.deepEqual(
      unreachable.filter((control) => !behind.includes(control)),
      [],
    );
    await checkAccess();
  });
}

walk(
  "large text is neither cut off nor covered in the entry",
  async ({ enlargeText, open, press, fill, page }) => {
    const place = async (text: string) =>
      (await page.getByText(text, { exact: true }).first().boundingBox())!;
    await enlargeText(2);
    await open();
    const words = await page.getByText(/^Every month, we/).boundingBox();
    const button = await page.getByRole("button", { name: "Get Started Button" }).boundingBox();
    assert.ok(words!.y + words!.height <= button!.y);

    await press("Get Started Button");
    await fill("Enter Email", "ada@example.com");
    const label = await place("Email");
    const field = await page.getByLabel("Enter Email").boundingBox();
    const lineHeight = 44;
    assert.ok(label.y + label.height <= field!.y + (field!.height - lineHeight) / 2);
  },
);
