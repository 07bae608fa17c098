import { useRef, useState } from "react";

/**
 * For a command behind a button: the button spins, and a second press is ignored, even before the next render. A
 * command that ends in another function than it began calls `begin`, which returns false while another one runs, and
 * `end`.
 */
export const useBusy = () => {
  const [isBusy, setIsBusy] = useState(false);
  const holds = useRef(false);
  const begin = () => {
    if (holds.current) return false;
    holds.current = true;
    setIsBusy(true);
    return true;
  };
  const end = () => {
    holds.current = false;
    setIsBusy(false);
  };
  const run = async (operation: () => Promise<void>) => {
    if (!begin()) return;
    try {
      await operation();
    } finally {
      end();
    }
  };
  return { isBusy, run, begin, end };
};
