import { keyValueStore } from "@/platform/keyValueStore";

const KEY = "passLaunchLink";

/** A word to the next start of the app, which finds the same launch link, to pass over it. */
export const passedLink = {
  leave: () => keyValueStore.setItem(KEY, "true"),
  take: async () => {
    const isLeft = (await keyValueStore.getItem(KEY)) !== null;
    if (isLeft) await keyValueStore.removeItem(KEY);
    return isLeft;
  },
};
