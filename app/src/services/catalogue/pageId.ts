/**
 * The id of a product page from a route's `itemId`: a number, or the last piece of a slug. Links bring any text
 * here, and the id becomes a part of a request, so anything but digits is no page.
 */
export const pageIdOf = (itemId: number | string | null | undefined): string | undefined => {
  const id = String(itemId ?? "")
    .split("-")
    .pop();
  return id && /^\d+$/.test(id) ? id : undefined;
};
