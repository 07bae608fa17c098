import type { Experiment } from "@/types";
import { convertVisitorIdToNum, getVisitorId } from "./visitorId";

const modulus = 65537;

/** base ** exponent modulo 65537. Products pass 2^32, so no bitwise operators on them. */
export const modPow = (base: number, exponent: number) => {
  let square = base % modulus;
  let result = 1;
  for (let left = exponent; left > 0; left = Math.floor(left / 2)) {
    if (left % 2 === 1) result = (result * square) % modulus;
    square = (square * square) % modulus;
  }
  return result;
};

const visitorNumber = () => {
  const id = getVisitorId();
  return id ? convertVisitorIdToNum(id) : 0;
};

/**
 * Computed on the device, so that the same member or visitor always gets the same variant. A bucket excludes both of
 * its bounds.
 */
export const getVariant = (experiment?: Experiment, accountId?: number | null): number => {
  if (!experiment) return 0;
  const subject = experiment.type === "loggedin" && accountId ? accountId : visitorNumber();
  const h = modPow(experiment.expKey, subject);
  const bucket = experiment.buckets?.find(({ low, high }) => low < h && h < high);
  return Number(bucket?.variant ?? 0);
};
