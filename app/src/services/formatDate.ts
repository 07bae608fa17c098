import dateFormat from "dateformat";

type Moment = Date | string | number | null | undefined;

export const isValidDate = (value: unknown): value is Date =>
  value instanceof Date && !Number.isNaN(value.getTime());

/**
 * Returns null for a missing or unreadable date: `dateFormat` would take the first for today, and throw at the second.
 */
export const validDateFormat = (value: Moment, mask = "UTC:mmmm dS, yyyy") => {
  const date = value === null || value === undefined || value === "" ? undefined : new Date(value);
  return isValidDate(date) ? dateFormat(date, mask) : null;
};

/** As above, but returns an empty text instead of null. */
export const formatDate = (date: Moment, mask: string) => validDateFormat(date, mask) ?? "";
