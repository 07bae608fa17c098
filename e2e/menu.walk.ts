/*
 * Opens the app's menu as a member, as a visitor and by keyboard, and steps through the tutorial
 * of a first start. Text that only the menu shows, such as the credits, tells whether it is open,
 * and `gone` tells that it has closed. Links to the website open a second page, so those walks
 * listen for it before they press. The recorded requests then show whether an authorization was
 * asked for.
 */
import assert from "node:assert/strict";
import { walk } from "./harness/walk";

walk("the menu leads a member on, and to the website signed in", async (walker) => {
  const { month, signIn, open, press, see, gone, until, page, asked, events } = walker;
  month({ features: ["Swag shop", "Listen screen"] });
  await signIn("friend@example.com");
  await open();
  await press("To be read");
  await press("HamburgerMenu");
  await see("3 credits");
  // Going back closes the menu and nothing more: the screen below it must still be the to-be-read
  // list.
  await page.goBack();
  await gone("3 credits");
  await see("Your TBR");
  await press("HamburgerMenu");
  await see("3 credits");
  // Only visible links count, so that links hidden on the page can't get into the list.
  const links = page.getByRole("link").filter({ visible: true });
  // `evaluateAll` reads whatever is there at once, so the whole comparison is repeated until the
  // menu is complete. It checks the first 13 labels and their order, and ignores links after them.
  await until(async () => {
    const labels = await links.evaluateAll((all) => all.map((link) => link.textContent));
    assert.deepEqual(labels.slice(0, 13), [
      "My account",
      "Order history",
      "My plan",
      "QUILLET",
      "Relationship Status",
      "Podcasts",
      "New Episode",
      "Merchery",
      "YRVN 2023",
      "Refer a friend",
      "App settings",
      "Help center",
      "Careers",
    ]);
  });

  // The wait starts before the press and is awaited after it. Started later, it could miss a page
  // that opens quickly.
  const opened = page.context().waitForEvent("page");
  await press("Help center");
  const website = await opened;
  await website.getByRole("heading", { name: "Help center" }).waitFor();
  assert.equal(asked("GET api/v2/rdvn/account/authorization").length, 1);
  // Behind another page the browser slows the app down.
  await website.close();
  // The menu must still be open in the app after the visit to the website.
  await see("3 credits");

  await press("QUILLET");
  await gone("3 credits");
  await page.goBack();
  await press("HamburgerMenu");
  await press("Refer a friend");
  await gone("3 credits");
  // The event may be recorded after the menu has closed, so the list is polled. Other events may
  // stand around it.
  await until(() => assert.ok(events.some(({ eventName }) => eventName === "clicked_hamburger_raf")));
});

walk("a visitor reaches the help center from the menu without any authorization", async (walker) => {
  const { open, press, see, page, asked } = walker;
  await open("/user-best-new-books");
  await press("HamburgerMenu");
  await see("Hey, you.");
  // Checked after the greeting is visible, since a count taken before the menu opens would be zero
  // in any case.
  assert.equal(await page.getByText("Order history").filter({ visible: true }).count(), 0);
  const opened = page.context().waitForEvent("page");
  await press("Help center");
  await (await opened).getByRole("heading", { name: "Help center" }).waitFor();
  assert.equal(asked().filter((line) => line.includes("authorization")).length, 0);
  await see("Hey, you.");
});

walk("the tutorial greets a member once per device", async ({ signIn, open, press, see, gone, page }) => {
  await signIn("member@example.com");
  // Without this key the next `open()` shows the tutorial. The key isn't removed again, so the
  // `open()` after that must go straight to the app.
  await page.evaluate(`localStorage.removeItem("hasLoggedInBefore")`);
  await open();
  // `entries()` counts from zero: the first round has number 0, expects "1 of 3" and presses "1st
  // time app login - Let’s do this".
  for (const [number, button] of ["Let’s do this", "Sounds great", "So pumped"].entries()) {
    await see(`${number + 1} of 3`);
    await press(`1st time app login - ${button}`);
  }
  await gone("3 of 3");
  await open();
  await see("To be read");
  await gone("Hey there!");
});

walk("by keyboard the menu opens with the focus on Close, and returns it on closing", async (walker) => {
  const { signIn, open, see, until, checkAccess, page } = walker;
  // Names the focused element by its label, or by its text if it has none, so buttons and links
  // can be compared alike.
  const focused = () =>
    page.evaluate(`document.activeElement.getAttribute("aria-label") ?? document.activeElement.textContent`);
  const focusReaches = (name: string) => until(async () => assert.equal(await focused(), name));
  await signIn("member@example.com");
  await open();
  await see(/ books$/);
  await page.getByRole("button", { name: "HamburgerMenu" }).focus();
  await page.keyboard.press("Enter");
  await focusReaches("Close");
  await checkAccess();
  await page.keyboard.press("Tab");
  // Tab moves the focus at once, so this is asserted directly. Opening and closing the menu take
  // time and go through `focusReaches`.
  assert.equal(await focused(), "My account");
  // The first step back returns to Close. The second must not reach the menu button, which lies
  // behind the open menu.
  await page.keyboard.press("Shift+Tab");
  await page.keyboard.press("Shift+Tab");
  assert.notEqual(await focused(), "HamburgerMenu");
  await page.keyboard.press("Escape");
  await focusReaches("HamburgerMenu");

  // A link leads to a new screen, whose heading takes the focus.
  await page.keyboard.press("Enter");
  // Enter opened the menu again because Escape had put the focus back on its button. One Tab from
  // Close then reaches "My account", which the next Enter follows.
  await focusReaches("Close");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await page.locator("h1:focus, h2:focus").filter({ hasText: "My account" }).waitFor();
});
