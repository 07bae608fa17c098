/** An answer may lack fields, or be a text. */
export const filledIn = <Value extends object>(first: Value, answer: unknown): Value => ({
  ...first,
  ...(typeof answer === "object" && answer),
});
