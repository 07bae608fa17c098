import { checkIsLitMagLaunchMonth } from "@/services/account/accountRules";
import { roundToDecimal } from "./prices";

/** Every odd cycle brings out an issue, which the even one after it keeps; cycle 113 had the first. */
export const getLitMagIssueNumberFromCycleId = (cycleId: number) => Math.floor((cycleId - 113) / 2) + 1;

/** A subscription that begins with an introductory issue goes on with the next cycle that brings one out. */
export const getLitMagSubIntroStartCycleId = (currentCycleId: number) =>
  currentCycleId + (checkIsLitMagLaunchMonth(currentCycleId).isLitMagLaunchMonth ? 2 : 1);

export const getLitMagPricePerIssue = (price: number, issues: number) => roundToDecimal(price / issues);
