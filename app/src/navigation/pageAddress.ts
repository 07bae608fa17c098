import type { NavigationState, PartialState } from "@react-navigation/native";
import { linkingConfig } from "@/navigation/linkingConfig";

type State = NavigationState | PartialState<NavigationState>;
interface Level {
  path?: string;
  screens?: Record<string, string | Level>;
}

const collect = (parent: string, { screens = {} }: Level): [string, string][] =>
  Object.entries(screens).flatMap(([name, entry]) => {
    const level = typeof entry === "string" ? { path: entry } : entry;
    const below = collect(name, level);
    return level.path === undefined ? below : [[`${parent}/${name}`, level.path], ...below];
  });

const paths = new Map(collect("", linkingConfig as Level));
// These pages have the address "/": the app opens at home anyway, and a password reset can't be reloaded without its
// token, which must not stay in the address.
for (const name of ["DaRireStack/darire", "DaRireStack/home", "EntryStack/resetPassword"]) paths.delete(name);

/** The parameter that each of these screens needs after a reload, but that its path doesn't hold. */
const queries: Record<string, string> = { podcastsDetails: "episodeId", podcastsEpisode: "episodeId" };

const queryOf = (name = "", params: Record<string, unknown>) => {
  const query = queries[name];
  const value = query && params[query];
  return value ? `?${query}=${encodeURIComponent(String(value))}` : "";
};

/** The path of the screen in front, for the browser's address; "/" for a screen that no link names. */
export const pageAddress = (state: State | undefined): string => {
  let parent = "";
  let route = state?.routes[state.index ?? 0];
  while (route?.state) {
    parent = route.name;
    route = route.state.routes[route.state.index ?? 0];
  }
  const params = (route?.params ?? {}) as Record<string, unknown>;
  let isWhole = true;
  const pieces = (paths.get(`${parent}/${route?.name}`) ?? "").split("/").flatMap((piece) => {
    if (!piece.startsWith(":")) return piece;
    const value = params[piece.replace(/^:|\?$/g, "")];
    if (value !== undefined && value !== null && value !== "") return encodeURIComponent(String(value));
    isWhole &&= piece.endsWith("?");
    return [];
  });
  return isWhole ? `/${pieces.join("/")}${queryOf(route?.name, params)}` : "/";
};
