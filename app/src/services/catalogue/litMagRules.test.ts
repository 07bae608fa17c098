/*
 * Checks issue numbers, subscription starts and prices per issue around their turning points.
 */
import {
  getLitMagIssueNumberFromCycleId,
  getLitMagPricePerIssue,
  getLitMagSubIntroStartCycleId,
} from "./litMagRules";

// Cycle 112 gives floor(-0.5) + 1 = 0, so no issue yet.
test.each([
  [111, 0, 113],
  [112, 0, 113],
  [113, 1, 115],
  [114, 1, 115],
  [120, 4, 121],
  [131, 10, 133],
])("cycle %p has issue %p; a subscription taken in it starts in cycle %p", (cycle, issue, start) => {
  expect([getLitMagIssueNumberFromCycleId(cycle), getLitMagSubIntroStartCycleId(cycle)]).toEqual([
    issue,
    start,
  ]);
});

// 69.99 / 6 is 11.665, which is cut to 11.66 and not rounded up.
test.each([
  [59.99, 9.99],
  [59.94, 9.99],
  [50, 8.33],
  [69.99, 11.66],
  [45, 7.5],
  [60, 10],
])("%p for six issues is %p for one", (price, perIssue) => {
  expect(getLitMagPricePerIssue(price, 6)).toBe(perIssue);
});
