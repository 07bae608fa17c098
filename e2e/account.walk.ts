import assert from "node:assert/strict";
import { walk } from "./harness/walk";

walk("a member sees the friends who joined, and goes through past orders", async (walker) => {
  const { month, signIn, open, see, gone, page, press, asked } = walker;
  month();
  await signIn("friend@example.com");
  await open("/refer-a-friend");
  await see("Your referred friends.");
  await press("Show more");
  await press("Show more");
  await gone("Show more");

  await press("HamburgerMenu");
  await press("Order history");
  await page
    .getByRole("button", { name: /^Box \$/ })
    .first()
    .click();
  await see(/^Delivered \d\d\/\d\d\/\d{4}$/);
  await see("SUMMARY");
  assert.equal(asked("GET api/v2/rdvn/account/authorization").length, 0);
});
