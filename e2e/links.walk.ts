import assert from "node:assert/strict";
import { linkingConfig } from "../app/src/navigation/linkingConfig";
import { todaysClub } from "../club/seed/today";
import { walk } from "./harness/walk";

/** Every link of the app, opened by the member it is made for. */
const links: Record<string, string[]> = {
  member: [
    "/my-box",
    "/book/1401",
    "/merchery/3201",
    "/all-books",
    "/about-selections/past-months",
    "/the-best-new-books",
    "/home",
    "/bnb",
    "/user-best-new-books",
    "/merchery",
    "/swag/3001",
    "/swag/size-chart",
    "/my-account",
    "/how-it-works",
  ],
  friend: [
    "/audiobook/2145",
    "/lit-mag-upsell",
    "/tbr",
    "/rated-books",
    "/bookshelf/my-rating/1451",
    "/refer-a-friend",
    "/best-of-yearvane",
    "/yrvn-finalists",
    "/about-selections/yrvn-finalists",
  ],
  bff: [
    "/quillet",
    "/listen",
    "/library",
    "/podcasts/trlk",
    "/podcast/trlk",
    "/podcastsEpisode/trlk",
    "/TRLK",
    "/TRLK/3",
    "/my-account/my-membership",
    "/bff-rewards",
  ],
  reader: ["/bookshelf"],
  soulmate: ["/relationship-status"],
  gift: ["/gift-convert"],
  quillet: ["/quillet-CCfix"],
  lapsedbff: ["/bff1"],
};

/** The header's menu or back button; renewal pages have a link in its place. */
const wayOn = /^(HamburgerMenu|Back arrow in circle|Not now|Maybe later)$/;

/** Links whose screen has another address: home's own, or that of a newer page. */
const addresses: Record<string, string> = {
  "/the-best-new-books": "/",
  "/home": "/",
  "/bff-rewards": "/relationship-status",
};

interface Screens {
  [name: string]: string | { path?: string; screens?: Screens };
}

const pathsOf = (screens: Screens): string[] =>
  Object.values(screens).flatMap((screen) =>
    typeof screen === "string" ? screen : [screen.path ?? [], pathsOf(screen.screens ?? {})].flat(),
  );

for (const [name, paths] of Object.entries(links)) {
  walk(`${name}@ opens the links that are made for this member`, async (walker) => {
    const { club, signIn, open, until, quiet, page } = walker;
    club.reset({ today: "2025-06-10", ...todaysClub });
    await signIn(`${name}@example.com`);
    const ways = page.getByRole("button", { name: wayOn }).or(page.getByRole("link", { name: wayOn }));
    for (const path of paths) {
      await open(path);
      await ways.filter({ visible: true }).first().waitFor();
      await quiet();
      await until(async () => {
        assert.equal(new URL(page.url()).pathname, addresses[path] ?? path);
        assert.ok(await ways.filter({ visible: true }).count(), `${path} has no menu and no way back`);
      });
    }
  });
}

walk("the walks above open every link of the app", async () => {
  const opened = Object.values(links).flat();
  const fits = (pattern: string) =>
    new RegExp(`^/${pattern.replace(/\/:\w+\?/g, "(/[^/]+)?").replace(/:\w+/g, "[^/]+")}$`);
  const missing = pathsOf(linkingConfig.screens as Screens).filter(
    (pattern) => !opened.some((path) => fits(pattern).test(path)),
  );
  // The page for a new password is for those who can't sign in.
  assert.deepEqual(missing, ["reset-password"]);
});

/**
 * A browser's Back button skips entries that a page has added without a press. Playwright's `goBack` skips none, and
 * its other calls count as presses. So the page itself notes the presses, and reports such entries.
 */
const reportSkippedEntries = `
  window.isPressed = false;
  addEventListener("pointerdown", () => { isPressed = true; }, true);
  const pushState = history.pushState.bind(history);
  history.pushState = (...entry) => {
    if (!isPressed) console.error("Back would skip " + entry[2]);
    pushState(...entry);
  };
`;

walk("Back and Forward stay in the app, and the address follows the page", async (walker) => {
  const { month, signIn, open, see, press, until, hold, page, url } = walker;
  month();
  await signIn("member@example.com");
  await page.addInitScript(reportSkippedEntries);
  const isAt = async (path: string, text: string) => {
    await see(text);
    await until(() => assert.equal(page.url(), new URL(path, url).href));
  };
  const goBack = async () => {
    await page.evaluate("isPressed = false");
    await page.goBack();
    // The keys for Back come up only now.
    await page.keyboard.up("Alt");
  };

  await open("/book/1402");
  await isAt("/book/1402", "Quick take");
  // A press that opens no page.
  await page.getByText("Quick take").filter({ visible: true }).click();
  await goBack();
  await isAt("/", "June books");
  await page.goForward();
  await isAt("/", "June books");

  await press("All books");
  await isAt("/all-books", "Featured add-ons");
  await press("Your box");
  await isAt("/my-box", "June box preview");
  await goBack();
  await isAt("/all-books", "Featured add-ons");
  await page.reload();
  await isAt("/all-books", "Featured add-ons");
  await goBack();
  await isAt("/", "June books");

  const answer = hold("PUT box");
  await press("Make my RDVN");
  // The club answers so late that the press no longer counts.
  await page.evaluate("isPressed = false");
  answer();
  await isAt("/my-box", "June box preview");
  await goBack();
  await isAt("/", "June books");

  await press("Skip this month");
  await see("Are you sure you want to skip?");
  await goBack();
  await see("Are you sure you want to skip?");
});
