import { stored } from "@/services/storedValues";
import { useClubRead } from "@/services/useClubRead";

/**
 * Retries the sign-in with the stored token if that of the start got no response on a bad connection. Until it
 * succeeds, the member sees the visitors' pages.
 */
export const useLostSignIn = (isWanted: boolean, signIn: () => Promise<boolean>) => {
  const isRemembered = async () => Boolean(await stored.token.read());
  const tryAgain = async () => {
    if (!(await isRemembered()) || (await signIn())) return;
    // After a rejected sign-in the token is no longer stored, and there is nothing to retry.
    if (await isRemembered()) throw new Error("The sign-in got no answer");
  };
  useClubRead("signIn", tryAgain, { isWanted, isVital: true });
};
