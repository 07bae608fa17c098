import { lifecycle } from "@/platform/lifecycle";
import type { PageHistory } from "./types";

let isTaken = false;

export const pageHistory: PageHistory = {
  takeLaunchLink: async () => {
    if (isTaken) return undefined;
    isTaken = true;
    return (await lifecycle.initialUrl()) ?? undefined;
  },
  follow: () => ({ update: () => {}, stop: () => {} }),
};
