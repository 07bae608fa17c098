import { useInsertionEffect, useRef } from "react";

/** The values of the last drawing, for tasks that go on after they have waited. */
export const useLatest = <T>(value: T) => {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
};
