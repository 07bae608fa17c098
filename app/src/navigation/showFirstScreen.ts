import { CommonActions } from "@react-navigation/native";
import { appStackOf } from "@/navigation/navigateTo";
import { navigationRef, rootNavigation } from "@/navigation/navigationRef";

/**
 * Takes a member who was signed in again on the welcome page to their first screen. The welcome page is also among the
 * members' screens, so they would stay on it. Any other page in front stays.
 */
export const showFirstScreen = () => {
  if (!navigationRef.isReady() || navigationRef.getCurrentRoute()?.name !== "welcome") return;
  const app = appStackOf(rootNavigation.getState());
  const first = app?.routeNames?.[0];
  if (!first || first === "EntryStack") return;
  navigationRef.dispatch({
    ...CommonActions.reset({ index: 0, routes: [{ name: first }] }),
    target: app.key,
  });
};
