/** "#DCDEE0" and 0.5 give "rgba(220, 222, 224, 0.5)". */
export const hexToRgba = (color: string, alpha: number) => {
  const digits = color.replace("#", "");
  // Needs all six digits: a short form such as "#FFF" would give NaN for blue.
  const channels = [0, 2, 4].map((start) => Number.parseInt(digits.slice(start, start + 2), 16));
  return `rgba(${[...channels, alpha].join(", ")})`;
};
