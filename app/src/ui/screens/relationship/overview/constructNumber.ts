/** The names of the pictures that spell a count: 999 is "9 9 9", 1204 "1 dot 2 k", and 12345 "1 2 k". */
export const constructNumber = (count = 0) => {
  const digits = [...String(count)];
  if (digits.length <= 3) return digits;
  const thousands = digits.slice(0, -3);
  const hundreds = digits.at(-3) ?? "0";
  const decimal = thousands.length === 1 && hundreds !== "0" ? ["dot", hundreds] : [];
  return [...thousands, ...decimal, "k"];
};
