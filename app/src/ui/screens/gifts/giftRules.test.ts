/*
 * Checks the pure rules behind the gift screens without rendering anything: arrival dates,
 * delivery texts, the calendar day of a gift, names, landing pages, savings and the choice of
 * plans. The tables pair inputs with worked results, mostly at the borders where a rule changes.
 */
import type { FeaturesByName } from "@/services/features/useAppFeatures";
import type { Plan } from "@/types";
import { describeMethod, getBusinessDays } from "./deliveryMethods";
import { isTodayOrLater, isValidText, lastSecondOf, startDay, withDatePart } from "./giftDetailsRules";
import { giftPageFor } from "./giftPage";
import { yearlySavings } from "./JoinPlanSelectButton";
import { chooseGiftPlans } from "./useGiftPlans";

// The tenth of August 2025 is a Sunday.
test.each([
  [10, 4, 8],
  [11, 3, 7],
  [12, 3, 7],
  [13, 5, 7],
  [14, 5, 7],
  [15, 5, 7],
  [16, 5, 9],
])("a card ordered on August %i arrives between %i and %i days later", (day, earliest, latest) => {
  // Months count from 0, so 7 is August.
  const today = new Date(2025, 7, day, 12);
  // Subtracting days of the month works because every result stays in August; the latest is the
  // 16th plus 9, the 25th.
  const daysOn = (count: number) => getBusinessDays(count, today).getDate() - day;
  expect([daysOn(3), daysOn(5)]).toEqual([earliest, latest]);
});

test("the holidays' warning about mailed cards comes before that of Mother's Day", () => {
  // The Mother's Day feature is active throughout; only the holiday feature's status varies, which
  // shows both its precedence and that "Beta" leaves it off.
  const on = (status: string): FeaturesByName => ({
    "Gift Card Copy": { feature: "Gift Card Copy", status },
    "MD Gift Card Delay Message": { feature: "MD Gift Card Delay Message", status: "Active" },
  });
  expect(describeMethod("card", on("Active"))).toContain("Christmas");
  expect(describeMethod("card", on("Beta"))).toContain("Mother’s Day");
  expect(describeMethod("card", {})).toContain("luxe card");
});

test("a gift keeps its calendar day in every time zone", () => {
  const day = { year: 2026, month: 1, day: 9 };
  expect(lastSecondOf(day)).toBe("2026-01-09T23:59:59.000Z");
  expect(startDay(lastSecondOf(day))).toEqual(day);
});

test("only days to come can be chosen, and a day past the month's end moves into it", () => {
  // The clock stands at three in the afternoon, so the 10th passes only because it is compared
  // with the start of today and not with the present moment.
  jest.useFakeTimers({ now: new Date(2025, 5, 10, 15) });
  expect(startDay(null)).toEqual({ year: 2025, month: 6, day: 10 });
  expect(isTodayOrLater({ year: 2025, month: 6, day: 10 })).toBe(true);
  expect(isTodayOrLater({ year: 2025, month: 6, day: 9 })).toBe(false);
  // 2028 is a leap year, yet February still ends at 28 here.
  expect(withDatePart({ year: 2028, month: 1, day: 31 }, "month", 2).day).toBe(28);
  jest.useRealTimers();
});

test.each([
  ["Zoë", true],
  ["Anne-Marie Reader", true],
  ["J", false],
  ["Jo  Reader", false],
])("the name %p", (name, isValid) => {
  expect(isValidText("recipientName", name)).toBe(isValid);
});

test("the landing page of the theme, else the usual one", () => {
  // Theme 5 is on no page and falls back to the page that lists theme 1. The null entry and the
  // null themeIds must be passed over without an error.
  const pages = [{ themeIds: [1, 2] }, { themeIds: null }, { themeIds: [4] }, null];
  expect([giftPageFor(pages, 4), giftPageFor(pages, 5), giftPageFor(null, 1)]).toEqual([
    pages[2],
    pages[0],
    {},
  ]);
});

test.each([
  [12, 180, 60, 60],
  [12, 179.88, 59.97, 60],
  [12, 179.5, 59.97, 61],
  [12, 300, 60, 0],
  [24, 300, 60, 0],
])("a plan of %i months for $%d saves, against three for $%d, $%i", (cycles, price, shortest, saved) => {
  // The rows give a three-month price, so it is divided by 3. For 59.97 a year costs 239.88; less
  // 179.5 that is 60.38, rounded up to 61.
  expect(yearlySavings(cycles, price, shortest / 3)).toBe(saved);
});

test("the second variant mixes the two sets of plans, and leaves out what a set lacks", () => {
  const plans = (first: number, ...names: string[]) =>
    names.map((name, i) => ({ id: first + i, name }) as Plan);
  const usual = plans(1, "3-Book", "6-Book", "12-Book");
  const ids = (exp120: number, later: Plan[]) => chooseGiftPlans(exp120, usual, later).map(({ id }) => id);
  // The later set has the ids 4 to 6, so the result shows its first and last plans around the
  // usual "6-Book".
  expect(ids(2, plans(4, "3-Book", "6-Book", "12-Book"))).toEqual([4, 2, 6]);
  expect(ids(2, plans(4, "12-Book"))).toEqual([2, 4]);
  expect(ids(1, plans(4, "3-Book"))).toEqual([4]);
});
