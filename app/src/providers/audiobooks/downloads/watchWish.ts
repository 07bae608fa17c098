import { network } from "@/platform/network";
import { memoryLibrary } from "../audiobookLibrary";

/**
 * Ends a download when its book is taken from the device or gone with its member, and when the Wi-Fi is lost that it
 * was to come by.
 */
export const watchWish = (digitalAssetId: number, isWiFiOnly: boolean) => {
  const ending = new AbortController();
  let hasBegun = false;
  let isWanted = true;
  const followBook = () => {
    const book = memoryLibrary.get().find((item) => item.digitalAssetId === digitalAssetId);
    const isOnItsWay = !!book && book.downloadStatus.status !== "not-downloaded";
    hasBegun ||= isOnItsWay;
    isWanted &&= isOnItsWay || (!!book && !hasBegun);
    if (!isWanted) ending.abort();
  };
  followBook();
  const unfollowBook = memoryLibrary.subscribe(followBook);
  const unfollowNetwork = network.subscribe(({ type, isConnected }) => {
    if (isWiFiOnly && isConnected && type !== "wifi") ending.abort();
  });
  return {
    signal: ending.signal,
    isWanted: () => isWanted,
    end: () => {
      unfollowBook();
      unfollowNetwork();
    },
  };
};

export type Wish = ReturnType<typeof watchWish>;
