import { getStateFromPath } from "@react-navigation/native";
import { linkingConfig } from "@/navigation/linkingConfig";
import { linkParams } from "@/navigation/linkParams";
import type { RouteName } from "@/navigation/routes";
import { settings } from "@/settings";

export interface LinkTarget {
  name: RouteName;
  params: Record<string, unknown> | undefined;
}

/** A title with its id, such as "the-salt-road-1401". */
const bookSlug = /^[a-z-]+-\d{1,3}/;

/** The path inside the app; none for an address that is not the app's own. */
export const appPath = (link: string): string | undefined => {
  const own = link.replace(/^https:\/\/[^/]*\//, settings.linkScheme);
  if (/^[a-z][a-z0-9+.-]*:/i.test(own) && !own.startsWith(settings.linkScheme)) return undefined;
  const path = own.replace(settings.linkScheme, "").replace(/^\/+/, "");
  return bookSlug.test(path.toLowerCase()) ? `book/${path.toLowerCase()}` : path;
};

/** There are two pages about loyalty. A link to either opens the one that this member's switch selects. */
const loyaltyPath = (path: string, showLoyaltyTier: boolean) => {
  if (path === "bff-rewards" && showLoyaltyTier) return "relationship-status";
  if (path === "relationship-status" && !showLoyaltyTier) return "bff-rewards";
  return path;
};

/** The route that a path leads to, as a request to `navigateTo`; none for a path that the table lacks. */
export const linkTarget = (path: string, showLoyaltyTier: boolean): LinkTarget | undefined => {
  let level = getStateFromPath(loyaltyPath(path, showLoyaltyTier), linkingConfig)?.routes[0]?.state;
  const names: string[] = [];
  let params: object | undefined;
  while (level) {
    const route = level.routes[level.routes.length - 1];
    if (!route) break;
    names.push(route.name);
    params = route.params;
    level = route.state;
  }
  const [name, ...below] = names;
  if (!name) return undefined;
  const nested = below.reduceRight<Record<string, unknown> | undefined>(
    (inner, screen) => (inner ? { screen, params: inner } : { screen }),
    linkParams(params),
  );
  return { name: name as RouteName, params: nested };
};
