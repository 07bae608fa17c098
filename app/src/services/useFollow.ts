import { useEffect, useEffectEvent } from "react";

/**
 * Runs the action after the first render and whenever one of these values changes. Other values that the action reads
 * are current, but their changes don't run it.
 */
export const useFollow = (values: readonly unknown[], action: () => void) => {
  const act = useEffectEvent(action);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what is followed
  useEffect(() => void act(), values);
};
