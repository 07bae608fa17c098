import { useEffect, useState } from "react";
import { useIsPageInFront } from "@/navigation/useIsPageInFront";
import { useMagazineCards } from "./useMagazineCards";

const LONGEST_WAIT_MS = 3000;

/**
 * The magazine's cards for the page of all books, which begins with them. Its sections wait for the cards, but not
 * long. Cards that arrive after the sections are kept back until the page is opened anew at its top: they would push
 * down what a member is about to press, or the place in the list that a member comes back to from a book.
 */
export const useTimelyCards = (isWanted: boolean, areSectionsHere: boolean, isAtTop: boolean) => {
  const { answer, hasEnded } = useMagazineCards();
  const [isTimeUp, setIsTimeUp] = useState(false);
  const [areKeptBack, setAreKeptBack] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTimeUp(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  const isInFront = useIsPageInFront();
  const hasCards = Boolean(answer?.length);
  const isWaiting = isWanted && !hasCards && !hasEnded && !isTimeUp;
  const canAddCards = !isWanted || (!isInFront && isAtTop);
  if (areKeptBack && hasCards && canAddCards) setAreKeptBack(false);
  if (!areKeptBack && !hasCards && !canAddCards && areSectionsHere && !isWaiting) setAreKeptBack(true);
  return { cards: isWanted && !areKeptBack && answer ? answer : [], isWaiting };
};
