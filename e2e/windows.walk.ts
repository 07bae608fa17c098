/*
 * Logs a member out in a second window and expects the first to leave its payment page unprompted.
 */
import { walk } from "./harness/walk";

walk("a log-out in one window takes the other one off the page that charges its member", async (walker) => {
  const { month, member, signIn, open, see, press, page, url } = walker;
  month({ features: [] });
  member("friend@example.com").account.cycleActions!.hasCycleResponse = true;
  await signIn("friend@example.com");
  await open("/lit-mag-upsell?showMenu=true");
  await press("I agree to the terms listed below");

  // Pages of one context share their storage, so both windows have the same login.
  const other = await page.context().newPage();
  await other.goto(`${url}my-account`);
  await other.getByRole("button", { name: "Log out" }).click();
  await see("Hey, you.");
});
