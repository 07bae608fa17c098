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
