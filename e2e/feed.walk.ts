/*
 * Takes the home feed through its paces as a prospect and as a member, against a club whose state
 * and responses the walks set up. Club settings made with `month` come before the sign-in, and the
 * sign-in before the page is opened. What the page shows is checked by its texts, and what it
 * sends by the walker's `events` and by `changes`. Small helpers pick out events by name and turn
 * a false condition into a readable failure.
 */
import { type Walker, walk } from "./harness/walk";

const eventsOf = ({ events }: Walker, name: string) => events.filter(({ eventName }) => eventName === name);

const expectThat = (holds: boolean, failure: string) => {
  if (!holds) throw new Error(failure);
};

walk("a prospect's home greets them and leads to the month's books", async (walker) => {
  const { month, signIn, open, see, press, page, club, member } = walker;
  month();
  await signIn("prospect@example.com");
  await open();
  await see("Happy June!");
  await see("The June shortlist");
  await press("See the books");
  await see("Salt Road");
  const [click] = eventsOf(walker, "clicks_DH_spotlight_link1");
  expectThat(
    click?.properties.accountId === member("prospect@example.com").account.id,
    "The tap was not told",
  );
  expectThat(!eventsOf(walker, "clicked_dh_card").length, "The tap was told twice");
  // Only the club's state changes here, so the new greeting can reach the open page only with a
  // fresh response after the tab is pressed.
  club.state.homepage.welcomeMsgStatus = "active";
  await page.getByRole("tab").first().click();
  await see("Welcome back!");
});

walk("a member votes, writes and reacts on the feed, and finds it all again", async (walker) => {
  const { month, signIn, open, see, press, fill, until, quiet, page, club, changes } = walker;
  month({ features: ["DH Reactions"] });
  await signIn("member@example.com");
  await open("/home");
  await see("1000 members voted!");
  // Without `times` the rule is used up by one request: the first Submit fails, and the second
  // gets through.
  club.rules = [
    { method: "PUT", path: "/api/v1/dynamic_homepage/accountPollAnswers", status: 500, text: "down" },
  ];
  await press("In bed");
  await press("On the train");
  await press("Submit");
  await see("Oops! Something went wrong. Please try again.");
  await press("Submit");
  await see("You + 1000 members voted!");
  await see("19%");
  // The refused try counts too: there must be two votes, and both must carry answer 312, so the
  // retry repeats the choice.
  const votes = changes("PUT dynamic_homepage/accountPollAnswers");
  expectThat(
    votes.length === 2 && votes.every((vote) => vote.includes('{"pollAnswerId":312}')),
    votes.join(),
  );

  for (const answer of ["Better than expected", "Wet, salty, long"]) {
    await fill("Write your response here", answer);
    await press("submitActive");
    await see(answer);
    if (answer.startsWith("Better")) await press("Submit another response");
  }
  await see("2/3");

  // The picker must close in two ways: by a second press on its button, and by a press elsewhere
  // on the page. The heart has to be hidden before the next press, or that press could close the
  // picker instead of opening it.
  const add = page.getByLabel("reactionIcon").first();
  await add.click();
  await add.click();
  await page.getByLabel("Reactions/Heart.svg").waitFor({ state: "hidden" });
  await add.click();
  await page.getByText("The June shortlist").click();
  await page.getByLabel("Reactions/Heart.svg").waitFor({ state: "hidden" });
  await add.click();
  await press("Reactions/Tear.svg, tear");
  const mine = page.getByRole("button", { name: /^tear-/, pressed: true });
  await mine.waitFor();
  await quiet();

  await open("/home");
  await see("You + 1000 members voted!");
  await see("Wet, salty, long");
  await mine.waitFor();
  await mine.click();
  await mine.waitFor({ state: "hidden" });
  // The button can vanish before the club has the request, so the latest change is polled for.
  await until(() => {
    const removal = changes("PUT dynamic_homepage/accountCardReactions").at(-1);
    expectThat(Boolean(removal?.includes('"removeReaction":true')), `Sent: ${removal}`);
  });
});

walk("a video plays in its card, and its poster shows again at the end", async (walker) => {
  const { month, signIn, open, page, club } = walker;
  month();
  const { homepage } = club.state;
  const film = homepage.cards.filter(({ id }) => id === 807);
  homepage.cards = [...film, ...homepage.cards.filter(({ id }) => id !== 807)];
  await signIn("prospect@example.com");
  await open();
  const poster = page.getByRole("button", { name: "Play video" });
  await poster.click();
  const video = page.locator("video");
  await video.waitFor();
  // A `video` element alone proves little; a time above zero means that it really plays.
  await page.waitForFunction("document.querySelector('video').currentTime > 0");
  expectThat(
    eventsOf(walker, "clicked_play_video")[0]?.properties.homePageCardId === 807,
    "The play was not told",
  );
  // Scrolling the card out of view must remove the video and leave the poster for a second play.
  await page.getByLabel("Back to top").scrollIntoViewIfNeeded();
  await video.waitFor({ state: "detached" });
  await poster.scrollIntoViewIfNeeded();
  await poster.click();
  // 10,000 seconds lies far beyond the film's end, and the browser clamps the position to the end,
  // so the film finishes at once.
  await page.evaluate("document.querySelector('video').currentTime = 1e4");
  await video.waitFor({ state: "detached" });
  await poster.waitFor();
  // The card has come into view repeatedly by now, yet the event must have been sent once.
  expectThat(eventsOf(walker, "DH_hasSeen_video_block").length === 1, "The card was seen more than once");
});
