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

/** A new screen joins with one line. */
const screens: Screen[] = [
  { name: "welcome", text: "Get started" },
  { name: "e-mail", text: "First things first.", way: ({ press }) => press("Get Started Button") },
  { name: "new password", path: "/reset-password?token=reset-1&email=member@example.com", text: "Submit" },
  { name: "home", member: "member@example.com", text: "Make my RDVN" },
  { name: "selections", member: "member@example.com", path: "/bnb", text: "Make my RDVN" },
  { name: "book", member: "member@example.com", path: "/book/1401", text: "Quick take" },
  { name: "empty box", member: "member@example.com", path: "/my-box", text: /box/i },
  { name: "full box", member: "friend@example.com", path: "/my-box", text: /box/i },
  {
    name: "menu",
    member: "friend@example.com",
    text: "Help center",
    way: ({ press }) => press("HamburgerMenu"),
  },
];

for (const { name, member, path, text, way } of screens) {
  walk(`every button of "${name}" can be reached on a small phone with large text`, async (walker) => {
    const { page, signIn, open, see, enlargeText, checkAccess } = walker;
    await page.setViewportSize({ width: 320, height: 568 });
    await enlargeText(2);
    await page.addInitScript({ path: "e2e/inPage/unreachable.js" });
    if (member) await signIn(member);
    await open(path);
    await way?.(walker);
    await see(text);
    await page.waitForTimeout(1000);
    await page.screenshot({ path: `/tmp/kit-shots/${name}.png` });
    assert.deepEqual(await page.evaluate("unreachable()"), []);
    await checkAccess();
  });
}
