/*
 * Checks the option tables by their length, first label and last entry, which catches a lost row
 * or a shifted range, and spells out the short month names.
 */
import { FutureYears, Months, MonthsV2, MonthsV3, Provinces, States, Years } from "./optionTables";

test.each([
  ["Months", Months, 13, "", "December", "12"],
  ["MonthsV2", MonthsV2, 13, "", "12 - Dec", "12"],
  ["MonthsV3", MonthsV3, 12, "Jan", "Dec", 12],
  ["Years", Years, 115, "", "1905", 1905],
  ["FutureYears", FutureYears, 13, "2021", "2033", 2033],
  ["States", States, 56, "", "AP", "AP"],
  ["Provinces", Provinces, 13, "AB", "ON", "ON"],
])("%s", (_, table, rows, first, last, value) => {
  // The length includes a blank row: 2018 down to 1905 makes 114 years, and 115 rows.
  expect([table.length, table[0]!.label, table.at(-1)]).toEqual([rows, first, { label: last, value }]);
});

test("short names keep four letters where they need them", () => {
  expect(MonthsV3.map(({ label }) => label).join(" ")).toBe(
    "Jan Feb Mar Apr May June July Aug Sept Oct Nov Dec",
  );
});
