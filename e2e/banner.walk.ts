/*
 * Checks the notices above the screens: which offer is shown and how long it stays closed, and the
 * alert that leads to a new card. The offers are put into the club's state before the log-in.
 */
import assert from "node:assert/strict";
import { walk } from "./harness/walk";

/**
 * The given fields come last and so override the defaults.
 */
const offer = (id: number, given: object) => ({
  id,
  priority: null,
  platform: "Both",
  countryCode: "US",
  appText: `<p>Offer ${id}</p>`,
  appLinkText: "Show me",
  linkPath: "/join",
  ...given,
});

walk("one offer floats over the screens until it is closed", async ({ club, signIn, open, ...walker }) => {
  const { see, gone, press, page } = walker;
  // Offer 2 must win: 3 goes before 5 and before no priority, and the 1 is for the web only. Its
  // code holds "$&", which a plain text replacement would turn into "A%codeB".
  club.state.banners = [
    offer(1, { priority: 5 }),
    offer(2, { priority: 3, appText: "<p>Use %code today</p>", promo: { id: 33, code: "A$&B", value: 10 } }),
    offer(3, {}),
    offer(4, { priority: 1, platform: "Web" }),
  ] as never;
  await signIn("member@example.com");
  await open("/all-books");
  await see("Use A$&B today");
  await press("Show me");
  await see("Make my RDVN");
  await see("Use A$&B today");
  assert.equal(await page.getByText(/^Offer \d$/).count(), 0);
  await press("Close");
  await gone("Show me");
  await press("All books");
  await see("Featured add-ons");
  assert.equal(await page.getByText("Show me").count(), 0);
  // Closing lasts while the member moves between screens, but not beyond a reload.
  await page.reload();
  await see("Use A$&B today");
});

walk("a member whose card failed is led to a new one, also by keyboard", async (walker) => {
  const { signIn, open, see, page } = walker;
  await signIn("cardfail@example.com");
  await open("/all-books");
  const alert = page.getByRole("alert").filter({ visible: true });
  await alert.getByText("Your membership failed to renew. Please update your account to continue.").waitFor();
  await page.getByRole("link", { name: "Update now." }).press("Enter");
  await see(/^Your membership failed to renew. Update your default/);
});
