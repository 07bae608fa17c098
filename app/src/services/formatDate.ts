import dateFormat from "dateformat";

type Moment = Date | string | number | null | undefined;

export const isValidDate = (value: unknown): value is Date =>
  value instanceof Date && !Number.isNaN(value.getTime());

/** None for a date that is missing or cannot be read: the formatter takes the one for today and refuses the other. */
export const validDateFormat = (value: Moment, mask = "UTC:mmmm dS, yyyy") => {
  const date = value === null || value === undefined || value === "" ? undefined : new Date(value);
  return isValidDate(date) ? dateFormat(date, mask) : null;
};

/** As above, with an empty text in place of none. */
export const formatDate = (date: Moment, mask: string) => validDateFormat(date, mask) ?? "";
