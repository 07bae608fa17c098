import { useEffect, useRef, useState } from "react";

/**
 * Keeps the toggle of an empty password field while it has the focus itself. As the field loses the focus
 * nobody knows yet what gets it, so the toggle waits for a moment.
 */
export const useHeldToggle = () => {
  const [isHeld, setIsHeld] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  return {
    isHeld,
    hold: () => {
      setIsHeld(true);
      leaving.current = setTimeout(() => setIsHeld(false), 0);
    },
    keep: () => {
      clearTimeout(leaving.current);
      setIsHeld(true);
    },
    release: () => setIsHeld(false),
  };
};
