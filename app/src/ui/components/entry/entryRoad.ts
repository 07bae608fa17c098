import { navigationRef } from "@/navigation/navigationRef";
import type { RouteName } from "@/navigation/routeNames";
import { useAppSelector } from "@/store";
import type { Account } from "@/types";

type Destination = { name: RouteName; params?: Record<string, unknown> };

const plainRoad = {
  start: "entryStart",
  password: "enterPassword",
  name: "enterAccountInfo",
} as const satisfies Record<string, RouteName>;

const giftRoad = {
  start: "giftEntryStart",
  password: "giftEnterPassword",
  name: "giftEnterAccountInfo",
} as const satisfies Record<string, RouteName>;

const fadeIn = { transition: "fadeIn" } as const;

/** The routes of the entry steps: somebody who redeems a gift takes them inside the redemption. */
export const useEntryRoad = () => {
  const isGift = useAppSelector((state) => state.entryPoint === "giftRedeem");
  return {
    isGift,
    ...(isGift ? giftRoad : plainRoad),
    /** Navigation parameters for the steps, which fade in during a gift's redemption. */
    params: isGift ? fadeIn : undefined,
  };
};

const stepsBeforeName: readonly string[] = [
  "welcome",
  plainRoad.start,
  plainRoad.password,
  giftRoad.start,
  giftRoad.password,
];

/** Whether the member has already left `stepsBeforeName`. A late response must not navigate them back. */
export const hasMovedOn = () =>
  navigationRef.isReady() && !stepsBeforeName.includes(navigationRef.getCurrentRoute()?.name ?? "");

const isGiftDueToConvert = ({ credits }: Account) => typeof credits === "number" && credits < 3;

/** The screen for a member who has just logged in, by the account's policy; undefined for types that have none. */
export const destinationAfterLogin = (account: Account, isGift = false): Destination | undefined => {
  const { type, subType } = account.policy ?? {};
  const home: Destination = { name: "MainTabNavigator", params: { screen: "darire" } };

  if (type === "Lead" || (type === "User" && !account.lastName)) {
    return isGift ? { name: giftRoad.name, params: fadeIn } : { name: plainRoad.name };
  }
  if (type === "Rejoin" && subType === "CC Fail") {
    return { name: "RejoinStack", params: { screen: "ccFailRejoin", params: { showHeader: true } } };
  }
  if (isGift && (type === "Member" || type === "User" || type === "Rejoin")) return { name: "giftEnterCode" };
  if (type === "Member" || type === "User") {
    if (subType !== "Gift") return home;
    if (account.renewalPlan) return { name: "AccountStack", params: { screen: "giftRejoinReview" } };
    if (!isGiftDueToConvert(account)) return home;
    // The root stack holds this screen for members only.
    return type === "Member"
      ? { name: "giftConvert" }
      : { name: "AccountStack", params: { screen: "giftConvert" } };
  }
  if (type === "Rejoin") {
    if (subType === "Pause" || subType === "Grace Period") return home;
    return { name: "RejoinStack", params: { screen: "rejoin" } };
  }
  return undefined;
};
