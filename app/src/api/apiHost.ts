import { settings } from "@/settings";

/** The built-in API base URL, ending in "/". */
export const apiHost = settings.apiHost;

/** The base URL in use. The client reads it anew for every request. */
export let globalApiHost = settings.buildApiHost || apiHost;

export const setGlobalApiHost = (host: string) => {
  globalApiHost = host;
};
