import { signedInMember } from "@/services/account/signedInMember";
import { memoryLibrary } from "../audiobookLibrary";

/** Ends a download when its book is taken from the device or gone with its member. */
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
    // Without a connection the books stay for a while after a sign-out, and the next member would be asked for them.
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
