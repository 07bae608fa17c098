import { useEffect, useEffectEvent } from "react";
import { Spinner } from "@/ui/elements/shared/Spinner";

const FIRST_RETRY = 4000;

/** A spinner for data that a page can't do without. Repeats the read at growing intervals until it is unmounted. */
export const RetryingSpinner = ({ readAgain, top = 80 }: { readAgain: () => void; top?: number }) => {
  const read = useEffectEvent(readAgain);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const retryAfter = (delay: number) => {
      timer = setTimeout(() => {
        read();
        retryAfter(2 * delay);
      }, delay);
    };
    retryAfter(FIRST_RETRY);
    return () => clearTimeout(timer);
  }, []);
  return <Spinner size="large" top={top} />;
};
