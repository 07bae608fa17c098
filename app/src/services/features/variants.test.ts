/*
 * Checks the arithmetic that places a subject in an experiment: the modular power, the number made
 * from a visitor's id, and the choice of a bucket.
 */
import type { Experiment } from "@/types";
import { getVariant, modPow } from "./variants";
import { convertVisitorIdToNum } from "./visitorId";

// 65537 is the modulus itself, so its powers are 0. 2 ** 16 leaves 65536, whose square is 2 ** 32
// and leaves 1.
test.each([
  [3, 5, 243],
  [7, 0, 1],
  [65537, 5, 0],
  [2, 16, 65536],
  [2, 32, 1],
])("%d to the power of %d gives %d", (base, exponent, result) => {
  expect(modPow(base, exponent)).toBe(result);
});

test.each([
  ["a", 10],
  ["zz", 1295],
  // 0.8 of 36 ** 11, far above what a number holds exactly
  ["stw9sd3kfp1", 10540871],
])("visitor %s has the number %d", (id, number) => {
  expect(convertVisitorIdToNum(id)).toBe(number);
});

test("a subject on a bucket's bound is outside it", () => {
  const experiment = (buckets: Experiment["buckets"]) => ({ id: 1, type: "loggedin", expKey: 3, buckets });
  const bucket = (low: number, high: number, variant: number) => ({ low, high, variant });
  // The hash is 3 ** 5 = 243 for account 5. It misses 0 to 243 but lies inside 242 to 1000.
  expect(getVariant(experiment([bucket(0, 243, 1), bucket(242, 1000, 2)]), 5)).toBe(2);
  expect(getVariant(experiment([bucket(0, 243, 1), bucket(243, 1000, 2)]), 5)).toBe(0);
  expect(getVariant(experiment(undefined), 5)).toBe(0);
  expect(getVariant(undefined, 5)).toBe(0);
});
