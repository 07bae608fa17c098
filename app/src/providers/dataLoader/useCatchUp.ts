import { useRef } from "react";
import type { useClubLoad } from "@/providers/dataLoader/useClubLoad";
import { useRetryInView } from "@/providers/dataLoader/useRetryInView";
import { readLost } from "@/services/clubReads";
import { isRefusedSignIn } from "@/services/outcome";
import { stored } from "@/services/storedValues";

/**
 * Returns `catchUp`, which signs the member of an open app in again and loads the month. Only the newest call
 * goes on. It resolves to false if nobody is signed in, or if it was given up.
 */
export const useCatchUp = ({ signIn, loadFor }: ReturnType<typeof useClubLoad>) => {
  const retryInView = useRetryInView();
  const calls = useRef(0);

  return async () => {
    const call = ++calls.current;
    const token = await stored.token.read();
    const isWanted = async () => call === calls.current && (await stored.token.read()) === token;

    let isSignedIn = false;
    let isAnswered = false;
    let isLoaded = false;
    const attempt = async () => {
      let failure: unknown;
      // Once the club has answered the sign-in, only the load is repeated. An accepted sign-in replaces the account and
      // counts as an opening of the app, a rejected one leads to the welcome page.
      if (!isAnswered) {
        ({ isSignedIn, failure } = await signIn());
        isAnswered = !failure || isRefusedSignIn(failure);
      }
      await loadFor(isSignedIn);
      if (!isAnswered) throw failure;
      isLoaded = true;
    };
    await retryInView(attempt, isWanted);
    if (!isSignedIn || !isLoaded) return false;
    void readLost();
    return true;
  };
};
