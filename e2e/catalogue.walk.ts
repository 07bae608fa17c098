/*
 * Walks through the design catalogue as a member: how its code is loaded, how Back leads out of
 * it, and what its demos keep or change. `enter` signs in, opens a page and then the catalogue on
 * top of it, so the page chosen there is where the last Back has to end. The demos are picked
 * through `select`, which finds the first visible select, by its label if one is given. The walks
 * then leave and return to see which state is gone and which has spread to the app.
 */
import assert from "node:assert/strict";
import { openCatalogue } from "./harness/testersMenu";
import { type Walker, walk } from "./harness/walk";

const back = "Back arrow in circle";

const enter = async (walker: Walker, path: string) => {
  await walker.signIn("member@example.com");
  await walker.open(path);
  await openCatalogue(walker);
};

/** The visible select with this label; without a name, the section's own. */
const select = ({ page }: Walker, name?: string) =>
  (name ? page.getByLabel(name) : page.locator("select")).filter({ visible: true }).first();

walk("the design catalogue loads its own chunk, and Back leads to where it was opened", async (walker) => {
  const { page, press, see, gone, until } = walker;
  const scripts: Promise<string>[] = [];
  // Listens before the first page opens, so that no script escapes the later search.
  page.on("response", (response) => {
    if (response.url().endsWith(".js")) {
      // A prefetched script may still be loading when the walk ends.
      scripts.push(response.text().catch(() => ""));
    }
  });
  // Recognises the catalogue's chunk by a sentence from its source, which does not depend on the
  // file's name. It awaits the scripts collected so far, so it can be asked again later.
  const isFetched = async () =>
    (await Promise.all(scripts)).some((script) => script.includes("One stop component review."));
  await walker.signIn("member@example.com");
  await walker.open("/user-best-new-books");
  await see(/books$/);
  // The page is fully there, and the chunk has still not been fetched, not even ahead of time.
  assert.equal(await isFetched(), false);
  await openCatalogue(walker);
  assert.equal(await isFetched(), true);
  // One link for each section, so a section added to the catalogue changes this number.
  await until(async () => assert.equal(await page.getByRole("link", { name: /^View / }).count(), 23));
  assert.equal(
    await page
      .getByLabel(/Your box/)
      .filter({ visible: true })
      .count(),
    0,
  );

  await press("View data-display");
  await see("Components for displaying data and content.");
  await press("View hero");
  await select(walker).selectOption({ label: "Image Hero" });
  await see("What's our relationship status?");
  // Each Back undoes one level, first the hero and then data-display. Waiting for the text to go
  // keeps the next press from hitting the page that is leaving.
  for (const left of ["What's our relationship status?", "Components for displaying data and content."]) {
    await press(back);
    await gone(left);
  }
  await press(back);
  await gone("One stop component review.");
  await see(/books$/);
});

walk("a component of the catalogue starts afresh whenever it is chosen", async (walker) => {
  const { page, press } = walker;
  await enter(walker, "/user-best-new-books");
  await press("View buttons");
  const button = page.getByRole("button", { name: "Label", exact: true });
  const busy = page.locator('[role="button"][aria-busy="true"]');
  // Works just on an untouched demo, because it first waits for a button still called "Label".
  // Calling it a second time thus proves that the first changes are forgotten.
  const change = async () => {
    await button.waitFor();
    await page.getByRole("textbox", { name: "Label" }).fill("Go");
    await page.getByRole("button", { name: "Go", exact: true }).waitFor();
    await select(walker, "State").selectOption({ label: "Loading" });
    await busy.waitFor();
  };
  await change();
  // The first option shows no component, so the demo and its "State" field have to leave the page.
  await select(walker).selectOption({ index: 0 });
  await busy.waitFor({ state: "detached" });
  assert.equal(await page.getByLabel("State").count(), 0);
  await select(walker).selectOption({ label: "Buttons" });
  await change();
  await press(back);
  await press("View buttons");
  await button.waitFor();
});

walk(
  "the catalogue's carousels switch the whole app to audiobooks, and reset it when they open",
  async (walker) => {
    const { club, press, see, asked } = walker;
    walker.month({ features: ["Addons", "Audio Books"] });
    const merchandising = {
      id: 118,
      type: "loggedin" as const,
      expKey: 3,
      buckets: [{ low: -1, high: 70_000, variant: 1 }],
    };
    club.state.experiments = [merchandising];
    await enter(walker, "/all-books");
    const openCarousel = async () => {
      await press("View data-display");
      await press("View carousels");
      await select(walker).selectOption({ label: "Category Carousel" });
      await see("In the spotlight");
    };
    // Three presses lead out: from the carousels, from data-display and from the catalogue itself.
    const leave = async () => {
      for (const left of ["The carousel of every category.", "Components for displaying data and content."]) {
        await press(back);
        await walker.gone(left);
      }
      await press(back);
    };
    await openCarousel();
    await press("For audiobooks");
    await see("Audio spotlight");
    assert(asked("GET").some((request) => /audio-spotlight.*filter=audiobooks/.test(request)));
    await leave();
    await see("Search and browse audiobooks");
    // The second visit does not press "For audiobooks". Opening the carousels alone has to bring
    // the app back to hardcovers.
    await openCatalogue(walker);
    await openCarousel();
    await leave();
    await see("Search and browse hardcovers");
  },
);
