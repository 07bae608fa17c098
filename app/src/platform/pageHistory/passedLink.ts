import { keyValueStore } from "@/platform/keyValueStore";

const KEY = "passLaunchLink";

/** Tells the next start of the app to ignore the launch link, which the phone hands out again after a restart. */
export const passedLink = {
  leave: () => keyValueStore.setItem(KEY, "true"),
  take: async () => {
    const isLeft = (await keyValueStore.getItem(KEY)) !== null;
    if (isLeft) await keyValueStore.removeItem(KEY);
    return isLeft;
  },
};
