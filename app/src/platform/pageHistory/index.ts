import { lifecycle } from "@/platform/lifecycle";
import { passedLink } from "./passedLink";
import type { PageHistory } from "./types";

let isTaken = false;
/**
 * Whether this start ignores its launch link. Read, and thereby removed, at once: if it stayed it would hide the link
 * of a later start.
 */
let isPassedOver = passedLink.take().catch(() => false);

export const pageHistory: PageHistory = {
  takeLaunchLink: async () => {
    if (isTaken) return undefined;
    isTaken = true;
    const link = await lifecycle.initialUrl();
    return link && !(await isPassedOver) ? link : undefined;
  },
  endLaunch: () => {
    isTaken = false;
    isPassedOver = Promise.resolve(false);
  },
  follow: () => ({ update: () => {}, stop: () => {} }),
};
