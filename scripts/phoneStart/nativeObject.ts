/** A fake native object with the functions in `own`. All others exist too, but do nothing. */
export const nativeObject = <Own extends object>(own: Own): Own =>
  new Proxy(own, {
    get: (_, name) => {
      // With functions of these names it would count as a promise, or as a React element.
      const isReal = name in own || typeof name === "symbol" || name === "then" || name === "$$typeof";
      return isReal ? Reflect.get(own, name) : () => undefined;
    },
  });
