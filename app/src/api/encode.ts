/** A value that no encoding makes safe. */
export class RefusedValueError extends Error {
  constructor() {
    super("That value is not valid. Please try again.");
    this.name = "RefusedValueError";
  }
}

/**
 * The functions of the endpoints encode every value that they put into a URL; neither their callers nor the client
 * do. Otherwise a typed text or a link could change which endpoint is requested.
 */
export const queryValue = (value: unknown) => encodeURIComponent(String(value));

/** One segment of a path. Refuses "." and "..", which URLs resolve even when they are encoded. */
export const pathSegment = (value: unknown) => {
  const text = String(value);
  if (text === "." || text === "..") throw new RefusedValueError();
  return encodeURIComponent(text);
};

export const valueList = (values: readonly unknown[]) => values.map(queryValue).join(",");
