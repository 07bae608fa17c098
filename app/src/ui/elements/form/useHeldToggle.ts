import { useEffect, useRef, useState } from "react";

/**
 * Keeps the show/hide toggle of an empty password field mounted while the toggle has the focus. When the field loses
 * the focus it isn't known yet what gets it, so the toggle stays for a moment.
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
