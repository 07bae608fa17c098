import { useEffect, useState } from "react";
import { useIsPageInFront } from "@/navigation/useIsPageInFront";
import { useMagazineCards } from "./useMagazineCards";

const LONGEST_WAIT_MS = 3000;

/**
 * The magazine's cards for the page of all books, which begins with them. Its sections wait for the cards, but not
 * long. Cards that arrive after the sections are kept back until the page is opened anew: they would push down what a
 * member is about to press.
 */
export const useTimelyCards = (isWanted: boolean, areSectionsHere: boolean) => {
  const { answer, hasEnded } = useMagazineCards();
  const [isTimeUp, setIsTimeUp] = useState(false);
  const [areKeptBack, setAreKeptBack] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTimeUp(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  const isSeen = useIsPageInFront() && isWanted;
  const hasCards = Boolean(answer?.length);
  const isWaiting = isWanted && !hasCards && !hasEnded && !isTimeUp;
  if (areKeptBack && hasCards && !isSeen) setAreKeptBack(false);
  if (!areKeptBack && !hasCards && isSeen && areSectionsHere && !isWaiting) setAreKeptBack(true);
  return { cards: isWanted && !areKeptBack && answer ? answer : [], isWaiting };
};
