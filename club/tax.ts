/** A made-up but steady sales-tax rate for each postal code. */
export const taxRateOf = (zip = "") => {
  if (!/^\d/.test(zip)) return 0.14;
  return Number((0.055 + (Number(zip.slice(0, 2)) % 7) * 0.005).toFixed(4));
};
