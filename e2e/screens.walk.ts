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
const member = "member@example.com";
const friend = "friend@example.com";
const prospect = "prospect@example.com";
const listening = ["Listen screen", "Listen TRLK", "Listen podcasts", "Audio Books"];
const closeBanner = async ({ press }: Walker) => {
  await press("Close");
};
const join = async ({ press }: Walker) => {
  await press(/^Join now/);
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
  { name: "empty box", member, path: "/my-box", text: "Pick a RDVN" },
  { name: "podcast", member, path: "/TRLK", text: /^Imogen Farraday on/ },
  { name: "feed", member, path: "/home", text: "1000 members voted!" },
  { name: "joining", member: prospect, path: "/how-it-works", text: "Review order", way: join },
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
