const brands: [RegExp, string][] = [
  [/^4/, "visa"],
  [/^(5[1-5]|2[2-7])/, "mastercard"],
  [/^3[47]/, "amex"],
  [/^6/, "discover"],
];

/** A token such as "nonce_visa_4242_k3x9": it tells the local club what to show for the card, never its number. */
export const testCardToken = (kind: "nonce" | "pm", cardNumber: string): string => {
  const digits = cardNumber.replace(/\D/g, "");
  const brand = brands.find(([start]) => start.test(digits))?.[1] ?? "card";
  return [kind, brand, digits.slice(-4), Math.random().toString(36).slice(2, 8)].join("_");
};
