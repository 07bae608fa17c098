import { formatDate } from "@/services/formatDate";

/** " on March 05, 2027", with the word that leads to the day; nothing for a date that is missing. */
export const onDay = (date: Parameters<typeof formatDate>[0], word = " on ") => {
  const day = formatDate(date, "UTC:mmmm dd, yyyy");
  return day && word + day;
};
