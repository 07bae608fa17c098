import { CommonActions } from "@react-navigation/native";
import { appStackOf } from "@/navigation/navigateTo";
import { navigationRef, rootNavigation } from "@/navigation/navigationRef";

/**
 * Replaces all screens with the first step of the sign-in, so that Back leads nowhere. Does nothing offline, when there
 * is no sign-in.
 */
export const showEntryStart = () => {
  const app = appStackOf(rootNavigation.getState());
  if (!app?.routeNames?.includes("EntryStack")) return;
  const entry = { name: "EntryStack", state: { routes: [{ name: "entryStart" }] } };
  navigationRef.dispatch({ ...CommonActions.reset({ index: 0, routes: [entry] }), target: app.key });
};
