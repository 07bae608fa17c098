/** Cuts a text between two words, so that it fits the limit with its " ...". */
export const truncate = <Text extends string | null | undefined>(text: Text, limit = 100) => {
  if (!text || text.length <= limit) return text;
  const words = text.slice(0, limit - 4).split(" ");
  // The last word may have been cut.
  if (words.at(-1)) words.pop();
  return `${words.join(" ").trim()} ...`;
};
