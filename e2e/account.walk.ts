/*
 * Walks through a member's account in the browser: past orders, a changed name, the deletion of
 * data, the plan, and the renewal of a gift. A walk sets up the club with month(), logs in as a
 * seeded member and steers by the labels on the screen. What the screen can't show is checked in
 * the log of requests, which asked() and changes() search. Rules in club.rules make a request slow
 * or refused, and have to be set before the press that sends it.
 */
import assert from "node:assert/strict";
import { pressWithoutConsent } from "./harness/prepare";
import { type Walker, walk } from "./harness/walk";

/**
 * Stops before the order itself, because the button that sends it differs: "Join plan" for the
 * renewal, "Update billing info" after a refusal.
 */
const giveCard = async ({ fillCard, press }: Walker) => {
  await fillCard();
  await press("I agree to the terms listed below");
};

walk("a member sees the friends who joined, and goes through past orders", async (walker) => {
  const { month, signIn, open, see, gone, page, press, asked } = walker;
  month();
  await signIn("friend@example.com");
  await open("/refer-a-friend");
  await see("Your referred friends.");
  await press("Show more");
  // This second press has to bring the last of the friends, since the button must be gone
  // afterwards.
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
  const { month, club, signIn, open, see, gone, until, page, press, fill, changes, asked } = walker;
  month();
  await signIn("member@example.com");
  await open("/my-account");
  await press("editButtonName");
  await fill("Enter First Name", "Robyn");
  await press("Save");
  await see("Robyn Ashdown");
  // The blank ends the path, and so keeps out longer ones such as account/renewInto.
  assert.equal(changes("PUT account ").length, 1);

  // The answer comes two seconds late, so the next member starts to log in while the revocation
  // may still be open.
  club.rules = [{ method: "DELETE", path: "/api/v1/account/revoke_token", delayMs: 2000 }];
  await press("Log out");
  await see("First things first.");
  const field = page.getByLabel("Enter Email");
  // The former member's address must not stay in the field for the next one to read.
  await page.waitForFunction(`document.querySelector('[aria-label="Enter Email"]').value === ""`);
  await until(() => assert.equal(asked("DELETE account/revoke_token").length, 1));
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

walk("a former member requests the deletion of their data once, and so can the next one", async (walker) => {
  const { month, signIn, open, see, gone, until, press, fill, page, asked } = walker;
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
  await until(() => assert.equal(asked("DELETE account/revoke_token").length, 1));

  await press("Get Started Button");
  await fill("Enter Email", "paused@example.com");
  await press("Continue CTA");
  await fill("Enter Password", "bookclub1!");
  await press("Continue CTA");
  await gone("Well hello again.");
  await askForDeletion();
  // A form that still held the first member's address, or stayed at "You're all set!", would fail
  // here.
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
  // The plans may be requested only once, although the log-in comes between the link and its page.
  assert.equal(asked("GET plan/accountPlans").length, 1);
});

walk("a gift member goes on with a yearly plan, and is charged for one", async (walker) => {
  const { month, signIn, open, see, gone, press, page, asked, changes } = walker;
  month();
  await signIn("gift@example.com");
  await open();
  await see("Want a free book?");
  await press(/^Yearly/);
  await pressWithoutConsent(walker, "Join plan");
  await see("Please agree to the terms below to confirm your purchase.");
  await giveCard(walker);
  await page.getByRole("button", { name: "Join plan" }).dblclick();
  await see("This is gonna be fun!");
  // The count spans the whole walk, so neither the press without consent nor the second click may
  // have sent a payment.
  assert.equal(asked("POST svc/commerce/addPayment").length, 1);
  assert.deepEqual(changes("PUT account/renewInto"), [
    'PUT account/renewInto/12?overridePlans=false {"plans":null}',
  ]);
  await press("See the books");
  await press("HamburgerMenu");
  await see("My plan");
  await gone("Choose a renewal plan");
  await open();
  await see("Make my RDVN");
});

walk("a gift member whose card is refused keeps the plan, and gives another card later", async (walker) => {
  const { month, club, member, signIn, open, see, gone, press, page } = walker;
  month();
  member("gift@example.com").account.credits = 4;
  await signIn("gift@example.com");
  await open();
  await press("HamburgerMenu");
  await press("Choose a renewal plan");
  // Replaces all rules with one that refuses a single payment. That payment uses it up, so the
  // attempt after it goes through, and a further refusal needs another call.
  const refuseCard = () => {
    club.rules = [{ path: "/svc/commerce/addPayment", times: 1, status: 402, text: "Declined." }];
  };
  refuseCard();
  await giveCard(walker);
  await press("Join plan");
  await press("See the books");
  await press("Update now.");
  await see("Ready to finish renewing?");
  refuseCard();
  await giveCard(walker);
  await press("Update billing info");
  await see("Oops! Please enter valid credit card information and try again.");
  // The form keeps its entries after a refusal, so the next press can send them again without
  // another giveCard.
  assert.equal(await page.getByLabel("CVV").filter({ visible: true }).inputValue(), "123");
  await press("Update billing info");
  await see("You did it!");
  await press("Got it");
  await gone("Update now.");
  await press("HamburgerMenu");
  await press("My account");
  await see("Log out");
});
