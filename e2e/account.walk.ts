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

walk("a member edits their name, and nobody finds anything of them after the log-out", async (walker) => {
  const { month, club, signIn, open, see, gone, page, press, fill, changes, asked } = walker;
  month();
  await signIn("member@example.com");
  await open("/my-account");
  await press("editButtonName");
  await fill("Enter First Name", "Robyn");
  await press("Save");
  await see("Robyn Ashdown");
  assert.equal(changes("PUT account ").length, 1);

  club.rules = [{ method: "DELETE", path: "/api/v1/account/revoke_token", delayMs: 2000 }];
  await press("Log out");
  await see("First things first.");
  const field = page.getByLabel("Enter Email");
  await page.waitForFunction(`document.querySelector('[aria-label="Enter Email"]').value === ""`);
  assert.equal(asked("DELETE account/revoke_token").length, 1);
  await field.fill("friend@example.com");
  await press("Continue CTA");
  await fill("Enter Password", "bookclub1!");
  await press("Continue CTA");
  await see("To be read");
  await press("HamburgerMenu");
  await press("My account");
  await see("Ines Calloway");
  await gone("Robyn Ashdown");
});

walk("a former member has their data deleted once, and the next one is asked anew", async (walker) => {
  const { month, signIn, open, see, gone, press, fill, page, asked } = walker;
  const askForDeletion = async () => {
    await press("HamburgerMenu");
    await press("App settings");
    await press("Delete my personal information");
  };
  month();
  await signIn("lapsed@example.com");
  await open("/my-account");
  await askForDeletion();
  await see(/associated with lapsed@example\.com/);
  await page.getByRole("button", { name: "Submit" }).dblclick();
  await see("You're all set!");
  assert.equal(asked("PUT account/markDeleteAccount").length, 1);
  await press("Close");
  await see("Get started");
  assert.equal(asked("DELETE account/revoke_token").length, 1);

  await press("Get Started Button");
  await fill("Enter Email", "paused@example.com");
  await press("Continue CTA");
  await fill("Enter Password", "bookclub1!");
  await press("Continue CTA");
  await gone("Well hello again.");
  await askForDeletion();
  await see(/associated with paused@example\.com/);
});

walk("a link to the plan asks for the log-in first, then shows the plan and the magazine", async (walker) => {
  const { month, open, see, press, fill, asked } = walker;
  month();
  await open("/my-account/my-membership");
  await see("Hey, you.");
  await fill("Email", "bff@example.com");
  await fill("Password", "bookclub1!");
  await press("Log in");
  await see("$14.99/credit");
  await press("QUILLET");
  await see(/issues of QUILLET per year$/);
  assert.equal(asked("GET plan/accountPlans").length, 1);
});
