import { useState } from "react";
import { accountApi } from "@/api/accountApi";
import { forgetEntry } from "@/navigation/forgetEntry";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { device } from "@/platform/device";
import { Klaviyo } from "@/platform/nativeBridges";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { isProspect } from "@/services/account/accountRules";
import { atMost } from "@/services/atMost";
import { logger } from "@/services/logger";
import { useBusy } from "@/services/useBusy";
import { useLatest } from "@/services/useLatest";
import { useAppSelector } from "@/store";
import type { Account } from "@/types";
import { destinationAfterLogin, hasMovedOn, useEntryRoad } from "@/ui/components/entry/entryRoad";

/** The sign-in also loads the saved card. The next screen waits no longer than this for it. */
const CARD_SECONDS = 3;

/**
 * State and actions of the log-in step. The password logs a member in. A prospect without one stores it first, and
 * gets a user account with it.
 */
export const useEntryLogin = () => {
  const { account, setLogin, updateAccount, createUserAccount } = useAccount();
  const { countryHeader } = useRegion();
  const { navigate } = useAppNavigation();
  const road = useEntryRoad();
  const typedEmail = useAppSelector((state) => state.tempData?.email);
  const { isBusy, run } = useBusy();
  const [error, setError] = useState("");
  const latestAccount = useLatest(account);

  const email = typedEmail || account?.email;
  const isOwnAddress = email?.toLowerCase() === account?.email?.toLowerCase();
  const hasIdentity = Boolean(account?.hasPassword || typedEmail);
  // Storing a password changes `account` while `enter` still runs. The page must not change its form before the end.
  const [isLogin, setIsLogin] = useState(hasIdentity);
  if (!isBusy && isLogin !== hasIdentity) setIsLogin(hasIdentity);

  const logIn = async (password: string) => {
    const answer = await accountApi.login({
      email: email ?? "",
      password,
      fbId: null,
      fbToken: null,
      rememberMe: "true",
    });
    await atMost(CARD_SECONDS, setLogin(answer));
    if (device.platform !== "ios" && answer.account.email) Klaviyo?.setEmailForKlaviyo(answer.account.email);
    return answer.account;
  };

  const leaveFor = (member: Account) => {
    const destination = destinationAfterLogin(member, road.isGift);
    if (!destination || hasMovedOn()) return;
    navigate(destination.name, destination.params);
    forgetEntry();
  };

  const becomeUser = (prospect: Partial<Account> & { password?: string }) =>
    createUserAccount(
      { ...prospect, countryCode: countryHeader },
      () => {
        if (!hasMovedOn()) navigate(road.name, road.params);
      },
      (message) => logger.warn(`The prospect did not become a user: ${message}`),
    );

  const storePassword = async (password: string) => {
    let failure: string | undefined;
    await updateAccount({ ...account, password }, undefined, (message) => {
      failure = message;
    });
    if (failure !== undefined) throw new Error(failure || "Oops, something went wrong!");
  };

  const enter = async (password: string) => {
    try {
      if (!isProspect(account) || !isOwnAddress) {
        leaveFor(await logIn(password));
      } else if (account?.hasPassword) {
        // The page says "log in", so the password is checked before anything is changed.
        const prospect = await logIn(password);
        if (isProspect(prospect)) await becomeUser(prospect);
        leaveFor(prospect);
      } else {
        await storePassword(password);
        await becomeUser({ ...latestAccount.current });
        // Tried twice: without this sign-in, the app wouldn't know the new user at its next start.
        leaveFor(await logIn(password).catch(() => logIn(password)));
      }
      setError("");
    } catch (failure) {
      logger.warn("The log-in step failed", failure);
      setError((failure as Error).message);
    }
  };
  const submit = (password: string) => {
    if (email) void run(() => enter(password));
    else navigate(road.start);
  };

  return { email, isLogin, isBusy, error, clearError: () => setError(""), submit };
};
