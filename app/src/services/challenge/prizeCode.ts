import { settings } from "@/settings";

const { prefix, tierMarks } = settings.prizeCodes;

/** The promotion under which the prize of a year's tier goes into the box, such as "RC2025A". */
export const prizeCode = (year: number | string, tier: 1 | 2) => `${prefix}${year}${tierMarks[tier]}`;
