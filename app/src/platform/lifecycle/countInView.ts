import { lifecycle } from ".";

/**
 * Reports each second for how long the app has been in view. The count restarts after time in the background: timers
 * stop or jump there, and a phone that wakes needs a moment to reconnect.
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
