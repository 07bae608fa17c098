/*
 * Plays podcast episodes and checks that the list, the small player and the full player agree.
 * `playNewest` starts or resumes the first episode of the list, and the `aria-pressed` state of
 * the play buttons tells whether it is running. The other walks cover a player whose code fails to
 * load and an episode opened by its link. `month({ features })` comes first in each walk, because
 * it switches the listening screens on.
 */
import assert from "node:assert/strict";
import type { FeatureName } from "@/types";
import { type Walker, walk } from "./harness/walk";

const features: FeatureName[] = ["Listen screen", "Listen TRLK", "Listen podcasts", "Show TRLK Search"];
const newest = "Forty books and a baby";

/** The first play button in the list is the newest episode's. */
const playNewest = ({ page }: Walker) => page.getByLabel("podcastPlayButton").first().click();

walk("a member plays an episode, pauses it in the player, and goes on after a reload", async (walker) => {
  const { month, member, signIn, open, see, press, gone, until, page, changes, checkAccess } = walker;
  month({ features });
  await signIn("member@example.com");
  await open("/listen");
  await press("Readlark");
  await see(newest);
  await playNewest(walker);
  await see("In progress");
  await until(() => assert.deepEqual(member().playedEpisodes, [106]));
  // The whole list is compared, so playing the episode must have been noted exactly once.
  assert.deepEqual(changes("PUT api/v2/rdvn/trlkGuest"), [
    'PUT api/v2/rdvn/trlkGuest/episodePlayed {"trlkId":106}',
  ]);
  const isPlaying = (pressed: boolean) =>
    page.locator(`[aria-label=podcastPlayButton][aria-pressed=${pressed}]`).first().waitFor();
  await isPlaying(true);
  await press("PlayPause");
  // Paused means that no play button is pressed any more, so this waits until the last such
  // element has left the page.
  await page.locator("[aria-label=podcastPlayButton][aria-pressed=true]").waitFor({ state: "detached" });
  await playNewest(walker);
  await isPlaying(true);

  await press("miniPlayer");
  await see("Speed");
  await checkAccess();
  const position = page.getByRole("dialog").getByLabel("Position");
  // `dragTo` drops at the middle of its target, so the handle ends about halfway along the slider.
  await position.getByTestId("handle").dragTo(position);
  await until(async () => assert.ok(Number(await position.getAttribute("aria-valuenow")) > 1000));
  await press("1x Speed");
  await press("1.5x");
  await press("Close");
  // The full player must show the chosen speed after the list of speeds has closed.
  await see("1.5x");
  await press("Minimize player");
  await press("Close player");
  await gone("1.5x");
  await open("/podcasts/RDLK");
  await see("In progress");
});

walk("an episode can be paused although the player's chunk failed to load at first", async (walker) => {
  const { month, signIn, open, see, press, page } = walker;
  month({ features });
  await signIn("member@example.com");
  let refusals = 2;
  // `refusals--` compares first and subtracts afterwards: 2 and 1 abort, then 0 lets the request
  // through and leaves -1.
  await page.route(/AudioPlayer-/, (route) => (refusals-- > 0 ? route.abort() : route.continue()));
  await open("/listen");
  await press("Readlark");
  await see(newest);
  await playNewest(walker);
  await press("PlayPause");
  // Below zero only after a third request, so this proves that the player was asked for again
  // after two failures.
  assert.ok(refusals < 0);
});

walk("an episode's link survives a reload, and can't request anything but an episode", async (walker) => {
  const { month, signIn, open, see, press, page, asked } = walker;
  month({ features });
  await signIn("member@example.com");
  await open("/podcastsEpisode/TRLK?episodeId=3");
  await see("See more");
  const title = await page.getByRole("heading", { level: 1 }).last().textContent();
  await page.reload();
  // `textContent()` can be null, and the fallback gives `see` a string in that case.
  await see(title ?? "none");
  await press("Back arrow in circle");
  await see("Your audiobooks");
  // The id decodes to `../../account/referral`. It may appear in a request only with its slashes
  // encoded, as one piece of the path.
  await open("/podcastsEpisode/TRLK?episodeId=..%2F..%2Faccount%2Freferral");
  await see("See all episodes");
  // Lines with `%2F` are left out because there the id stayed encoded. Any other line with
  // "referral" would mean that the link had reached that endpoint.
  assert.deepEqual(
    asked("GET").filter((line) => line.includes("referral") && !line.includes("%2F")),
    [],
  );
});
