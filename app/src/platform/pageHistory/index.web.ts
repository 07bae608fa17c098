import type { PageHistory } from "./types";

/**
 * The address is the way in, not a mirror of the screen in front: like the phone app, the page starts anew on
 * the member's own first screen, and no token stays behind in the address bar.
 */
const takeAddress = () => {
  const { pathname, search } = window.location;
  if (pathname === "/") return undefined;
  window.history.replaceState(null, "", "/");
  return pathname + search;
};

/**
 * A page laid over the screen hears the browser's back button as it would hear a phone's, and decides by itself
 * whether to close. The modals listen for it under the name of the Escape key.
 */
const askModal = () => {
  if (!document.querySelector('[role="dialog"][aria-modal="true"]')) return false;
  document.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape" }));
  return true;
};

export const pageHistory: PageHistory = {
  takeLaunchLink: async () => takeAddress(),

  follow: ({ canGoBack, goBack, openLink }) => {
    // One entry above the page's own stands for all the screens that lie behind the one in front.
    let hasEntry = false;
    const update = () => {
      if (hasEntry || !canGoBack()) return;
      window.history.pushState(null, "", "/");
      hasEntry = true;
    };
    const onPopState = () => {
      const link = takeAddress();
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
      if (!askModal()) goBack();
      update();
    };
    window.addEventListener("popstate", onPopState);
    return { update, stop: () => window.removeEventListener("popstate", onPopState) };
  },
};
