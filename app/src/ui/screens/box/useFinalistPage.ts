import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useFinalists } from "@/providers/YrvnProvider";

/** Opens the page of an award finalist, the winner's when none is named. Before the list is here nothing opens. */
export const useFinalistPage = () => {
  const { navigate } = useAppNavigation();
  const { winnerSortedFinalists } = useFinalists();

  return (id = winnerSortedFinalists[0]?.pdp?.id) => {
    if (id)
      navigate("pdp", { itemId: id, pageTitle: String(id), origin: "yrvnFinalists", isSelection: false });
  };
};
