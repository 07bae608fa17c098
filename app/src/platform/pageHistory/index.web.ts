import { hasLayer, pressBackOnLayer } from "../overlay/layers";
import type { PageHistory } from "./types";

/** What the app's own history entries hold. Any other entry is a link that somebody typed or followed. */
interface Entry {
  isReadvane: true;
  /** Its position among the app's entries, from 0. */
  place: number;
}

const entry = (place: number): Entry => ({ isReadvane: true, place });
const currentPlace = () => (window.history.state as Entry | null)?.place ?? 0;

/** A token must not stay behind in the address bar, so the link goes as soon as it is read. */
const takeAddress = (place: number) => {
  const { pathname, search } = window.location;
  window.history.replaceState(entry(place), "", "/");
  return pathname === "/" ? undefined : pathname + search;
};

let isTaken = false;

export const pageHistory: PageHistory = {
  takeLaunchLink: async () => {
    if (isTaken) return undefined;
    isTaken = true;
    return takeAddress(currentPlace());
  },

  endLaunch: () => {},

  follow: ({ canGoBack, goBack, openLink, address }) => {
    let place = currentPlace();
    const leadsBack = () => hasLayer() || canGoBack();
    const showAddress = () => window.history.replaceState(window.history.state, "", address());

    /**
     * Adds the one entry that Back leaves while the app itself can go back, by however many screens. It does so at a
     * press, before the club's answer, which can take long, opens a page: Back would skip an entry that was added
     * without a recent press, in Safari with the one before it, and leave the app.
     */
    const holdBack = () => {
      if (place > 0) return;
      place = 1;
      window.history.pushState(entry(place), "", address());
    };

    /** A tab that is pressed by a key gets no click. The other keys include those for Back itself. */
    const onKeyUp = ({ key }: KeyboardEvent) => {
      if (key === "Enter" || key === " ") holdBack();
    };

    const stay = () => {
      place = currentPlace();
      showAddress();
    };

    const onPopState = ({ state }: PopStateEvent) => {
      if (!state?.isReadvane) {
        place += 1;
        const link = takeAddress(place);
        if (link) openLink(link);
        showAddress();
      } else if (currentPlace() >= place) {
        stay();
      } else if (!leadsBack()) {
        stay();
        window.history.back();
      } else {
        // An open modal handles Back itself, as on phones, and decides whether it closes.
        if (hasLayer()) pressBackOnLayer();
        else goBack();
        // Returns to the entry that was left: a new one would be skipped.
        if (leadsBack()) window.history.go(place - currentPlace());
        else stay();
      }
    };

    window.addEventListener("popstate", onPopState);
    window.addEventListener("click", holdBack, true);
    window.addEventListener("keyup", onKeyUp, true);
    return {
      update: showAddress,
      stop: () => {
        window.removeEventListener("popstate", onPopState);
        window.removeEventListener("click", holdBack, true);
        window.removeEventListener("keyup", onKeyUp, true);
      },
    };
  },
};
