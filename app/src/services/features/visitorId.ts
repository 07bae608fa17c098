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
    // Storage has logged it. The visitor goes without an id for this run; the next one tries again.
  }
};

/** Settles once the first read has ended, well or badly. */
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
