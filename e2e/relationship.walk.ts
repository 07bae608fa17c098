/*
 * Brings two members to the birthday form, one through the menu and past an offer, the other by
 * shipping a box, and checks what the club stores. Both first send the form unfilled to see its
 * message, then choose March 1985. The account is read straight from the club's state, apart from
 * the screen.
 */
import assert from "node:assert/strict";
import { walk } from "./harness/walk";

walk("a BFF tells the birthday once the offer before it has been closed", async (walker) => {
  const { club, member, signIn, open, see, gone, until, press, page, changes } = walker;
  club.reset({ today: "2025-06-10" });
  const offer = { id: 1, platform: "Both", countryCode: "US", appText: "<p>An offer</p>", linkPath: "/join" };
  // Set before signing in, so that the offer is there when the app loads.
  club.state.banners = [offer] as never;
  await signIn("reader@example.com");
  await open();
  await press("HamburgerMenu");
  await press("Relationship Status");
  await see("Making moves, Emrys.");
  await see("An offer");
  // The menu has a "Close" of its own.
  await gone("Help center");
  // The birthday has to wait while the offer is open; it may show after the offer's "Close" has
  // been pressed.
  await gone("Tell us your birthday");
  // The closing menu may still have such a button too.
  const offered = page.getByRole("alert").filter({ visible: true, hasText: "An offer" });
  await offered.getByLabel("Close").click();
  await press(/^Tell us your birthday/);
  await see("Ain’t no birthday like a BFF birthday.");
  await press("Submit");
  await see("Please enter a valid year.");
  await page.getByLabel("Month", { exact: true }).selectOption({ label: "March" });
  await page.getByLabel("Year", { exact: true }).selectOption({ label: "1985" });
  await press("Submit");
  await gone("Ain’t no birthday like a BFF birthday.");
  await gone("Tell us your birthday");
  // Months count from 0 here, so March is 2.
  const birthday = { month: 2, year: 1985 };
  await until(() => assert.deepEqual(member("reader@example.com").account.birthday, birthday));
  // The space ends the path, which keeps requests such as "PUT account_history" out of the count.
  assert.equal(changes("PUT account ").length, 1);
});

walk("the twelfth box makes a BFF, who takes the tote and tells the birthday", async (walker) => {
  const { month, member, signIn, open, see, gone, press, quiet, hold, page, changes } = walker;
  month();
  // Kept as a reference to the club's own record, so the check further down sees what the form has
  // changed in it.
  const { account } = member("nearbff@example.com");
  await signIn("nearbff@example.com");
  await open("/my-box");
  await press("Check out");
  await press("Ship My Box Button");
  await see("BFF rewards");
  await see("Relationship Status: BFF");
  await press("Get your first gift");
  await press("Get the tote");
  await see("A birthday treat.");
  await press("Submit");
  await see("Please enter month.");
  await page.getByLabel("Month", { exact: true }).selectOption({ label: "March" });
  await page.getByLabel("Year", { exact: true }).selectOption({ label: "1985" });
  // The member goes on before the response, which must not navigate then.
  const letAnswer = hold("PUT account");
  await press("Submit");
  await see("A Yearvane finalist.");
  await press("Next");
  await see("Plus, a private member services hotline.");
  // The answer arrives one screen late. After `quiet`, the same text must still be in view, which
  // shows that the answer moved the member nowhere.
  letAnswer();
  await quiet();
  await see("Plus, a private member services hotline.");
  assert.deepEqual(account.birthday, { month: 2, year: 1985 });
  await press("See your benefits");
  await gone("BFF rewards");
  await see("You’ve shipped 12 boxes.");
  // Comparing the whole list proves that the tote was asked for once, with an empty body.
  assert.deepEqual(changes("PUT account_history/loyaltyTote"), ["PUT account_history/loyaltyTote?optIn {}"]);
});
