/** Names the first author. Of the others it only tells that there are some. */
export const truncateAuthors = (authors: string | string[] | null | undefined) => {
  if (!authors?.length) return "";
  const [first, ...others] = String(authors).split(" and ");
  return others.length > 0 ? `by ${first} and...` : `by ${first}`;
};
