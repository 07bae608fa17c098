/** An object of a phone's native side, of which the app needs only what `own` does: its other functions do nothing. */
export const nativeObject = <Own extends object>(own: Own): Own =>
  new Proxy(own, {
    get: (_, name) => {
      // By these it would pass for a promise, or for a React element.
      const isReal = name in own || typeof name === "symbol" || name === "then" || name === "$$typeof";
      return isReal ? Reflect.get(own, name) : () => undefined;
    },
  });
