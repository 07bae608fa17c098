const order = ["subtotal", "additionalFees", "shipping", "tax", "total"];
const place = (key: string) => (order.includes(key) ? order.indexOf(key) : order.length);

/** Sorts in place; keys that the order does not name follow "total" as they came. */
export const sortProductsQuoteKeys = (keys: string[]) => keys.sort((a, b) => place(a) - place(b));
