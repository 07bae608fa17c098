/** A value that no encoding makes safe. */
export class RefusedValueError extends Error {
  constructor() {
    super("That value is not valid. Please try again.");
    this.name = "RefusedValueError";
  }
}

/**
 * Endpoint operations encode every value that they join to an address; neither their callers nor the client
 * do. What a member types, or a link carries, can so never change which endpoint is asked.
 */
export const queryValue = (value: unknown) => encodeURIComponent(String(value));

/** One piece of a path. "." and ".." are refused: addresses resolve them however they are encoded. */
export const pathSegment = (value: unknown) => {
  const text = String(value);
  if (text === "." || text === "..") throw new RefusedValueError();
  return encodeURIComponent(text);
};

export const valueList = (values: readonly unknown[]) => values.map(queryValue).join(",");
