import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";
import { appStackOf } from "@/navigation/navigateTo";
import { navigationRef, rootNavigation } from "@/navigation/navigationRef";

/** Whoever has signed in and gone on finds no way back to the steps of the sign-in. */
export const forgetEntry = () => {
  const app = appStackOf(rootNavigation.getState());
  const routes = app?.routes.filter(({ name }) => name !== "EntryStack") ?? [];
  const isInEntry = app?.routes[app.routes.length - 1]?.name === "EntryStack";
  if (!app || isInEntry || routes.length === app.routes.length) return;
  navigationRef.dispatch({
    ...CommonActions.reset({ index: routes.length - 1, routes } as PartialState<NavigationState>),
    target: app.key,
  });
};
