/** Fills in the fields that an answer lacks. The answer may also be a string, which has none. */
export const filledIn = <Value extends object>(first: Value, answer: unknown): Value => ({
  ...first,
  ...(typeof answer === "object" && answer),
});
