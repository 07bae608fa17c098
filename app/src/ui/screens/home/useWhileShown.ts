import { useState } from "react";

/** The value as it last was while shown: a sheet keeps its words until it has slid out. */
export const useWhileShown = <T>(isShown: boolean, value: T) => {
  const [held, setHeld] = useState(value);
  if (!isShown) return held;
  if (held !== value) setHeld(value);
  return value;
};
