/** The slug of an audiobook's page on the club's website, as events report it. */
export const getAudiobookURL = (title: string, id: number | string) => {
  const words = title
    .toLowerCase()
    .replace(/<\/?[^>]+(>|$)/g, "")
    .replace(/&.*?;/g, "")
    .replace(/['’&.]/g, "")
    .split(/[^a-z0-9]+/)
    .filter(Boolean);
  return `${words.join("-").slice(0, 80)}-${id}`;
};
