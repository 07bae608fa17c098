import { signedInMember } from "@/services/account/signedInMember";
import { memoryLibrary } from "../audiobookLibrary";

/** Aborts a download when the member deletes the book from the device, or signs out. */
export const watchWish = (digitalAssetId: number) => {
  const ending = new AbortController();
  let hasBegun = false;
  let isWanted = true;
  const abandon = () => {
    isWanted = false;
    ending.abort();
  };
  const followBook = () => {
    const book = memoryLibrary.get().find((item) => item.digitalAssetId === digitalAssetId);
    const isOnItsWay = !!book && book.downloadStatus.status !== "not-downloaded";
    if (!book || (hasBegun && !isOnItsWay)) abandon();
    hasBegun ||= isOnItsWay;
  };
  followBook();
  const isMember = signedInMember.id() !== undefined;
  const stopFollowing = [
    memoryLibrary.subscribe(followBook),
    // Without a connection, the books stay in the library for a while after a sign-out. The download would then
    // request the remaining files in the next member's name.
    signedInMember.subscribe(() => isMember && abandon()),
  ];
  return {
    signal: ending.signal,
    isWanted: () => isWanted,
    end: () => {
      for (const stop of stopFollowing) stop();
    },
  };
};

export type Wish = ReturnType<typeof watchWish>;
