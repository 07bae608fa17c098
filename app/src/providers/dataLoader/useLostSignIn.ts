import { stored } from "@/services/storedValues";
import { useClubRead } from "@/services/useClubRead";

/**
 * Signs in the member who is remembered on this device, if the start's sign-in got no answer on a bad line: until then
 * they meet the visitors' pages.
 */
export const useLostSignIn = (isWanted: boolean, signIn: () => Promise<boolean>) => {
  const isRemembered = async () => Boolean(await stored.token.read());
  const tryAgain = async () => {
    if (!(await isRemembered()) || (await signIn())) return;
    // A refused sign-in is no longer remembered.
    if (await isRemembered()) throw new Error("The sign-in got no answer");
  };
  useClubRead("signIn", tryAgain, { isWanted, isVital: true });
};
