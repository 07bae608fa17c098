import { useRef, useState } from "react";

/** For a command behind a button: the button spins, and a second press before the next drawing sends nothing. */
export const useBusy = () => {
  const [isBusy, setIsBusy] = useState(false);
  const holds = useRef(false);
  const run = async (operation: () => Promise<void>) => {
    if (holds.current) return;
    holds.current = true;
    setIsBusy(true);
    try {
      await operation();
    } finally {
      holds.current = false;
      setIsBusy(false);
    }
  };
  return { isBusy, run };
};
