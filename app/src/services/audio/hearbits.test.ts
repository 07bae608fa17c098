/*
 * Checks the progress towards a free credit, the sentence that goes with it, and the steps in
 * which the icons count up.
 */
import { countEarnings, getCurrentEarningsProgress, getEarningsStatusCopy } from "./hearbits";

test.each([
  [undefined, 0, "Buy 5 audiobooks to earn a free credit!"],
  [1, 1, "You’re 4 audiobooks away from a free credit!"],
  [4, 4, "You’re 1 audiobook away from a free credit!"],
  [5, 5, "Buy 5 audiobooks to earn a free credit!"],
  [8, 3, "You’re 2 audiobooks away from another free credit!"],
  [9, 4, "You’re 1 audiobook away from another free credit!"],
])("%s Hearbits", (total, progress, copy) => {
  expect(getCurrentEarningsProgress(total)).toBe(progress);
  // Only a total of 5 is passed as a reset. Without that flag, its full row would read as 0
  // audiobooks away.
  expect(getEarningsStatusCopy(total, total === 5)).toBe(copy);
});

// 6 after earning 2 passes the credit at 5, so a full row comes first and a row with one icon
// follows. 5 lands exactly on it and needs no second row.
test.each([
  [3, 2, { progress: 3, own: 2, counter: 1 }, undefined],
  [5, 1, { progress: 5, own: 1, counter: 4 }, undefined],
  [6, 2, { progress: 5, own: 1, counter: 4 }, { progress: 1, own: 0, counter: 1 }],
  [11, 2, { progress: 5, own: 1, counter: 4 }, { progress: 1, own: 0, counter: 1 }],
  [7, 1, { progress: 2, own: 1, counter: 1 }, undefined],
  [2, 4, { progress: 2, own: 2, counter: 0 }, undefined],
  [7, undefined, { progress: 2, own: 0, counter: 2 }, undefined],
])("a total of %d after a purchase of %s is counted up", (total, earnings, first, next) => {
  expect(countEarnings(total, earnings)).toEqual({ first, next });
});
