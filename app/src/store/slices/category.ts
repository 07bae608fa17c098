export const SET_CATEGORIES = "SET_CATEGORIES";

/** Kept for the server's category list, which nothing loads: categories come through the request queue. */
export const category = (
  state: unknown = null,
  action: { type: typeof SET_CATEGORIES; payload: unknown },
): unknown => (action.type === SET_CATEGORIES ? action.payload : state);
