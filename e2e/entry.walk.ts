/*
 * Walks through the ways into the app: signing up, logging in, resetting a password and being
 * asked to log in on a page for members. Two helpers share the first steps, and each walk then
 * goes its own way, often with a rule that makes one of the club's answers fail or come late.
 * Besides the texts on the page, several walks check which requests were sent, since a password
 * must not go out for the wrong address or before the form is valid.
 */
import assert from "node:assert/strict";
import { type Walker, walk } from "./harness/walk";

const startWith = async ({ open, press, fill }: Walker, email: string) => {
  await open();
  await press("Get Started Button");
  await fill("Enter Email", email);
  await press("Continue CTA");
};

/**
 * Ends on the page that asks for the name, which lets a walk prepare a failure for just the
 * requests that come after it.
 */
const signUpUntilName = async (walker: Walker, email: string) => {
  const { press, fill, see } = walker;
  await startWith(walker, email);
  await see("Welcome!");
  await fill("Enter Password", "abcdef1!");
  await fill("Confirm Password", "abcdef1!");
  await press("Continue CTA");
  await see("Last, but not least.");
};

/**
 * Picks the requests that write to the account or record an agreement. The path of
 * createUserAccount begins with "api/", so it needs its own alternative outside the anchored one.
 */
const changes = ({ asked }: Walker) =>
  asked().filter((line) => /^(PUT|POST) (account|termsOfUse)|createUserAccount/.test(line));

walk("a visitor signs up and lands at home", async (walker) => {
  const { press, fill, see, gone, until, page, club } = walker;
  // The space is deliberate: the request checked further down must carry the address without it.
  await startWith(walker, "new reader@example.com");
  await see("Welcome!");
  await fill("Enter Password", "abcdefg1");
  // One character short of the password above, which itself lacks a special character, so the form
  // has two reasons to refuse.
  await fill("Confirm Password", "abcdefg");
  await see("1 special character (ie: # ? ! &)");
  await press("Continue CTA");
  await see("Please address all password requirements.");
  await fill("Enter Password", "abcdef1!");
  await gone("Please address all password requirements.");
  await fill("Confirm Password", "abcdef1!");
  await press("Continue CTA");

  await see("Last, but not least.");
  await fill("Enter First Name", "A");
  await fill("Enter Last Name", "Reader");
  await see("Enter your first name.");
  await fill("Enter First Name", "Nora");
  await press("Create account");
  await see("Nora, you’re all set up.");
  await see("Community");

  await until(() => {
    // The filter has made a new array, so sorting within it leaves the walker's own list alone.
    // Only places 1 and 2 are put in order; the first request and those after the agreements must
    // already be in sequence.
    const sent = changes(walker);
    // Both agreements are sent at once, and either can arrive first.
    sent.splice(1, 2, ...sent.slice(1, 3).sort());
    assert.deepEqual(sent, [
      "POST account",
      "PUT termsOfUse/US/privacy_policy",
      "PUT termsOfUse/US/terms_of_use",
      "PUT account",
      "PUT api/v2/rdvn/account/createUserAccount",
      "POST account/token_auth",
      "PUT account",
    ]);
  });
  const created = club.requests.find(({ method, path }) => method === "POST" && path.endsWith("v1/account"));
  assert.deepEqual(created?.body, {
    account: { trackId: 1, email: "newreader@example.com", countryCode: "US" },
  });
  // The member has to be still signed in when the page starts afresh.
  await page.reload();
  await gone("Get started");
});

walk("a late response to a log-in doesn't take a new member back", async (walker) => {
  const { press, fill, see, gone, quiet, club } = walker;
  // The log-in is sent before the request with the name, as the sequence in the first walk shows.
  // With a delay of three seconds its response can arrive when the member has already left the
  // page for the name.
  club.rules.unshift({ path: "/api/v1/account/token_auth", delayMs: 3000 });
  await signUpUntilName(walker, "late@example.com");
  await fill("Enter First Name", "Nora");
  await fill("Enter Last Name", "Reader");
  await press("Create account");
  await see("Community");
  // Without this wait the next check could pass before the late response had a chance to do harm.
  await quiet();
  await gone("Last, but not least.");
  await press("Browse the books");
  await press("HamburgerMenu");
  await see("Nora Reader");
});

walk("a new member signs up although the first log-in and the request with the name fail", async (walker) => {
  const { press, fill, see, quiet, page, club } = walker;
  club.rules.unshift({ path: "/api/v1/account/token_auth", status: 500, text: "down" });
  await signUpUntilName(walker, "lost@example.com");
  await fill("Enter First Name", "Nora");
  await fill("Enter Last Name", "Reader");
  // The pattern ends at "account", so it catches the request with the name but none of the longer
  // paths. It is set after the account was created, and it breaks the connection once, so the
  // second press gets through.
  await page.route(/v1\/account$/, (route) => route.abort(), { times: 1 });
  await press("Create account");
  await see("We lost the connection. Please check your connection and try again.");
  await press("Create account");
  await see("Community");
  await quiet();
  // Reloading drops what the page held in memory, so the name seen afterwards must have been
  // stored.
  await page.reload();
  await press("HamburgerMenu");
  await see("Nora Reader");
});

walk("a member with a wrong and an outdated password gets a reset link", async (walker) => {
  const { press, fill, see, gone, until, asked, club, expectError } = walker;
  expectError("");
  await startWith(walker, "member@example.com");
  await see("Well hello again.");
  await see("member@example.com");
  await fill("Enter Password", "wrong-one");
  await press("Continue CTA");
  await see("The password you entered is not correct. Please try again or choose forgot password.");
  // Typing hides the message. When it shows again, it must not move the button away during the press.
  await fill("Enter Password", "wrong-too");
  await press("Continue CTA");
  await until(() => assert.equal(asked("POST account/token_auth").length, 2));

  // Used up by the next press, so the correct password at the end is judged by the club itself.
  club.rules.unshift({
    path: "/api/v1/account/token_auth",
    status: 401,
    text: "STRONG_PASSWORD_NOT_UPDATED",
    times: 1,
  });
  await press("Continue CTA");
  await see("We are improving our password security and have detected your password needs an update.");
  club.rules.unshift({ path: "/api/v1/account/passwordReset", status: 500, text: "no", times: 1 });
  await press("Update now");
  await see("Oops, something went wrong!");
  // A failed request must not show the message of success along with the error.
  await gone("has been sent");
  await press("Update now");
  await see("A password reset link has been sent to");

  await fill("Enter Password", "bookclub1!");
  await press("Continue CTA");
  await gone("Well hello again.");
  await see("Listen");
  await gone("Current books");
});

walk("a mistyped address is not sent the password of the corrected one", async (walker) => {
  const { press, fill, see, gone, asked } = walker;
  // Nobody has this address, so the app takes the visitor for a new one and offers to sign up.
  await startWith(walker, "membr@example.com");
  await see("Welcome!");
  await press("Back arrow in circle");
  await fill("Enter Email", "member@example.com");
  await press("Continue CTA");
  await see("Well hello again.");
  await see("member@example.com");
  await fill("Enter Password", "bookclub1!");
  await press("Continue CTA");
  await gone("Well hello again.");
  // The filter keeps only the exact line, leaving out longer paths that begin the same way.
  // Signing up sends this request, so an empty list shows that the flow for the mistyped address
  // was not resumed.
  assert.deepEqual(
    asked("PUT account").filter((line) => line === "PUT account"),
    [],
  );
  assert.equal(asked("POST account/token_auth").length, 1);
});

walk("the link of the reset e-mail leads to a new password and back to the log-in", async (walker) => {
  const { open, follow, press, fill, see, gone, until, page } = walker;
  // A link without a token and one with an outdated token must end on the same page.
  for (const link of ["/reset-password", "/reset-password?token=old"]) {
    await open(link);
    await see("Link expired");
  }
  await until(async () => {
    const text = await page.getByText("This reset password link is expired.").boundingBox();
    const button = await page.getByRole("button", { name: "Reset password CTA" }).boundingBox();
    // The gap between the lower edge of the text and the upper edge of the button: a text at 300
    // with a height of 20 and a button at 324 give 4. It is measured repeatedly, since the layout
    // may still be moving.
    assert.equal(Math.round(button!.y - text!.y - text!.height), 4);
  });
  await press("Reset password CTA");
  await fill("Enter Email", "member@example.com");
  await press("Submit CTA");
  await see("Back to log in");

  // The app still shows this page when the member follows the link in the new e-mail.
  await follow("/reset-password?token=good");
  await gone("Back to log in");
  await see("Reset password");
  await fill("Enter Password", "abcdef1!");
  await fill("Confirm Password", "abcdef1!");
  await press("Update password CTA");
  await see("Please log in to member@example.com with your new password.");
  await press("Login now CTA");
  await see("First things first.");
  // The address from the reset is carried over to the log-in, so the member needn't type it again.
  await until(async () =>
    assert.equal(await page.getByLabel("Enter Email").inputValue(), "member@example.com"),
  );
});

walk("a page for members asks for the log-in and then shows itself", async (walker) => {
  const { open, press, fill, see, gone, asked } = walker;
  await open("/the-best-new-books");
  await see("Hey, you.");
  await gone("All books");
  // Three presses follow with invalid entries: both fields wrong, then only the address, then only
  // the password. None of them may send a log-in.
  await fill("Email", "member");
  await fill("Password", "ab");
  await press("Log in");
  await fill("Password", "bookclub1!");
  await press("Log in");
  await walker.page.getByLabel("Password").focus();
  await see("Please enter a valid email.");

  await fill("Email", "member@example.com");
  // Exactly three characters, the longest password that the form still refuses.
  await fill("Password", "abc");
  await press("Log in");
  await walker.page.getByLabel("Email").focus();
  await see("Password must be more than 3 characters.");
  await walker.page.getByLabel("Password").focus();
  await gone("Password must be more than 3 characters.");
  await press("show");
  // This label can only be pressed if "show" has switched the field over.
  await press("hide");
  assert.deepEqual(asked("POST account/token_auth"), []);

  await fill("Password", "bookclub1!");
  await press("Log in");
  await gone("Hey, you.");
  await see("All books");
});

walk("a visitor who signs in on the box's page has home behind it, not the welcome page", async (walker) => {
  const { open, press, fill, see, gone } = walker;
  // Opened directly, so there is no earlier page of the app that the back arrow could return to.
  await open("/my-box");
  await see("Hey, you.");
  await fill("Email", "friend@example.com");
  await fill("Password", "bookclub1!");
  await press("Log in");
  await gone("Hey, you.");
  await press("Back arrow in circle");
  // The three screens of a first log-in come in this order and stand before the home page.
  await press("1st time app login - Let’s do this");
  await press("1st time app login - Sounds great");
  await press("1st time app login - So pumped");
  await see("To be read");
});
