/*
 * Builds the lists of options for select fields, mostly from compact sources: codes split from a
 * string, month names and ranges of years. The lists differ in ways that matter to their users:
 * `Months` and `MonthsV2` hold texts such as "1", while `MonthsV3` and the years hold numbers.
 */
import { MonthString } from "@/services/monthNames";
import type { SelectEntry } from "./pickerItems";

export { MonthString };

/**
 * Its null value makes `pickerItems` treat it as the prompt. Several tables share this one object,
 * so changing it in place would change them all.
 */
const blank: SelectEntry = { label: "", value: null };
const code = (value: string): SelectEntry => ({ label: value, value });
const year = (value: number): SelectEntry => ({ label: String(value), value });

export const Countries: SelectEntry[] = [
  { label: "US", value: "US" },
  { label: "Canada", value: "CA" },
];

const stateCodes =
  "AK AL AR AZ CA CO CT DC DE FL GA HI IA ID IL IN KS KY LA MA MD ME MI MN MO MS MT NC ND NE NH NJ NM NV NY " +
  "OH OK OR PA PR RI SC SD TN TX UT VA VT WA WI WV WY AA AE AP";
export const States: SelectEntry[] = [blank, ...stateCodes.split(" ").map(code)];

export const Provinces: SelectEntry[] = "AB NB BC NS NT PE SK MB QC NL YT NU ON".split(" ").map(code);

export const Months: SelectEntry[] = [
  blank,
  ...MonthString.map((label, index) => ({ label, value: String(index + 1) })),
];

/** Three letters, except "June", "July" and "Sept". */
const shortNames = MonthString.map((name) => name.slice(0, /^(June|July|Sept)/.test(name) ? 4 : 3));

export const MonthsV2: SelectEntry[] = [
  blank,
  ...shortNames.map((name, index) => ({
    label: `${String(index + 1).padStart(2, "0")} - ${name}`,
    value: String(index + 1),
  })),
];

export const MonthsV3: SelectEntry[] = shortNames.map((label, index) => ({ label, value: index + 1 }));

/** Years of birth, the latest first. */
export const Years: SelectEntry[] = [
  blank,
  ...Array.from({ length: 2018 - 1905 + 1 }, (_, index) => year(2018 - index)),
];

/**
 * Both ends are included, hence the `+ 1`: 13 years. With no blank entry, `pickerItems` adds a
 * prompt.
 */
export const FutureYears: SelectEntry[] = Array.from({ length: 2033 - 2021 + 1 }, (_, index) =>
  year(2021 + index),
);
