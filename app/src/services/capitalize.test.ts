/*
 * Checks that only blanks begin a new word and that hyphens, double blanks and existing capitals
 * stay.
 */
import { capitalizeAll } from "./capitalize";

test.each([
  ["hot taker", "Hot Taker"],
  ["horse’s mouth", "Horse’s Mouth"],
  ["write-up  WIZARD", "Write-up  WIZARD"],
  ["", ""],
])("%p with capitals is %p", (text, expected) => {
  expect(capitalizeAll(text)).toBe(expected);
});
