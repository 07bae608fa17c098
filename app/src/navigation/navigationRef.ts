import { createNavigationContainerRef, type ParamListBase } from "@react-navigation/native";
import type { AnyNavigation } from "@/navigation/navigateTo";

/** The app's one navigation container, for code that runs outside its screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The container as a starting point for `navigateTo`. */
export const rootNavigation: AnyNavigation = {
  dispatch: (action) => navigationRef.dispatch(action),
  getState: () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined),
  getParent: () => undefined,
};
