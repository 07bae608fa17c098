import assert from "node:assert/strict";
import { type Walker, walk } from "./harness/walk";

type Screen = {
  name: string;
  /** Nobody is signed in without it. */
  member?: string;
  path?: string;
  /** Shown once the screen is complete. */
  text: string | RegExp;
  /** The way on from the path, where a link alone doesn't lead there. */
  way?: (walker: Walker) => Promise<void>;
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
  { name: "podcast", member, path: "/TRLK", text: /^Imogen Farraday on/ },
  { name: "my account", member, path: "/my-account", text: "Log out" },
  {
    name: "avatar",
    member,
    path: "/my-account",
    text: "Edit Avatar",
    way: ({ press }) => press("ChangeAvatarHappy"),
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

for (const { name, member: email, path, text, way } of screens) {
  walk(`every button of "${name}" can be reached on a small phone with large text`, async (walker) => {
    const { page, month, signIn, open, see, enlargeText, checkAccess } = walker;
    month({ features: [] });
    await page.setViewportSize({ width: 320, height: 568 });
    await enlargeText(2);
    await page.addInitScript({ path: "e2e/inPage/unreachable.js" });
    if (email) await signIn(email);
    await open(path);
    await way?.(walker);
    await see(text);
    await page.waitForLoadState("networkidle");
    assert.deepEqual(await page.evaluate("unreachable()"), []);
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
