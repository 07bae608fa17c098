/*
 * Shows pages in browser tabs. `open`, and `signIn` through it, end once the tab is closed, or at
 * once if no tab could be opened.
 */
import type { Browser } from "./types";

export type { Browser, SignInResult } from "./types";

let page: Window | null = null;

/** A new tab, cut off from this one; the same tab when the browser refuses a new one. */
const openTab = (url: string): Window | null => {
  // Opened empty, so that `opener` is cut before the page loads. The "noopener" feature would
  // return null, leaving no tab to watch or close.
  const tab = window.open("", "_blank");
  if (tab) {
    tab.opener = null;
    tab.location.href = url;
  } else {
    window.location.assign(url);
  }
  return tab;
};

const closed = (tab: Window) =>
  new Promise<void>((resolve) => {
    // Polling notices the closing up to about half a second late.
    const timer = setInterval(() => {
      if (tab.closed) {
        clearInterval(timer);
        resolve();
      }
    }, 500);
  });

export const browser: Browser = {
  open: async (url) => {
    page = openTab(url);
    if (page) await closed(page);
  },
  dismiss: () => page?.close(),
  signIn: async (url) => {
    await browser.open(url);
    return "dismiss";
  },
  canOpenOutside: async (url) => /^(https?|mailto|tel|sms):/i.test(url),
  openOutside: async (url) => {
    if (/^https?:/i.test(url)) openTab(url);
    else if (/^(mailto|tel|sms):/i.test(url)) window.location.assign(url);
    else throw new Error("No app opens this address");
  },
};
