/** Fills in the fields that a response lacks. The response may also be a string, which has none. */
export const filledIn = <Value extends object>(first: Value, answer: unknown): Value => ({
  ...first,
  ...(typeof answer === "object" && answer),
});
