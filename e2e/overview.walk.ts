/*
 * Checks what the box page shows for a skipped month, for a member's third shipment and for the
 * offer of a free story. `start` brings the club and the member into the needed state, and the
 * walks open `/my-box` only afterwards. The story walk patches the club once more after `start`,
 * then opens the page repeatedly to see when the offer returns.
 */
import assert from "node:assert/strict";
import { changeBox } from "./harness/prepare";
import { type Walker, walk } from "./harness/walk";

const MEMBER = 1001;

/** Sets the date to June 10, signs the member in and makes these changes to the box. */
const start = async (walker: Walker, account: object, ...changes: string[]) => {
  const { month, club, signIn } = walker;
  month();
  // The computed key makes this `accounts: { "1001": { account } }`. The patch comes before the
  // sign-in, so that the app's first read already has it.
  club.patch({ accounts: { [MEMBER]: { account } } } as never);
  await signIn("member@example.com");
  await changeBox(walker, undefined, ...changes);
};

walk("a skipped month's box has a tab beside the next one, which has a book already", async (walker) => {
  const { open, see, gone, until, press, page } = walker;
  await start(walker, {}, "?skip", "/9003?add");
  await open("/my-box");
  await see("Stay tuned.");
  await see("Your July box can ship as soon as you've picked a RDVN on the first.");
  const selected = page.getByRole("tab", { selected: true }).filter({ visible: true });
  // Comparing the whole list, and not just looking for the name, also proves that no second
  // visible tab is selected.
  const isSelected = (name: string) =>
    until(async () => assert.deepEqual(await selected.allInnerTexts(), [name]));
  await isSelected("July box");
  assert.equal(await page.getByText("Ship my box").filter({ visible: true }).count(), 0);
  await press("June box");
  await see("See you in July");
  await see("You skipped this month — but no hard feelings.");
  await gone("Stay tuned.");
  await isSelected("June box");
});

walk("the third box makes a Friend", async (walker) => {
  const { open, see, gone, press } = walker;
  // Two boxes so far, and the one shipped in this walk makes the three that the rewards show.
  await start(walker, { loyaltyStats: { boxes: 2 } }, "/9001?selection");
  await open("/my-box");
  await press("Check out");
  await press("Ship My Box Button");
  await see("Friend rewards");
  await see("3 Boxes shipped");
  await press("Close");
  await gone("Friend rewards");
  await see("Become a BFF");
});

walk("a chosen member takes a story from the magazine, and is asked once", async (walker) => {
  const { club, open, see, gone, press, asked, quiet, page } = walker;
  await start(walker, {}, "/9001?selection", "?ship");
  const feature = "Free Lit Mag Story Opt-in and Auto-add";
  const message = { message: "Opt In Lit Mag Sample", messageList: [{ active: true }] };
  club.patch({
    appFeatures: [{ feature, status: "Active", ios: true, android: true, population: "US" }],
    accounts: { [MEMBER]: { messages: [message] } },
  } as never);
  await open("/my-box");
  await see("Storytime!");
  // Closing the offer doesn't count as an answer.
  await page.keyboard.press("Escape");
  await gone("Storytime!");
  // Closing with Escape must send no answer, which is why the offer appears again at the next
  // `open()`.
  assert.deepEqual(asked("PUT account_"), []);
  await open("/my-box");
  await see("Storytime!");
  // Listening starts before the press, so a quick response isn't missed. Waiting for it before
  // "Yum" makes sure that the account has been read again by then.
  const reread = page.waitForResponse(/account\/login\?member_id/);
  await press("Send my free story");
  await see(/Look forward to a tasty story/);
  await reread;
  await press("Yum");
  await gone("Storytime!");
  assert.deepEqual(asked("PUT account_history"), ["PUT account_history/litMagSample?optIn"]);
  await open("/my-box");
  await see("A good to-do list:");
  // The count passes at once if the offer is merely late, so the walk first waits for the requests
  // to settle.
  await quiet();
  assert.equal(await page.getByText("Storytime!").count(), 0);
});
