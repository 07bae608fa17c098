export const SET_GENRES = "SET_GENRES";

/** Kept for the server's genre list, which nothing loads. */
export const genre = (
  state: unknown = null,
  action: { type: typeof SET_GENRES; genres: unknown },
): unknown => (action.type === SET_GENRES ? action.genres : state);
