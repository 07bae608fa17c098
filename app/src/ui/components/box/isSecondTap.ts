import { DOUBLE_TAP_MS } from "@/services/wait";

let last = { press: "", at: 0 };

/**
 * Whether a press is the second tap of a double tap that began on something else: the first one can move the next
 * product's button under the finger, or open a page that has a book's button there. `press` names what is pressed, such
 * as "add 501". Removing a product needs another name, or a double tap on "Change" could bring the book back.
 */
export const isSecondTap = (press: string) => {
  const isSecond = press !== last.press && Math.abs(Date.now() - last.at) < DOUBLE_TAP_MS;
  if (!isSecond) last = { press, at: Date.now() };
  return isSecond;
};
