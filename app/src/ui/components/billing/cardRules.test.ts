/*
 * Checks the card field rules for numbers, dates, Canadian refusals and colours. The formatters
 * depend on the text shown before, so `typed` feeds each result into the next key, while autofill
 * is tested as one text over an empty field.
 */
import { canadianRefusal, expirationParts, formatCC, formatExpiration, getStyle, judge } from "./cardRules";

/** Types the keys one by one ("<" deletes) and returns the text that the field then shows. */
const typed = (format: (text: string, shown: string) => string, keys: string) =>
  [...keys].reduce((shown, key) => format(key === "<" ? shown.slice(0, -1) : shown + key, shown), "");

// In "4242<" the fourth digit shows "4242-", and the deletion removes just the dash. "9" matches
// no card type yet, so it stays ungrouped.
test.each([
  ["4242424242424242", "4242-4242-4242-4242"],
  ["42424", "4242-4"],
  ["4242<", "4242"],
  ["37828", "3782-8"],
  ["9", "9"],
])("the number %s shows as %s", (keys, shown) => {
  expect(typed(formatCC, keys)).toBe(shown);
});

// "042<3" passes through "04/", "04/2" and "04", and then gets its slash back as "04/3".
test.each([
  ["0427", "04/27"],
  ["04/27", "04/27"],
  ["4/27", "04/27"],
  ["042<", "04"],
  ["042<3", "04/3"],
])("the date %s shows as %s", (keys, shown) => {
  expect(typed(formatExpiration, keys)).toBe(shown);
});

test("autofilled texts get the same format", () => {
  expect(formatCC("4111111111111111", "")).toBe("4111-1111-1111-1111");
  expect(["0430", "04/30", "04/2030", "4/30"].map((text) => formatExpiration(text, ""))).toEqual(
    Array(4).fill("04/30"),
  );
});

test("the processor gets a month without its zero and a whole year", () => {
  expect(expirationParts("04/27")).toEqual({ expirationMonth: "4", expirationYear: 2027 });
  // "12/3" has four characters instead of five, so its year stays empty.
  expect(expirationParts("12/3")).toEqual({ expirationMonth: "12", expirationYear: "" });
});

test("two kinds of card are refused in Canada", () => {
  expect(canadianRefusal("3782-8224-6310-005")).toBe(
    "We do not accept American Express. Please try again with a Visa or Mastercard.",
  );
  expect(canadianRefusal("6011")).toMatch("Discover");
  expect(canadianRefusal("4242")).toBe("");
});

test("a code that is too short is wrong once its field has lost the focus", () => {
  const code = { text: "123", judgement: judge("cvv", "123", 4), codeLength: 4 };
  expect(getStyle("cvv", { ...code, isFocused: true })).toBeUndefined();
  expect(getStyle("cvv", { ...code, isFocused: false })).toMatchObject({ color: "#ff6347" });
});
