import { CommonActions } from "@react-navigation/native";
import { appStackOf } from "@/navigation/navigateTo";
import { navigationRef, rootNavigation } from "@/navigation/navigationRef";

/** Leaves all screens for the first step of the sign-in, which has nothing behind it. Offline there is none. */
export const showEntryStart = () => {
  const app = appStackOf(rootNavigation.getState());
  if (!app?.routeNames?.includes("EntryStack")) return;
  const entry = { name: "EntryStack", state: { routes: [{ name: "entryStart" }] } };
  navigationRef.dispatch({ ...CommonActions.reset({ index: 0, routes: [entry] }), target: app.key });
};
