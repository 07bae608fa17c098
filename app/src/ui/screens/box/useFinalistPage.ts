import { useEffect } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useYrvn } from "@/providers/YrvnProvider";

const AWARD_YEAR = 2024;

/** Opens the page of an award finalist, the winner's when none is named. Before the list is here nothing opens. */
export const useFinalistPage = () => {
  const { navigate } = useAppNavigation();
  const { winnerSortedFinalists, getYrvnFinalists } = useYrvn();

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each display
  useEffect(() => {
    if (winnerSortedFinalists.length === 0) void getYrvnFinalists(AWARD_YEAR);
  }, []);

  return (id = winnerSortedFinalists[0]?.pdp?.id) => {
    if (id)
      navigate("pdp", { itemId: id, pageTitle: String(id), origin: "yrvnFinalists", isSelection: false });
  };
};
