import { lifecycle } from ".";

/**
 * Counts time that the member has the app in view: hidden, a phone's clock stands still, or jumps when it is taken up
 * again. Yields the call that ends it.
 */
export const eachSecondInView = (tick: () => void) => {
  const clock = setInterval(() => lifecycle.current() === "active" && tick(), 1000);
  return () => clearInterval(clock);
};
