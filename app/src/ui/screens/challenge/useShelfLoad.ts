import { useEffectEvent, useLayoutEffect } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";

/** Asks for the shelf where it isn't here: the page came first, or an earlier load has failed. */
export const useShelfLoad = () => {
  const { account } = useAccount();
  const { bookshelf, isLoading, getReadingChallenge } = useReadingChallenge2024();
  const readShelf = useEffectEvent(() => {
    if (bookshelf.length === 0 && !isLoading) void getReadingChallenge();
  });
  // Before the first picture, which would show an empty shelf for a moment.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another record can mean another shelf
  useLayoutEffect(() => readShelf(), [account]);
};
