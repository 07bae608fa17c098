import { pressBackOnLayer } from "../overlay/layers";
import type { PageHistory } from "./types";

/** Marks the entries that the app itself wrote; any other is a link that somebody typed or followed. */
const own = { isReadvane: true };

let isTaken = false;

/** A token must not stay behind in the address bar, so the link goes as soon as it is read. */
const takeAddress = () => {
  const { pathname, search } = window.location;
  window.history.replaceState(own, "", "/");
  return pathname === "/" ? undefined : pathname + search;
};

export const pageHistory: PageHistory = {
  takeLaunchLink: async () => {
    if (isTaken) return undefined;
    isTaken = true;
    return takeAddress();
  },

  endLaunch: () => {},

  follow: ({ canGoBack, goBack, openLink, address }) => {
    // One extra history entry stands for all the screens behind the one in front.
    let hasEntry = false;
    const update = () => {
      if (!isTaken) return;
      if (hasEntry || !canGoBack()) {
        window.history.replaceState(own, "", address());
        return;
      }
      window.history.pushState(own, "", address());
      hasEntry = true;
    };
    const onPopState = ({ state }: PopStateEvent) => {
      const link = state?.isReadvane ? undefined : takeAddress();
      if (link) {
        openLink(link);
        return;
      }
      if (!hasEntry) return;
      hasEntry = false;
      if (!canGoBack()) {
        window.history.back();
        return;
      }
      // An open modal handles Back itself, as on phones, and decides whether it closes.
      if (!pressBackOnLayer()) goBack();
      update();
    };
    window.addEventListener("popstate", onPopState);
    return { update, stop: () => window.removeEventListener("popstate", onPopState) };
  },
};
