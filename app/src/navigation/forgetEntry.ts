import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";
import { appStackOf } from "@/navigation/navigateTo";
import { navigationRef, rootNavigation } from "@/navigation/navigationRef";

/**
 * Whoever has signed in and gone on finds no way back to the steps of the sign-in: the member's own first
 * screen takes their place.
 */
export const forgetEntry = () => {
  const app = appStackOf(rootNavigation.getState());
  const names = app?.routes.map(({ name }) => name) ?? [];
  if (!app || !names.includes("EntryStack") || names[names.length - 1] === "EntryStack") return;
  const routes = app.routes.filter(({ name }) => name !== "EntryStack");
  // Right after a sign-in the screens can still be those of a visitor, which begin with the entry.
  const first = app.routeNames?.find((name) => name !== "EntryStack");
  if (first && !names.includes(first)) routes.unshift({ name: first });
  navigationRef.dispatch({
    ...CommonActions.reset({ index: routes.length - 1, routes } as PartialState<NavigationState>),
    target: app.key,
  });
};
