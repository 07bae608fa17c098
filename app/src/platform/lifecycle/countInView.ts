import { lifecycle } from ".";

/**
 * Tells each second for how long the member has had the app in view. Hidden, a phone's clock stands still or jumps, and
 * one that is taken up again needs a moment to find its connection: then the count begins anew.
 */
export const countInView = (tell: (seconds: number) => void) => {
  let seconds = 0;
  const restart = () => {
    seconds = 0;
  };
  const unsubscribe = lifecycle.subscribe(restart);
  const clock = setInterval(() => {
    if (lifecycle.current() !== "active") return;
    seconds += 1;
    tell(seconds);
  }, 1000);
  return {
    restart,
    stop: () => {
      unsubscribe();
      clearInterval(clock);
    },
  };
};
