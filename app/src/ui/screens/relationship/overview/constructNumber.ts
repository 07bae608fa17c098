/** The pictures that write a count: a digit each, and from a thousand on "k", with one decimal below ten thousand. */
export const constructNumber = (count = 0) => {
  const digits = [...String(count)];
  if (digits.length <= 3) return digits;
  const thousands = digits.slice(0, -3);
  const hundreds = digits.at(-3) ?? "0";
  const decimal = thousands.length === 1 && hundreds !== "0" ? ["dot", hundreds] : [];
  return [...thousands, ...decimal, "k"];
};
