import { DOUBLE_TAP_MS } from "@/services/wait";

let last = { productId: 0, pressedAt: 0 };

/**
 * Whether a press is the second tap of a double tap on another product: adding or removing a product can move the next
 * one's button under the finger.
 */
export const isSecondTap = (productId: number) => {
  const isSecond = productId !== last.productId && Math.abs(Date.now() - last.pressedAt) < DOUBLE_TAP_MS;
  if (!isSecond) last = { productId, pressedAt: Date.now() };
  return isSecond;
};
