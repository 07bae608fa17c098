import { useEffect, useEffectEvent } from "react";

/**
 * Runs the action once, and again with each change of these values alone. Whatever else it reads is the newest, and
 * starts nothing.
 */
export const useFollow = (values: readonly unknown[], action: () => void) => {
  const act = useEffectEvent(action);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what is followed
  useEffect(() => void act(), values);
};
