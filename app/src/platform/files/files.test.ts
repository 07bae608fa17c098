/*
 * Tests how `files` downloads, resumes and unpacks on a simulated phone. Each attempt records its
 * `Range` header in `asked` and takes its result from `answers`, so a test lists the answers in
 * advance, moves the fake time on and compares both the outcome and the ranges.
 */
import { phone } from "@/testing/phoneAppState";
import { BrokenOff, device } from "@/testing/phoneFiles";
import { connection } from "@/testing/phoneNetwork";
import { type Download, files } from ".";

const asked: (string | undefined)[] = [];
const answers: (string | BrokenOff | Promise<string>)[] = [];
/**
 * Never settles, like a server that doesn't respond.
 */
const silent = new Promise<string>(() => {});

beforeEach(() => {
  jest.useFakeTimers();
  asked.length = 0;
  answers.length = 0;
  device.contents.clear();
  device.download = async (_, headers) => {
    asked.push(headers?.Range);
    // The last answer stays in the list and serves all further attempts.
    return answers.length > 1 ? answers.shift()! : answers[0]!;
  };
});
afterEach(() => connection.change("wifi"));

/**
 * Returns an object that changes when the download ends, so a test can also look at it while the
 * download is still under way.
 */
const fetchBook = (download?: Download) => {
  const outcome = { text: "under way" };
  files.downloadFile("https://club/book", "Salt-zip", download).then(
    () => Object.assign(outcome, { text: "there" }),
    (error) => Object.assign(outcome, { text: error.message }),
  );
  return outcome;
};

test("an interrupted download resumes where it was", async () => {
  // The first attempt finds no saved bytes and sends no range. The next ones go on after the 4 and
  // 7 bytes that were saved.
  answers.push(new BrokenOff("0123456789", 4), new BrokenOff("0123456789", 7), "0123456789");
  const outcome = fetchBook();
  await jest.advanceTimersByTimeAsync(3000);
  expect(outcome.text).toBe("there");
  expect(asked).toEqual([undefined, "bytes=4-", "bytes=7-"]);
  expect(await files.readFile("Salt-zip")).toBe("0123456789");
});

test("a dead connection is replaced by a new one", async () => {
  answers.push(new BrokenOff("0123456789", 4, true), "0123456789");
  const outcome = fetchBook();
  // Ten seconds of silence end the attempt and a pause of one second follows, so the new
  // connection starts after about 11.
  await jest.advanceTimersByTimeAsync(12_000);
  expect(outcome.text).toBe("there");
  expect(asked).toEqual([undefined, "bytes=4-"]);
});

test("a connection that died while the app was in the background is replaced by a new one", async () => {
  answers.push(silent, "0123456789");
  const outcome = fetchBook();
  // No data has arrived, so only this change of the app's state lets ten silent seconds count as a
  // dead connection.
  phone.leave();
  await jest.advanceTimersByTimeAsync(600_000);
  phone.comeBack();
  await jest.advanceTimersByTimeAsync(12_000);
  expect(outcome.text).toBe("there");
});

test("a Wi-Fi-only download waits for Wi-Fi, and fails after 30 seconds without it", async () => {
  answers.push(new BrokenOff("0123456789", 4, true), "0123456789");
  const outcome = fetchBook({ isWiFiOnly: true });
  await jest.advanceTimersByTimeAsync(1000);
  connection.change("cellular");
  await jest.advanceTimersByTimeAsync(20_000);
  // The loss of Wi-Fi ended the first attempt. Since then the download only pauses, and its 21
  // seconds of silence are still below the limit.
  expect(asked).toEqual([undefined]);
  connection.change("wifi");
  await jest.advanceTimersByTimeAsync(2000);
  expect([outcome.text, ...asked]).toEqual(["there", undefined, "bytes=4-"]);

  connection.change("cellular");
  const other = fetchBook({ isWiFiOnly: true });
  await jest.advanceTimersByTimeAsync(32_000);
  // The count of requests is still 2: without Wi-Fi the second download never asked for anything.
  expect([other.text, asked.length]).toEqual(["The request timed out.", 2]);
});

test("a download fails after 30 seconds of silence with the app in view, and leaves no file", async () => {
  answers.push(new BrokenOff("0123456789", 4), silent);
  const outcome = fetchBook();
  await jest.advanceTimersByTimeAsync(20_000);
  phone.leave();
  await jest.advanceTimersByTimeAsync(600_000);
  phone.comeBack();
  await jest.advanceTimersByTimeAsync(20_000);
  // The app was in view for 20 seconds before and 20 after the absence. Together they would exceed
  // 30, so this shows that the earlier ones no longer count. Eleven more make 31.
  expect(outcome.text).toBe("under way");
  await jest.advanceTimersByTimeAsync(11_000);
  expect(outcome.text).toBe("The request timed out.");
  expect(device.contents.size).toBe(0);
  expect(jest.getTimerCount()).toBe(0);
});

test("a file's name may contain characters that addresses reserve", async () => {
  const folder = "100% Salt? #1";
  device.archives = { packed: { [`${folder}/contents/a#b.mp3`]: "sound" } };
  device.contents.set(`${folder}-zip`, "packed");
  await files.unzip(`${folder}-zip`, folder);
  expect(await files.ls(`${folder}/contents`)).toEqual(["a#b.mp3"]);
  expect(await files.readFile(`${folder}/contents/a#b.mp3`)).toBe("sound");
  const { address } = await files.open(files.pathOf(`${folder}/contents/a#b.mp3`));
  // Each part of the path is encoded by itself: `%` becomes `%25`, a space `%20`, `?` `%3F` and
  // `#` `%23`, while the slashes stay.
  expect(address).toBe("file:///documents/100%25%20Salt%3F%20%231/contents/a%23b.mp3");
});
