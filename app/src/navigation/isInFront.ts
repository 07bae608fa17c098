import { appStackOf } from "@/navigation/navigateTo";
import { rootNavigation } from "@/navigation/navigationRef";
import type { RootScreen } from "@/navigation/routes";

/** Whether this screen of the root stack is the one that the member looks at. */
export const isInFront = (name: RootScreen) =>
  appStackOf(rootNavigation.getState())?.routes.at(-1)?.name === name;
