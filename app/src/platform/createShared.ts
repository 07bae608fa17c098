/** A value outside of React. Its functions fit `useSyncExternalStore`: `useSyncExternalStore(value.subscribe, value.get)`. */
export const createShared = <Value>(first: Value) => {
  let value = first;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    /** Calls every listener, also when the value is the same. */
    set: (next: Value) => {
      value = next;
      for (const listener of [...listeners]) listener();
    },
    /** Returns the unsubscribe function. */
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};
