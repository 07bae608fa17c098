/*
 * Checks the path that urlify makes of a title and a number: markup, entities and accented letters
 * drop out, an id of 0 adds nothing, and the limit of 80 cuts the title but not the number.
 */
import { urlify } from "./urlify";

test.each([
  ["Tom's Café & Co.", 12, "toms-caf-co-12"],
  ["Night Watch &amp; Ward", 7, "night-watch-ward-7"],
  ["A < B", 3, "a-3"],
  ["<i>The</i> Salt Road", 1401, "the-salt-road-1401"],
  ["Hello", 0, "hello"],
  ["x".repeat(85), 9, `${"x".repeat(80)}-9`],
])("%s", (title, id, path) => {
  expect(urlify(title, id)).toBe(path);
});
