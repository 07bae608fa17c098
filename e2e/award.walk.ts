/*
 * Follows the yearly award through its phases: a vote with a single book, the way from the ballot
 * to its nominees, and the free finalist for a BFF. The phase comes from the club's features,
 * which a walk sets before the log-in, either through month() or with setPhases(). The first walk
 * then reads the vote from the log of requests, and the last one compares the member's box before
 * and after the choice.
 */
import assert from "node:assert/strict";
import { type Walker, walk } from "./harness/walk";

const nominee = /^BookGridItem/;

/**
 * Replaces the whole list of features, so one that isn't named here is absent afterwards. That is
 * why it comes after month().
 */
const setPhases = ({ club }: Walker, phases: Record<string, string>) => {
  club.state.appFeatures = Object.entries(phases).map(([feature, status]) => ({
    feature,
    status,
    ios: true,
    android: true,
    population: "All",
  })) as typeof club.state.appFeatures;
};

const openByMenu = async ({ press, see }: Walker) => {
  await press("HamburgerMenu");
  await press("YRVN 2024");
  await see("Cast your vote.");
};

walk("a Friend votes with one book after a warning, once and for all", async (walker) => {
  const { page, month, signIn, open, see, gone, until, press, changes, events } = walker;
  month({ features: ["YRVN 2024"] });
  await signIn("friend@example.com");
  await open();
  await openByMenu(walker);
  await gone("To be read");
  await press("Submit vote");
  await see(/^You haven’t selected any books\./);

  await press(nominee);
  await gone(/^You haven’t selected any books\./);
  await page.getByRole("button", { name: /^BookGridItem.*choice 1$/ }).waitFor();
  // The event's name ends in a number, so only its form is checked.
  await until(() => assert.ok(events.some(({ eventName }) => /^clicked_first_nominee_\d+$/.test(eventName))));
  // The second click must not confirm the warning that the first one opens. The empty list of
  // votes below proves it.
  await page.getByRole("button", { name: "Submit vote" }).dblclick();
  await see(/^You’ve only selected 1 book but you can rank up to 3\./);
  assert.deepEqual(changes("POST api/v2/rdvn/yrvn"), []);
  await press("Confirm submission");
  await see("Thank you for voting, and may the best book win.");
  const [vote, ...others] = changes("POST api/v2/rdvn/yrvn");
  // The vote has three places. The chosen book fills the first with its four-digit id, and the two
  // unused ones are sent as 0.
  assert.match(vote ?? "", /"pdpId":\d{4},.*"pdpId":0,.*"pdpId":0,/);
  assert.deepEqual(others, []);

  // Runs once after the dialog closes and once after a reload, when the page can no longer rely on
  // what it held in memory. The counts don't wait, so the first title has to be there before them.
  const seesVote = async () => {
    await see("Your votes are in.");
    await see("To be read");
    const titles = page.getByTestId("yrvn-vote-card-title");
    await titles.first().waitFor();
    assert.equal(await titles.count(), 1);
    assert.equal(await page.getByTestId("yrvn-vote-button").count(), 0);
  };
  await press("Close");
  await gone("Thank you for voting, and may the best book win.");
  await seesVote();
  await page.reload();
  await seesVote();
});

walk("the ballot scrolls to the nominees each time its button is pressed", async (walker) => {
  const { page, month, signIn, open, press, until } = walker;
  month({ features: ["YRVN 2024"] });
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn("friend@example.com");
  await open();
  await page.getByText("Make my RDVN").first().waitFor();
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the page first.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 900);
  await openByMenu(walker);

  // Without its nominees the page is too short to scroll that far.
  await page.getByRole("button", { name: nominee }).last().waitFor();

  const heading = page.getByText("Vote for up to 3 nominees");
  // A heading that isn't rendered has no box and counts as not there. With y at 120 the answer is
  // true, with y at -500 or 700 false.
  const isAtTop = async () => {
    const box = await heading.boundingBox();
    return box !== null && box.y > 40 && box.y < 300;
  };
  // Checks again after two seconds, since content that loads late could push the heading away.
  const settles = async () => {
    await until(async () => assert.ok(await isAtTop()));
    await page.waitForTimeout(2000);
    assert.ok(await isAtTop());
  };
  await press("Pick your first choice");
  await settles();
  await page.mouse.wheel(0, -2000);
  // Without this wait, the next settles() could pass on the old position.
  await until(async () => assert.ok(!(await isAtTop())));
  await press("Pick your first choice");
  await settles();
});

walk("a BFF is offered a finalist, chooses one, and finds it in the box for nothing", async (walker) => {
  const { page, month, signIn, open, see, gone, quiet, press, member } = walker;
  month();
  setPhases(walker, { "YRVN 2024": "Phase3", "YRVN 2023": "Phase3", "BFF Ship YRVN": "Active" });
  await signIn("bff@example.com");
  await open();
  await see("Pick a finalist, on us.");
  await press("Choose your book");
  await see("We have a winner.");
  await gone("Pick a finalist, on us.");

  // The picture is a link inside another link to the same page. One press must open the page once.
  await page.getByRole("link", { name: "The Bell Founder’s Daughter" }).first().click();
  await see("Quick take");
  // One step back has to reach the award again. Had the press opened the book twice, this would
  // still show the book.
  await page.goBack();
  await see("We have a winner.");

  await see("Choose a free finalist.");
  // A copy of the number from before the choice. The box is read anew below, and its total must
  // not have grown.
  const { total } = member("bff@example.com").box;
  await press("Death among the Marrows");
  await see("YRVN 2024 Finalists");
  await press(/^Add to (my )?box/i);
  await quiet();
  await open("/my-box");
  await see("Free yrvn");
  const { box } = member("bff@example.com");
  assert.equal(box.total, total);
  assert.deepEqual(
    box.items?.filter(({ isFreeYrvn }) => isFreeYrvn).map(({ product }) => product.title),
    ["Death among the Marrows"],
  );
});
