/*
 * Tests how bought audiobooks are downloaded, played, kept on the device and removed.
 * `openLibrary` puts a subclass of `Audio` in the page, so that the helpers can read and move the
 * playback through `window.sound`. The lasting state is in `localStorage` under "audioBooks",
 * which the walks read to see what would survive a reload. Since the page plays and saves at its
 * own pace, the helpers wait for a condition rather than look once. The requests for the archive
 * are counted to show when a book is downloaded again.
 */
import assert from "node:assert/strict";
import { type Walker, walk } from "./harness/walk";

const BFF = "bff@example.com";
const SALT = 7147;
/**
 * The request for one book's archive. Downloads of the other book don't add to its count.
 */
const ARCHIVE = `GET api/v2/rdvn/digitalAssetPurchase/audiobook/${SALT}`;
const READY = "Ready to download - 11MB";

/** Opens "Your audiobooks" of a member with two audiobooks. The walk can read and set the playback position. */
const openLibrary = async (walker: Walker, bytesPerSecond: number | null = null) => {
  const { month, club, page, signIn, open, see } = walker;
  month({ features: ["Listen screen", "Audio Books"] });
  club.state.downloadBytesPerSecond = bytesPerSecond;
  // Runs before the page's own scripts at every load, so it must be added before `open`. `sound`
  // is the audio element created last.
  await page.addInitScript(`window.Audio = class extends Audio {
    constructor(...file) { super(...file); window.sound = this; }
  }`);
  // Safari before 17.4 doesn't have this function.
  await page.addInitScript("delete AbortSignal.any");
  await signIn(BFF);
  await open("/library");
  await see(READY);
};

/**
 * The row is the heading's parent, so a status is read from this book and not from its neighbour.
 */
const row = ({ page }: Walker, title: string) => page.getByRole("heading", { name: title }).locator("..");
/**
 * The same title may also be on a hidden screen, and a click on several matches would fail.
 */
const tap = (walker: Walker, title: string) =>
  walker.page.getByRole("heading", { name: title }).filter({ visible: true }).click();
const reads = (walker: Walker, title: string, text: string | RegExp) =>
  row(walker, title).getByText(text).waitFor();

const position = ({ page }: Walker) => page.evaluate<number>("sound.currentTime");
const isSilent = ({ page }: Walker) => page.evaluate<boolean>("sound.paused");
/**
 * `to` is an expression for the page to evaluate, so it can be "40" or "sound.duration - 0.05".
 */
const scrub = ({ page }: Walker, to: string) => page.evaluate(`sound.currentTime = ${to}`);
/**
 * Until a book is first played there is no `sound`. A seek must be over too, or the position could
 * be one that isn't playing yet.
 */
const sounds = ({ page }: Walker) =>
  page.waitForFunction("window.sound && !sound.paused && sound.currentTime > 0 && !sound.seeking");

const download = async (walker: Walker, title: string) => {
  await tap(walker, title);
  await reads(walker, title, "Start listening");
};

/** The book as the device keeps it. */
const kept = async ({ page }: Walker, id = SALT) => {
  const books = await page.evaluate<string>(`localStorage.getItem("audioBooks")`);
  return JSON.parse(books).find((book: { digitalAssetId: number }) => book.digitalAssetId === id);
};

/**
 * Waits until some book is saved at this position or later. The player's own position may be ahead
 * of the saved one.
 */
const isKeptFrom = ({ page }: Walker, position: number) =>
  page.waitForFunction(
    `JSON.parse(localStorage.getItem("audioBooks")).some(({ progress }) => progress.position >= ${position})`,
  );

/** Goes on to a chapter of the playing book by skipping to the end of each one before. */
const goTo = async (walker: Walker, chapter: number) => {
  // Counts from chapter 1, so the book must be playing its first chapter. `goTo(walker, 3)` skips
  // twice.
  for (let at = 1; at < chapter; at += 1) {
    await scrub(walker, "sound.duration - 0.05");
    // The old chapter has only 0.05 seconds left, so more than 5 means that the next one has
    // loaded. Without this wait, the loop could skip the same chapter twice.
    await walker.page.waitForFunction("sound.duration - sound.currentTime > 5");
    await sounds(walker);
  }
};

walk("a bought audiobook downloads once, and the place in it survives", async (walker) => {
  const { page, see, asked, open } = walker;
  // At this speed 11MB takes almost 3 seconds, long enough to see the progress.
  await openLibrary(walker, 4_000_000);
  await tap(walker, "The Salt Gate");
  await see(/\dMB of 11MB/);
  await reads(walker, "The Salt Gate", "Start listening");
  await download(walker, "Salt Winter");
  assert.equal(asked(ARCHIVE).length, 1);

  await tap(walker, "The Salt Gate");
  await sounds(walker);
  await goTo(walker, 3);
  await scrub(walker, "40");
  await isKeptFrom(walker, 40);
  // The second round starts from what the first one saved, so a place that is lost on saving again
  // shows up too.
  for (let round = 0; round < 2; round += 1) {
    await open("/library");
    await reads(walker, "The Salt Gate", /left/);
    await tap(walker, "Salt Winter");
    await sounds(walker);
    // Gives the other book time to play and save, which must not overwrite this one's place.
    await page.waitForTimeout(500);
    await tap(walker, "The Salt Gate");
    await page.waitForFunction("sound.currentTime > 39");
    await sounds(walker);
    const { progress } = await kept(walker);
    // The index counts from 0, so 2 is chapter 3.
    assert.equal(progress.trackIndex, 2);
    // Playback went on from 40, so the place is a range and not an exact number.
    assert.ok(progress.position > 39 && progress.position < 60, `stands at ${progress.position}`);
  }
});

walk("a lost connection stops neither playback nor a download", async (walker) => {
  const { page, see, until } = walker;
  await openLibrary(walker);
  await download(walker, "Salt Winter");
  await tap(walker, "Salt Winter");
  await sounds(walker);
  // Slows down only the second book: 11MB now takes over 5 seconds, so the connection is lost
  // midway.
  walker.club.state.downloadBytesPerSecond = 2_000_000;
  await tap(walker, "The Salt Gate");
  await see(/[1-9]MB of 11MB/);
  await page.context().setOffline(true);
  await see("Offline, but you can still listen to your downloaded audiobooks");
  const before = await position(walker);
  // Two more seconds of sound while offline show that playback goes on, not just that it hasn't
  // been paused.
  await page.waitForFunction(`sound.currentTime > ${before + 2}`);
  await page.context().setOffline(false);
  await reads(walker, "The Salt Gate", "Start listening");
  await until(async () => {
    // 7148 is "Salt Winter", the book that has been playing all along.
    const { progress, playerStatus } = await kept(walker, 7148);
    assert.equal(playerStatus.status, "playing");
    assert.ok(progress.position > before + 2);
  });
});

walk("a failed download shows an error, and a tap retries it", async (walker) => {
  const { club, see, asked, until } = walker;
  await openLibrary(walker);
  const failed = "Error downloading. Tap on the book to try again.";
  const path = `/api/v2/rdvn/digitalAssetPurchase/audiobook/${SALT}`;
  // The second answer has status 200 but no whole archive, so success can't be judged by the
  // status alone.
  const faults = [{ status: 500 }, { status: 200, text: "PK half an archive" }];
  for (const [index, fault] of faults.entries()) {
    club.rules = [{ method: "GET", path, times: 1, ...fault }] as never;
    await tap(walker, "The Salt Gate");
    // Until this request, the page may still show the previous error.
    await until(() => assert.equal(asked(ARCHIVE).length, index + 1));
    await see(failed);
  }
  await download(walker, "The Salt Gate");
});

walk("a book heard to its end is finished, and its files go", async (walker) => {
  const { page, events } = walker;
  await openLibrary(walker);
  // Must be set before the book ends, since the walk expects the files to go at that moment.
  await page.evaluate(`localStorage.setItem("autoRemoveDownload", "true")`);
  await download(walker, "The Salt Gate");
  await tap(walker, "The Salt Gate");
  await sounds(walker);
  await goTo(walker, 12);
  await page.waitForTimeout(1000);
  // Reaching the last chapter is not the end: after a second in it, the files must still be there.
  assert.equal((await kept(walker)).downloadStatus.status, "downloaded");
  await reads(walker, "The Salt Gate", /left/);
  await scrub(walker, "sound.duration - 0.3");
  await reads(walker, "The Salt Gate", READY);
  assert.ok(!events.some(({ eventName }) => eventName === "finished_preview"));
});

walk("removing a book stops it and keeps the others, and its position survives", async (walker) => {
  const { page, press, until } = walker;
  await openLibrary(walker);
  await download(walker, "Salt Winter");
  await download(walker, "The Salt Gate");
  await tap(walker, "The Salt Gate");
  await sounds(walker);
  await scrub(walker, "30");
  // The position has to be saved before the book is removed, or there would be nothing to survive.
  await isKeptFrom(walker, 30);
  await press("threeDotsButton");
  await press("Remove from device");
  await reads(walker, "The Salt Gate", READY);
  await until(async () => assert.ok(await isSilent(walker)));
  // Loads another book into the player, so the position can't simply come from the sound that was
  // there before.
  await tap(walker, "Salt Winter");
  await sounds(walker);
  // This tap downloads the book again, and the status shows the time left instead of "Start
  // listening". The next tap plays it.
  await tap(walker, "The Salt Gate");
  await reads(walker, "The Salt Gate", /left/);
  await tap(walker, "The Salt Gate");
  await page.waitForFunction("sound.currentTime > 29");
});

walk("the next member neither sees nor hears the books of the one before", async (walker) => {
  const { see, signIn, open, asked } = walker;
  await openLibrary(walker);
  await download(walker, "The Salt Gate");
  await signIn("member@example.com");
  await open("/library");
  await see("Listen to your purchased audiobooks here!");
  await signIn(BFF);
  await open("/library");
  await reads(walker, "The Salt Gate", "Start listening");
  await tap(walker, "The Salt Gate");
  await sounds(walker);
  // Still one request after both sign-ins: the files stayed on the device, hidden from the other
  // member.
  assert.equal(asked(ARCHIVE).length, 1);
});
