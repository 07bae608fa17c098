/*
 * Runs a second club beside the walk's own and moves the app over to it through the hidden menu
 * for testers. The menu opens after six taps on the version, provided the list of hosts could be
 * loaded. Requests seen by the second club prove the move, after a reload and on a followed link.
 */
import assert from "node:assert/strict";
import { startClub } from "../club/server";
import { tapVersion } from "./harness/testersMenu";
import { walk } from "./harness/walk";

walk("a tester points the app at another host, which holds after a reload", async (walker) => {
  const { url, open, follow, press, see, until, page } = walker;
  const other = await startClub({ port: 0, dist: "dist" });
  // Drops the closing slash, which the check of the shown host adds again.
  const otherHost = other.url.slice(0, -1);

  const isMenuOpen = async () => (await page.getByText("Debug menu").count()) > 0;
  try {
    await page.route("**/_club/hosts", (route) => route.fulfill({ status: 500, body: "down" }));
    await open("/user-best-new-books");
    await press("HamburgerMenu");
    await tapVersion(walker, 6);
    assert.equal(await isMenuOpen(), false);

    // Playwright tries the newest matching route first, so this one overrides the failing answer
    // above.
    await page.route("**/_club/hosts", (route) => route.fulfill({ json: [url, otherHost] }));
    await open("/user-best-new-books");
    await press("HamburgerMenu");
    await tapVersion(walker, 5);
    assert.equal(await isMenuOpen(), false);
    await tapVersion(walker, 1);
    await see("Debug menu");
    await page.getByLabel("Running Cores").selectOption(otherHost);
    await see(`${otherHost}/`);

    await open("/user-best-new-books");
    await press("HamburgerMenu");
    await see("Hey, you.");
    await until(() => assert.ok(other.club.requests.some(({ path }) => path === "/api/v0/store")));
    await press("Close");
    // Begun before the link is followed, so that a quick request isn't missed.
    const request = page.waitForRequest(/\/api\/v1\/pdp/);
    await follow("/book/1430");
    assert.ok((await request).url().startsWith(other.url));
  } finally {
    await other.close();
  }
});
