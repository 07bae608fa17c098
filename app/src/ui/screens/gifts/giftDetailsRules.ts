import type { GiftPurchase } from "@/types";
import type { SelectEntry } from "@/ui/elements/form/DynamicSelect";
import { validationRegExp } from "@/ui/elements/form/validationRegExp";

export type GiftTextField = "email" | "recipientName" | "senderName";
export type GiftField = GiftTextField | "deliveryDate";

/** In the order in which they are validated: only the first invalid field shows its error. */
export const requiredFields = (method: string | null): GiftField[] => {
  if (method === "card") return ["recipientName", "senderName"];
  if (method === "voucher") return ["email", "recipientName", "senderName"];
  return ["email", "deliveryDate", "recipientName", "senderName"];
};

/** An empty field is validated by the text that it had before, so that clearing it shows no error. */
export const isValidText = (field: GiftTextField, text: string, before = text) =>
  validationRegExp[field === "email" ? "email" : "name"].test((text || before).trim());

export interface CalendarDay {
  year: number;
  /** From 1. */
  month: number;
  day: number;
}

/** The delivery date as a time in UTC, which `startDay` reads in UTC too. In local time it could be another day. */
export const lastSecondOf = ({ year, month, day }: CalendarDay) =>
  new Date(Date.UTC(year, month - 1, day, 23, 59, 59)).toISOString();

export const startDay = (stored: GiftPurchase["recipient"]["deliveryDate"]): CalendarDay => {
  const now = new Date();
  if (!stored) return { year: now.getFullYear(), month: now.getMonth() + 1, day: now.getDate() };
  const date = new Date(stored);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() };
};

export const isTodayOrLater = ({ year, month, day }: CalendarDay) =>
  new Date(year, month - 1, day).getTime() >= new Date().setHours(0, 0, 0, 0);

const daysIn = (month: number) => (month === 2 ? 28 : [4, 6, 9, 11].includes(month) ? 30 : 31);

/** A leap day is never offered. */
export const generateDates = (month: number): SelectEntry[] =>
  Array.from({ length: daysIn(month) }, (_, index) => ({ label: `${index + 1}`, value: `${index + 1}` }));

/** A day past the end of a new month moves to its last one. */
export const withDatePart = (before: CalendarDay, part: keyof CalendarDay, value: number): CalendarDay => {
  const date = { ...before, [part]: value };
  return part === "month" ? { ...date, day: Math.min(date.day, daysIn(value)) } : date;
};
