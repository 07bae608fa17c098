import { type RouteName as Name, navigatorScreens } from "@/navigation/routes";

export type RouteName = Name;

/** `RouteName.pdp` is "pdp": the closed set of navigator and screen names. */
export const RouteName = Object.fromEntries(
  ["AppStack", ...Object.values(navigatorScreens).flat()].map((name) => [name, name]),
) as { readonly [N in Name]: N };
