import dateFormat from "dateformat";

/** Empty for a date that is missing or cannot be read: the formatter takes the one for today and refuses the other. */
export const formatDate = (date: Date | string | null | undefined, mask: string) => {
  const moment = date ? new Date(date) : undefined;
  return moment && !Number.isNaN(moment.getTime()) ? dateFormat(moment, mask) : "";
};
