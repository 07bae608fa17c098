/*
 * Takes a prospect through joining, an upgrade, the questions and the choice of an avatar, in the
 * order in which the app presents them. `prepareToJoin` runs before the sign-in and returns the
 * member's record, which is read at the end to confirm the avatar. Each assignment to `club.rules`
 * replaces the rules before it, so a failure is set just ahead of the step that should meet it.
 */
import assert from "node:assert/strict";
import { prepareToJoin } from "./harness/prepare";
import { walk } from "./harness/walk";

walk("a new member upgrades once, answers some of the questions and chooses an avatar", async (walker) => {
  const { club, month, signIn, open, press, see, gone, page, changes } = walker;
  month();
  const joining = prepareToJoin(walker);
  await signIn("prospect@example.com");
  await open("/how-it-works");
  await press(/^Join now/);
  await press("Continue");
  await press("JoinAddressCta");
  await press("Review your order");
  await see("One last look.");
  await press("Join now");

  await see("You’re in!");
  await see(/^You’ll be charged \$189\.99 for twelve books \(\$14\.99\/book\)/);
  await see("Save $14 compared to the monthly plan.");
  await see("Today’s total");
  await press("Upgrade now");
  await page.getByRole("button", { name: "Confirm" }).dblclick();
  await see("Success!");
  // Skips the first join, takes the second as the upgrade and collects the rest, which must be
  // empty in spite of the double click. With no second request, the empty default fails the match
  // below.
  const [, upgrade = "", ...more] = changes("POST account/join");
  assert.equal(more.length, 0);
  assert.match(upgrade, /"plan":\{"id":13,.*"isUpsell":true/);
  await page.getByRole("button", { name: "Next" }).click();

  await see("How did you hear about us?");
  await press("A podcast");
  // If a question fails to load, the member can still go on.
  club.rules = [{ method: "GET", path: "/api/v1/survey/21", status: 500, text: "Down" }];
  await press("Next");
  await see("How long did you consider RDVN before joining?");
  await press("Next");
  await see("Choose your readicon!");
  await press("Slow Build");
  // The walk counts on this refusal being over by the second press, which has to save the avatar.
  club.rules = [{ method: "PUT", path: "/api/v1/account", status: 500, text: "We lost your avatar." }];
  await press("Save and finish");
  await see("We lost your avatar.");
  await press("Save and finish");
  await see("You’re officially a member!");
  assert.equal(joining.account.pictureUrl, "Slow_Build");
  assert.match(changes("POST survey/1")[0] ?? "", /"response":"102"/);
  // Going back from the end must not return to the finished steps, neither to the avatars nor to
  // the welcome.
  await page.goBack();
  await gone("Choose your readicon!");
  assert.equal(await page.getByText("You’re in!").count(), 0);
});
