import { useEffect, useState } from "react";
import { useIsPageInFront } from "@/navigation/useIsPageInFront";
import { useMagazineCards } from "./useMagazineCards";

const LONGEST_WAIT_MS = 3000;

/**
 * The magazine's cards for the top of the page of all books. The page's sections wait for them, at most
 * `LONGEST_WAIT_MS`. Cards that arrive after the sections stay hidden until the page is opened again at its top.
 * Otherwise they would push the sections down: a member could press the wrong book, or lose their place in the list.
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
