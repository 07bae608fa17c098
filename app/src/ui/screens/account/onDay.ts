import { formatDate } from "@/services/formatDate";

/** The date with `word` before it, such as " on March 05, 2027". Nothing if there is no date. */
export const onDay = (date: Parameters<typeof formatDate>[0], word = " on ") => {
  const day = formatDate(date, "UTC:mmmm dd, yyyy");
  return day && word + day;
};
