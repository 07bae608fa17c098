import { type DependencyList, useEffect } from "react";

/**
 * Runs an asynchronous task at mount and whenever a dependency has changed. When it completes with a function,
 * that function is called, unless the component has gone or a newer run has begun meanwhile.
 */
export const useAsyncEffect = (task: () => Promise<unknown>, dependencies: DependencyList) => {
  useEffect(() => {
    let isSuperseded = false;
    void task().then((result) => {
      if (!isSuperseded && typeof result === "function") result();
    });
    return () => {
      isSuperseded = true;
    };
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  }, dependencies);
};
