/** A made-up but steady sales-tax rate for each postal code. */
export const taxRateOf = (zip = "") => {
  const area = /^\d/.test(zip) ? Number(zip.slice(0, 2)) : 0;
  return area ? Number((0.04 + (area % 10) * 0.005).toFixed(4)) : 0.13;
};
