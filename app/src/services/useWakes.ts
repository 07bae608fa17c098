import { useEffect, useState } from "react";
import { lifecycle } from "@/platform/lifecycle";

/** Counts how often the app has woken up since the page opened. The closing of a system sheet doesn't count. */
export const useWakes = () => {
  const [wakes, setWakes] = useState(0);
  useEffect(() => {
    let hasSlept = false;
    return lifecycle.subscribe((state) => {
      if (state === "active" && hasSlept) setWakes((count) => count + 1);
      if (state !== "inactive") hasSlept = state === "background";
    });
  }, []);
  return wakes;
};
