/*
 * Checks the display texts for times, sizes, slugs, authors and shortened titles, mostly at the
 * values where the result changes its form.
 */
import { truncate } from "@/services/truncate";
import { formatAuthors, formatFileSize, getAudiobookURL, setRunTime, setTimeDisplay } from "./audioFormat";

// Negative time counts as zero, and hours may grow past two digits. Only "hm" keeps the hours when
// they are zero.
test.each<[number, Parameters<typeof setTimeDisplay>[1], string]>([
  [3725, "hms", "01h 02m 05s"],
  [599.9, "hms", "09m 59s"],
  [-5, "hms", "00m 00s"],
  [360_000, "hms", "100h 00m 00s"],
  [3725, "h:m:s", "01:02:05"],
  [0, "h:m:s", "00:00"],
  [65, "hm", "00h 01m"],
  [3600, "hrmim", "1  hr, 00 min"],
  [59, "hrmim", "00 min"],
])("%d s as %s: %s", (seconds, format, text) => {
  expect(setTimeDisplay(seconds, format)).toBe(text);
});

// The unit depends on the number of digits: nine still give MB, ten give GB.
test.each([
  [undefined, ""],
  ["", ""],
  [0, "0MB"],
  [999_999, "0MB"],
  [999_999_999, "999MB"],
  ["1000000000", "1.0GB"],
  [1_999_999_999, "1.9GB"],
  [123_456_789_012, "123.4GB"],
])("%s bytes: %s", (bytes, text) => {
  expect(formatFileSize(bytes)).toBe(text);
});

// 30 seconds left over are dropped and 31 add a minute, so 3599 gives 59 + 1 = "60m".
test.each([
  [3725, "1h 2m"],
  [3600, "1h"],
  [30, ""],
  [31, "1m"],
  [3599, "60m"],
  [7199, "1h 60m"],
])("a run time of %d s: %s", (seconds, text) => {
  expect(setRunTime(seconds)).toBe(text);
});

// In the third title, "& Pepper;" has the form of an HTML entity and is removed whole.
test.each([
  ["The Cat's Pajamas & Co.", 123, "the-cats-pajamas-co-123"],
  ["<i>Salt</i> &amp; Pepper: Part 2", 7, "salt-pepper-part-2-7"],
  ["Salt & Pepper; the sequel", 9, "salt-the-sequel-9"],
  ["Café Society", 1, "caf-society-1"],
])("the address of %s", (title, id, slug) => {
  expect(getAudiobookURL(title, id)).toBe(slug);
});

// A text of exactly the limit stays uncut. If not even the first word fits, only the dots remain.
test.each([
  ["The quick brown fox jumps", 20, "The quick brown ..."],
  ["Chapter One: The Beginning of Everything", 34, "Chapter One: The Beginning of ..."],
  ["Incomprehensibilities", 12, " ..."],
  ["Twelve chars", 12, "Twelve chars"],
])("%s in %d characters", (text, limit, cut) => {
  expect(truncate(text, limit)).toBe(cut);
});

test.each([
  [["Ann"], "Ann"],
  [["Ann", "Bo"], "Ann and Bo"],
  [["Ann", "Bo", "Cy", "Di"], "Ann, Bo, Cy & more"],
])("authors %s", (names, line) => {
  expect(formatAuthors(names)).toBe(line);
});
