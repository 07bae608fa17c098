/*
 * Checks how display names become table keys, and that the tables answer for exactly those keys.
 */
import { BadgeNames, badgeSizes, getCleanName, POPUP_SUB } from "./badgeTables";

// Spaces stay as they are, even double ones. A hyphen vanishes without leaving a space, so
// "Page-Pulverizer" doesn't yield the key "page pulverizer".
test.each([
  ["Book Boss", "book boss"],
  ["Horse's Mouth", "horses mouth"],
  ["Horse’s Mouth", "horses mouth"],
  ["Page-Pulverizer", "pagepulverizer"],
  ["Hot  Taker", "hot  taker"],
  ["Café 2025_é", "caf 2025_"],
  ["!?", ""],
])("the clean name of %j is %j", (displayName, cleanName) => {
  expect(getCleanName(displayName)).toBe(cleanName);
});

test("every badge has its entries in the tables, and other names have none", () => {
  for (const name of Object.values(BadgeNames)) {
    expect(badgeSizes[name]).toEqual({ width: expect.any(Number), height: expect.any(Number) });
    expect(POPUP_SUB[name]).toEqual(expect.any(String));
  }
  // Keys are lower case, and `constructor` finds nothing because the tables have no prototype.
  expect([badgeSizes["Book Boss"], badgeSizes.constructor, POPUP_SUB[""]]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
