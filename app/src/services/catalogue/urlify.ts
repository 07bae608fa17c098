const longestPath = 80;

/** The last part of a book's address at the club: its title in plain letters, and its number. */
export const urlify = (title: string, id?: number | string | null) => {
  const path = title
    .toLowerCase()
    .replace(/<\/?[^>]+(?:>|$)/g, "")
    .replace(/&.*?;/g, "")
    .replace(/['&.]/g, "")
    .split(/[^a-z0-9]+/)
    .filter(Boolean)
    .join("-")
    .slice(0, longestPath);
  return id ? `${path}-${id}` : path;
};
