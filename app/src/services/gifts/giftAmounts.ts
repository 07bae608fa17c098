import { centsText, toCents } from "@/services/catalogue/prices";
import type { Promo } from "@/types";

const inDollars = (cents: number) => `$${centsText(cents)}`;

const discounted = (price: number, { id, adjustmentType, value = 0 }: Promo) => {
  if (!id) return price;
  if (adjustmentType === "Fixed Price") return value;
  if (adjustmentType === "Percent Off") return price * (1 - value);
  return adjustmentType === "Fixed Off" ? Math.max(price - value, 0) : price;
};

/** Shown in place of amounts that depend on an unknown tax. */
const unknownAmount = "----";

/** The lines of the order summary. The tax service answers a rate (0.08) or a multiplier (1.08). */
export const giftAmounts = (price: number, promo: Promo, taxRate: number | null | undefined) => {
  const due = toCents(discounted(price, promo));
  const rate = taxRate && taxRate >= 1 ? taxRate - 1 : (taxRate ?? 0);
  const tax = toCents((due * rate) / 100);
  return {
    subtotal: `$${price}`,
    discount: `-${inDollars(toCents(price) - due)}`,
    tax: taxRate ? inDollars(tax) : unknownAmount,
    total: taxRate ? inDollars(due + tax) : unknownAmount,
  };
};
