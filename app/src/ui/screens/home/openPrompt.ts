import { appStackOf, navigateTo } from "@/navigation/navigateTo";
import { rootNavigation } from "@/navigation/navigationRef";

/** Prospects and lapsed members have no page for questions: their message is kept for later. */
export const takesPrompts = () =>
  Boolean(appStackOf(rootNavigation.getState())?.routeNames?.includes("PostCycleStack"));

/** Lets the page come to rest before a question opens over it; opens it even when the home is left by then. */
export const openPrompt = (name: "postCycleSurvey" | "birthdayPopup", onRefused?: () => void) => {
  setTimeout(() => {
    if (!navigateTo(rootNavigation, name, { transition: "fadeIn" })) onRefused?.();
  }, 1000);
};
