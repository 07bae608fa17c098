import { useEffect, useRef } from "react";
import { lifecycle } from "@/platform/lifecycle";
import { growingPauses, retryWhile } from "@/providers/dataLoader/retryWhile";
import { isRefusedSignIn } from "@/services/outcome";

/**
 * Returns a function that retries until the open app has the month: otherwise it would go on selling last month's books.
 * It ends in the background, since the app loads anew when it wakes, and if the club rejects the sign-in: each further
 * rejection would take the member back to the welcome page.
 */
export const useRetryInView = () => {
  // Android may keep the process after the screens have gone.
  const isOnScreen = useRef(false);
  useEffect(() => {
    isOnScreen.current = true;
    return () => {
      isOnScreen.current = false;
    };
  }, []);

  return (attempt: () => Promise<void>, isWanted: () => boolean | Promise<boolean>) =>
    retryWhile(
      attempt,
      (failure) =>
        !isRefusedSignIn(failure) && isOnScreen.current && lifecycle.current() !== "background" && isWanted(),
      growingPauses(),
    );
};
