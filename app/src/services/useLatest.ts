import { useInsertionEffect, useRef } from "react";

/** A ref to the value of the last render, for asynchronous tasks that need the current value after a wait. */
export const useLatest = <T>(value: T) => {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
};
