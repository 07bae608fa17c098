import type { Cycle } from "@/types";
import { MonthString } from "../../app/src/services/monthNames";

/** June 2025 is cycle 130; every month before or after it counts on from there. */
const FIRST = { id: 130, month: 2025 * 12 + 5 };

/** A month, counted from a known cycle. If a test renumbers the current cycle, the others follow. */
export const cycleFrom = (known: Cycle, id: number): Cycle => {
  const start = new Date(known.startDate);
  const month = new Date(Date.UTC(start.getUTCFullYear(), start.getUTCMonth() + id - known.id, 1));
  const label = MonthString[month.getUTCMonth()]!;
  return { id, label, startDate: month.toISOString(), description: `${label} ${month.getUTCFullYear()}` };
};

export const cycleOf = (day: Date): Cycle => {
  const id = FIRST.id + day.getUTCFullYear() * 12 + day.getUTCMonth() - FIRST.month;
  return cycleFrom({ id, label: "", startDate: day.toISOString() }, id);
};

/** A year of past months, the current one and the next. */
export const cyclesAround = (current: Cycle): Cycle[] =>
  Array.from({ length: 14 }, (_, index) => cycleFrom(current, current.id - 12 + index));
