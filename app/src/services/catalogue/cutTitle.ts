/** Shortens a title to whole words; a title within the limit stays as it is. */
export const cutTitle = (title: string, limit: number) => {
  if (title.length <= limit) return title;
  const start = title.slice(0, limit - 4);
  const lastBlank = start.lastIndexOf(" ");
  return `${(lastBlank < 0 ? start : start.slice(0, lastBlank)).trim()} ...`;
};
