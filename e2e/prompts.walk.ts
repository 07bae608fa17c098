/*
 * Checks when the app opens its questions, greetings and offers, and that they don't get in each
 * other's way. A walk gives the member messages, signs in and waits for the text of a prompt.
 * `isMarked` then compares the ids that the app has reported for those messages, in order. Fixed
 * pauses appear where something must not happen, since there is no event to wait for.
 */
import { type Walker, walk } from "./harness/walk";

const surveys = "Audiobook Post Cycle Response Surveys";
const message = (name: string) => ({ message: name, messageList: [{ active: true }] });
const answered = { hasCycleResponse: true, cycleResponseIsShipment: true };

/**
 * Compares the JSON texts, so the order of keys matters: `{ a: 1, b: 2 }` and `{ b: 2, a: 1 }`
 * count as different.
 */
const expectEqual = (actual: unknown, expected: unknown) => {
  const [a, b] = [actual, expected].map((value) => JSON.stringify(value));
  if (a !== b) throw new Error(`Expected ${b}\nbut found ${a}`);
};

/**
 * Keeps the body of each request and drops what stands before its first brace, which leaves for
 * example `{"messageId":42}`.
 */
const marked = ({ changes }: Walker) =>
  changes("PUT account_message").map((line) => line.replace(/^.*?{/, "{"));
/**
 * Expects the complete list and not just a member of it: `isMarked(walker, 42)` doesn't pass if 44
 * has been reported as well.
 */
const isMarked = (walker: Walker, ...messageIds: number[]) =>
  walker.until(() =>
    expectEqual(
      marked(walker),
      messageIds.map((messageId) => JSON.stringify({ messageId })),
    ),
  );

walk("after a skip the questions wait until its confirmation has been read", async (walker) => {
  const { month, member, signIn, open, see, press, page } = walker;
  month({ features: [surveys] });
  member().messages = [message("Post Cycle Survey")];
  await signIn("member@example.com");
  await open();
  await press("Skip this month");
  await press("Confirm skip");
  await press("Too many books");
  await press("Next");
  await see("Skip confirmed.");
  // Gives the questions two seconds in which they could open too early. The confirmation must
  // still be there afterwards, with no message marked.
  await page.waitForTimeout(2000);
  await see("Skip confirmed.");
  expectEqual(marked(walker), []);
  await press("Ok");
  await see("Let us get to know you better.");
  await isMarked(walker, 42);
  await press("LetsGo");
  await see("1 of 3");
  await press("Regularly");
  await press("Next");
  await see("2 of 3");
  // The answer doesn't matter here, only that one is chosen, so the first visible one will do.
  await page.getByRole("radio").filter({ visible: true }).first().click();
  await press("Next");
  await see("3 of 3");
  await page.getByRole("checkbox").filter({ visible: true }).first().click();
  await press("Submit");
  await see(/\d hardcover selections|You skipped this month/);
  // Counts the whole walk, so it takes in the skip as well as the three numbered questions.
  await walker.until(() => expectEqual(walker.asked("POST survey").length, 4));
});

// Delays one of the two responses in turn, so that either question may be the first to be ready.
for (const late of ["survey/41/account", "dynamic_homepage"]) {
  walk(`only one question opens at a time, however late the response to ${late}`, async (walker) => {
    const { month, member, signIn, open, see, press, quiet, page, club } = walker;
    month({ features: ["Dynamic home", "Birthday Popup", surveys] });
    const { account } = member();
    account.birthday = null;
    account.cycleActions = answered;
    member().messages = [message("Post Cycle Survey"), message("Birthday Modal")];
    club.rules = [{ method: "GET", path: `/api/v1/${late}`, delayMs: 1500, times: 9 }];
    await signIn("member@example.com");
    await open();
    const birthday = page.getByText("We’re big on birthdays here.");
    const survey = page.getByText("Let us get to know you better.");
    // Either question may win, so this waits for whichever comes first.
    await birthday.or(survey).first().waitFor();
    await quiet();
    // A question opens a second after its response.
    await page.waitForTimeout(1500);
    // If the survey won, only its message may be marked and the walk ends here. Otherwise the
    // birthday is marked alone, and the survey has to follow once it is submitted.
    if (await survey.isVisible()) {
      await isMarked(walker, 42);
      return;
    }
    await isMarked(walker, 44);
    await page.getByRole("combobox").first().selectOption({ label: "March" });
    await page.getByRole("combobox").nth(1).selectOption({ label: "1985" });
    await press("Submit");
    await see("Let us get to know you better.");
    // Months are stored from zero, so March is 2. By now both messages have been marked, one after
    // the other.
    expectEqual([account.birthday, marked(walker).length], [{ month: 2, year: 1985 }, 2]);
  });
}

walk(
  "a BFF is greeted in the month of her birthday",
  async ({ club, open, press, fill, see, gone, page }) => {
    // Needs a day in September, so it sets the date itself. The walk then signs in by typing, as a
    // visitor would.
    club.reset({ today: "2025-09-10" });
    await open();
    await press("Get Started Button");
    await fill("Enter Email", "bff@example.com");
    await press("Continue CTA");
    await fill("Enter Password", "bookclub1!");
    await press("Continue CTA");
    await see("Hey BFF — it’s your birthday month!");
    await see("your September add-on");
    await page.waitForTimeout(2000);
    await press("Choose your RDVN");
    await gone("Hey BFF");
  },
);

walk("the holiday offer leads to the gifts, also when the club fails to note it", async (walker) => {
  const { month, member, signIn, open, see, press, club } = walker;
  month({ features: ["Core holiday popup"] });
  member().messages = [message("Core Holiday popup")];
  club.rules = [{ method: "PUT", path: "/api/v1/account_message", status: 500, text: "down", times: 9 }];
  await signIn("member@example.com");
  await open();
  await see("’Tis the season to delegate.");
  await press("Give a gift");
  await walker.gone("’Tis the season to delegate.");
  // The request is listed although the club answered it with an error, so a recorded change
  // doesn't mean a stored one.
  await isMarked(walker, 26);
});
