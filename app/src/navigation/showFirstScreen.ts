import { CommonActions } from "@react-navigation/native";
import { appStackOf } from "@/navigation/navigateTo";
import { navigationRef, rootNavigation } from "@/navigation/navigationRef";

/**
 * The welcome page belongs to the members' screens too, so a member who is signed in again while it is in front
 * would stay there. Nobody who has gone further is moved.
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
