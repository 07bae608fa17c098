import assert from "node:assert/strict";
import { walk } from "./harness/walk";

walk("a BFF tells the birthday once the offer before it has been closed", async (walker) => {
  const { club, member, signIn, open, see, gone, press, page, changes } = walker;
  club.reset({ today: "2025-06-10" });
  const offer = { id: 1, platform: "Both", countryCode: "US", appText: "<p>An offer</p>", linkPath: "/join" };
  club.state.banners = [offer] as never;
  await signIn("reader@example.com");
  await open();
  await press("HamburgerMenu");
  await press("Relationship Status");
  await see("Making moves, Emrys.");
  await see("An offer");
  await gone("Tell us your birthday");
  await press("Close");
  await press(/^Tell us your birthday/);
  await see("Ain’t no birthday like a BFF birthday.");
  await press("Submit");
  await see("Please enter a valid year.");
  await page.getByLabel("Month", { exact: true }).selectOption({ label: "March" });
  await page.getByLabel("Year", { exact: true }).selectOption({ label: "1985" });
  await press("Submit");
  await gone("Ain’t no birthday like a BFF birthday.");
  await gone("Tell us your birthday");
  assert.deepEqual(member("reader@example.com").account.birthday, { month: 2, year: 1985 });
  assert.equal(changes("PUT account ").length, 1);
});
