/*
 * Checks that sheets keep the keyboard's focus, keep presses to themselves and stay usable in a
 * small window. Each walk starts from the same home page on a fixed day, so the button that skips
 * the month is there to open a sheet with.
 */
import assert from "node:assert/strict";
import { type Walker, walk } from "./harness/walk";

const home = async ({ club, signIn, open, see }: Walker) => {
  club.reset({ today: "2025-06-10" });
  await signIn("member@example.com");
  await open();
  await see("Skip this month");
};

const focusedName = ({ page }: Walker) =>
  page.evaluate<string>("document.activeElement.ariaLabel ?? document.activeElement.textContent");

walk("by keyboard a sheet takes the focus, makes the page inert, and returns the focus", async (walker) => {
  const { page, press, gone, until } = walker;
  await page.emulateMedia({ reducedMotion: "no-preference" });
  await home(walker);
  await page.getByRole("button", { name: "Skip this month" }).focus();
  await page.keyboard.press("Enter");
  const sheet = page.getByRole("dialog", { name: "Are you sure you want to skip?" });
  await sheet.waitFor();
  for (let presses = 0; presses < 6; presses++) {
    await page.keyboard.press("Tab");
    // After the last button Tab may leave the page's content, which puts the focus on the body.
    // That is allowed; any element behind the sheet is not.
    assert.ok(
      await sheet.evaluate(
        (node) => node.contains(document.activeElement) || document.activeElement === document.body,
      ),
    );
  }
  await page.keyboard.press("Escape");
  // The focus comes back some time after Escape, so it is asked for repeatedly.
  await until(async () => assert.equal(await focusedName(walker), "Skip this month"));
  await press("To be read");
  await page.waitForURL(/tbr/);
  await gone("Confirm skip");
});

walk("a press inside a tag's explanation doesn't open the book behind it", async (walker) => {
  const { page, press, see } = walker;
  await home(walker);
  await press("Debut");
  const sheet = page.getByRole("dialog");
  await sheet.waitFor();
  await page.waitForTimeout(500);
  await sheet.getByText("Debut").last().click();
  // The count below doesn't wait, so a book opened by mistake needs this time to appear.
  await page.waitForTimeout(500);
  assert.equal(await page.getByText("Quick take").count(), 0);
  await see("Debut");
});

walk("a sheet that is taller than the window scrolls to its last button", async (walker) => {
  const { page, press, gone } = walker;
  await page.setViewportSize({ width: 320, height: 260 });
  await home(walker);
  await press("Skip this month");
  await page.getByRole("dialog").getByText("Nevermind").click();
  await gone("Nevermind");
});
