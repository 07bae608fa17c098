import { appStackOf, navigateTo } from "@/navigation/navigateTo";
import { rootNavigation } from "@/navigation/navigationRef";

/** Prospects and lapsed members have no screens for prompts: their message must stay unseen until they do. */
export const takesPrompts = () =>
  Boolean(appStackOf(rootNavigation.getState())?.routeNames?.includes("PostCycleStack"));

/** Opens a prompt after a second, when the page has settled, even if the member has left the home by then. */
export const openPrompt = (name: "postCycleSurvey" | "birthdayPopup", onRefused?: () => void) => {
  setTimeout(() => {
    if (!navigateTo(rootNavigation, name, { transition: "fadeIn" })) onRefused?.();
  }, 1000);
};
