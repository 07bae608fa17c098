import { MonthString } from "@/services/monthNames";
import type { Cycle } from "@/types";

type Month = Partial<Pick<Cycle, "label" | "description">> | null | undefined;

/** Whether a category holds the selections of the current month. */
export const checkCategoryIsCurrentSelections = (
  name: string | undefined,
  categoryFilter: string | null,
  month: Month,
) => ({
  isCurrentSelections:
    (categoryFilter === "hardcovers" && name === `${month?.label} selections`) ||
    (categoryFilter === "audiobooks" && name === `${month?.description} audio`),
});

/** 1 to 12; 0 when the label names no month. */
export const monthNumber = (month: Month) => MonthString.indexOf(month?.label ?? "") + 1;
