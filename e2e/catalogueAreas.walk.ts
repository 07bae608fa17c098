/*
 * Tries single demos of the design catalogue that do more than show a component: a header with
 * alerts, a reaction that is sent to the club, and a card that celebrates. `openDemo` signs in and
 * leads to a section, then uses `choose` to pick the demo, and the walks use `choose` again for
 * the demo's own fields. Choosing another demo and coming back is how a walk gets a fresh one.
 */
import assert from "node:assert/strict";
import { openCatalogue } from "./harness/testersMenu";
import { type Walker, walk } from "./harness/walk";

/** Opens a section of the catalogue, and the demo of this name in it. */
const openDemo = async (walker: Walker, section: string, demo?: string) => {
  await walker.signIn("member@example.com");
  await walker.open("/user-best-new-books");
  await openCatalogue(walker);
  await walker.press(`View ${section}`);
  // `choose` is declared further down, which works because the walks that call this come after
  // both.
  if (demo) await choose(walker, demo);
};

/** Picks an option in the catalogue's own select, or in the one with this label. */
const choose = async ({ page }: Walker, option: string, select?: string) => {
  // Labels match by part and without regard to case by default, so "Earnings count" would also
  // find "Total earnings count". `exact` keeps the two apart.
  const fields = select ? page.getByLabel(select, { exact: true }) : page.locator("select");
  await fields.filter({ visible: true }).first().selectOption({ label: option });
};

walk("the catalogue's app header shows alerts in place of leaving the page", async (walker) => {
  const { press, see, gone, page } = walker;
  await openDemo(walker, "navigation", "App Header Navigation");
  await press("HamburgerMenu");
  await see("Drawer Opened");
  await press("OK");
  await gone("Drawer Opened");
  // This greeting belongs to the login page, so its absence shows that the menu did not lead
  // there.
  await gone("Hey, you.");

  await press("Show Menu");
  // The first is the demo's. The page's own back button comes after it.
  await page.getByRole("button", { name: "Back arrow in circle" }).first().click();
  await see("Go Back");
  await press("OK");
  await see("AppHeaderNavigation");

  // A locator searches anew at each use: it finds the demo's button first, and the real page's own
  // after the page is opened again below.
  const box = page.getByRole("button", { name: "Your box" }).filter({ visible: true });
  assert.equal(await box.count(), 1);
  await press("Is Member");
  await box.waitFor({ state: "hidden" });

  await walker.open("/user-best-new-books");
  await box.waitFor();
});

walk("a reaction in the catalogue is sent, and forgotten with its demo", async (walker) => {
  const { club, press, until, changes, page } = walker;
  // Set before `openDemo` signs in, so that reactions are already switched on when the app loads.
  club.state.appFeatures = [
    { feature: "DH Reactions", status: "Active", ios: true, android: true, population: "All" },
  ];
  await openDemo(walker, "dynamic-home", "Reaction selector menu");
  const chip = page.getByRole("button", { name: "heart-1" });
  const react = async () => {
    await press("reactionIcon");
    await press(/^Heart\.svg/);
    await chip.waitFor();
  };
  /** Each has to arrive before the next is sent, or they could overtake each other. */
  const arrive = (...removals: (true | undefined)[]) =>
    until(() => {
      // Splits a line into method, path and body and parses the third part. This holds as long as
      // the body contains no space, as the rest would be cut off.
      const sent = changes("PUT dynamic_homepage/accountCardReactions").map((line) =>
        JSON.parse(line.split(" ")[2]!),
      );
      // Checks the whole history at each step. Adding a reaction carries no `removeReaction`, so
      // it reads `[1233, undefined]`, and removing it reads `[1233, true]`.
      assert.deepEqual(
        sent.map(({ homepageCardId, removeReaction }) => [homepageCardId, removeReaction]),
        removals.map((removal) => [1233, removal]),
      );
    });
  await react();
  await arrive(undefined);
  await chip.click();
  await chip.waitFor({ state: "hidden" });
  await arrive(undefined, true);
  await react();
  await arrive(undefined, true, undefined);
  // Another demo takes the place of this one, so its reactions should be gone on the way back,
  // although they were sent.
  await choose(walker, "Counters");
  await choose(walker, "Reaction selector menu");
  await press("reactionIcon");
  assert.equal(await chip.count(), 0);
});

walk("the catalogue's card of Hearbits celebrates a new credit each time it is mounted", async (walker) => {
  const { press, see, gone } = walker;
  const won = "You’ve earned a free credit!";
  await openDemo(walker, "audiobooks");
  await choose(walker, "8", "Total earnings count");
  await choose(walker, "5", "Earnings count");
  await press("For purchase modal");
  await see(won);
  // New numbers alone leave the mounted card as it is. The card has to be mounted again by the
  // toggle before they count: 3 with 5 brings no celebration, and 8 with 5 does.
  await choose(walker, "3", "Total earnings count");
  await see(won);
  await press("For purchase modal");
  await gone(won);
  await choose(walker, "8", "Total earnings count");
  await press("For purchase modal");
  await see(won);
});
