import { getCurrentEarningsProgress, getEarningsStatusCopy } from "./hearbits";

test.each([
  [undefined, 0, "Buy 5 audiobooks to earn a free credit!"],
  [1, 1, "You’re 4 audiobooks away from a free credit!"],
  [4, 4, "You’re 1 audiobook away from a free credit!"],
  [5, 5, "Buy 5 audiobooks to earn a free credit!"],
  [8, 3, "You’re 2 audiobooks away from another free credit!"],
  [9, 4, "You’re 1 audiobook away from another free credit!"],
])("%s Hearbits", (total, progress, copy) => {
  expect(getCurrentEarningsProgress(total)).toBe(progress);
  expect(getEarningsStatusCopy(total, total === 5)).toBe(copy);
});
