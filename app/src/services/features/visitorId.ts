import { storage } from "@/services/storage";

const key = "visitor_id";
let visitorId: string | undefined;

const readOrMake = async () => {
  try {
    const stored = await storage.getStorageObj(key);
    // Anything else would fail wherever a variant is worked out.
    if (stored && /^[0-9a-z]+$/i.test(stored)) {
      visitorId = stored;
      return;
    }
    const made = Math.random().toString(36).slice(2) || "0";
    await storage.putStorageObj({ key, value: made });
    visitorId = made;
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
