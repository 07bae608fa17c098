export const isAudibookLibrary = (items: object[]) => items.every((item) => "digitalAssetId" in item);

/** Ids come as numbers from the club and as text from addresses. */
export const isPreviouslyPurchased = (library: (number | string)[], digitalAssetId: number | string) =>
  library.some((id) => String(id) === String(digitalAssetId));
