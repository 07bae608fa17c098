import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useFinalists } from "@/providers/YrvnProvider";

/** Opens the page of an award finalist, by default the winner's. Does nothing until the finalists have loaded. */
export const useFinalistPage = () => {
  const { navigate } = useAppNavigation();
  const { winnerSortedFinalists } = useFinalists();

  return (id = winnerSortedFinalists[0]?.pdp?.id) => {
    if (id)
      navigate("pdp", { itemId: id, pageTitle: String(id), origin: "yrvnFinalists", isSelection: false });
  };
};
