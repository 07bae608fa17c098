/*
 * Tests downloads on an iPhone through `files`, with a simulated app state, file system and
 * network. Each test sets the connection or leaves the app, lets fake time pass, and then looks at
 * the outcome or at the addresses that were asked for.
 */
import { phone } from "@/testing/phoneAppState";
import { device } from "@/testing/phoneFiles";
import { connection } from "@/testing/phoneNetwork";
import { files } from ".";

beforeEach(() => jest.useFakeTimers());
afterEach(() => connection.change("wifi"));

test("without a connection a small file fails at once, and a chapter after 30 seconds", async () => {
  connection.change("none");
  const brief = files.downloadFile("https://club/salt.xml", "Salt/Salt.xml", { isBrief: true });
  await expect(brief).rejects.toThrow("The request timed out.");
  const chapter = files.downloadFile("https://club/1", "Salt/contents/1.mp3").catch((error) => error.message);
  // A second more than the limit of 30, since a download that is pausing notices the loss only
  // after its pause.
  await jest.advanceTimersByTimeAsync(31_000);
  expect(await chapter).toBe("The request timed out.");
});

test("a chapter arrives when the connection is back", async () => {
  connection.change("none");
  device.download = async () => "sound";
  const chapter = files.downloadFile(async () => "https://signed/1", "Salt/contents/1.mp3");
  await jest.advanceTimersByTimeAsync(20_000);
  connection.change("cellular");
  await chapter;
  expect(device.contents.get("Salt/contents/1.mp3")).toBe("sound");
});

test("a chapter whose signed address expired while the phone was offline is fetched by a new one", async () => {
  const asked: string[] = [];
  const signed = ["old", "new"].map((name) => `https://signed/${name}`);
  // Each call gives the next address, so `asked` shows whether the download called the function
  // again.
  const address = async () => signed.shift()!;
  device.download = async (url) => {
    asked.push(url);
    if (!url.endsWith("/new")) throw new Error("HTTP 403");
    return "sound";
  };
  connection.change("none");
  const chapter = files.downloadFile(address, "Salt/contents/1.mp3");
  await jest.advanceTimersByTimeAsync(1000);
  // Time away from the app doesn't count as silence. Otherwise this hour would end the download
  // before the connection is back.
  phone.leave();
  await jest.advanceTimersByTimeAsync(3_600_000);
  connection.change("cellular");
  phone.comeBack();
  await chapter;
  expect(asked).toEqual(["https://signed/old", "https://signed/new"]);

  // An address that was just renewed hasn't expired: the second refusal is final.
  signed.unshift("https://signed/a", "https://signed/b");
  // Each download may renew its address once, so this one asks for `a`, is refused, asks for `b`
  // and gives up.
  const refused = files.downloadFile(address, "Salt/contents/2.mp3");
  await expect(refused).rejects.toThrow("HTTP 403");
  expect(asked.slice(2)).toEqual(["https://signed/a", "https://signed/b"]);
});

test("while a book plays with the screen off, its other chapters are downloaded", async () => {
  // Out of view, even a download that isn't brief uses a foreground session.
  phone.leave();
  device.download = async () => "sound";
  await files.downloadFile("https://signed/2", "Salt/contents/2.mp3");
  expect(device.contents.get("Salt/contents/2.mp3")).toBe("sound");
  // The hooks above restore only the connection, so the test itself has to bring the app back.
  phone.comeBack();
});
