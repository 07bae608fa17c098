import { appPath, linkTarget } from "@/navigation/linkTarget";
import { navigateTo } from "@/navigation/navigateTo";
import { rootNavigation } from "@/navigation/navigationRef";
import { appEmitter } from "@/services/appEmitter";
import { store } from "@/store";
import { selectHasTiers } from "@/store/slices/ui";

let isOpen = false;
let held: string | undefined;

const follow = (path: string) => {
  const target = linkTarget(path, selectHasTiers(store.getState()));
  if (!target) return;
  appEmitter.emit("leaveSheets", {});
  navigateTo(rootNavigation, target.name, target.params);
};

/**
 * The one way by which a link, from outside or from the club's own content, reaches its screen. It never leaves
 * the app: another app could answer the scheme, and a link may carry a secret. Yields false for an address
 * that is not the app's; a path that leads nowhere changes nothing.
 */
export const openLink = (link: string): boolean => {
  const path = appPath(link);
  if (path === undefined) return false;
  if (isOpen) follow(path);
  else held = path;
  return true;
};

/**
 * Lets links through once the member's screens are mounted. A link that arrives earlier is kept until then. Returns
 * whether there was one.
 */
export const setLinksOpen = (open: boolean): boolean => {
  isOpen = open;
  if (!open || held === undefined) return false;
  const path = held;
  held = undefined;
  follow(path);
  return true;
};
