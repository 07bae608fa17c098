import { stored } from "@/services/storedValues";

let visitorId: string | undefined;

const readOrMake = async () => {
  try {
    let id = await stored.visitorId.read();
    if (!id) {
      id = Math.random().toString(36).slice(2) || "0";
      await stored.visitorId.write(id);
    }
    visitorId = id;
  } catch {
    // `storage` has logged the failure. The visitor has no id during this run; the next run tries again.
  }
};

/** Settles once the first read has ended, even if it failed. */
export const visitorIdRead = readOrMake();

export const getVisitorId = () => visitorId;

/**
 * The number that places a visitor in experiments: the id's base-36 value, cut to its first eight decimal
 * digits. Eleven digits of base 36 exceed what a plain number holds exactly.
 */
export const convertVisitorIdToNum = (id: string) => {
  const value = [...id].reduce((sum, digit) => sum * 36n + BigInt(Number.parseInt(digit, 36)), 0n);
  return Number(value.toString().slice(0, 8));
};
