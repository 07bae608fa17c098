export const SET_TRACK = "SET_TRACK";

/** Kept for the server's track record, which nothing loads. */
export const track = (
  state: unknown = null,
  action: { type: typeof SET_TRACK; payload: unknown },
): unknown => (action.type === SET_TRACK ? action.payload : state);
