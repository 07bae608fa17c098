import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAppSelector } from "@/store";
import { selectIsLoyaltyEntry } from "@/store/slices/entryPoint";

/** The ways back into the club, for members who have left it or whose card has failed. */
export const useWayBack = () => {
  const { navigate } = useAppNavigation();
  const isLoyaltyEntry = useAppSelector(selectIsLoyaltyEntry);
  return {
    /** Members who came by a loyalty link have a rejoin flow of their own. */
    rejoin: () => {
      if (isLoyaltyEntry) navigate("BFFRejoinStack", { screen: "bffRejoinShipping" });
      else navigate("RejoinStack", { screen: "rejoin" });
    },
    updateCard: () => {
      navigate("RejoinStack", { screen: "ccFailRejoin", params: { showHeader: true } });
    },
  };
};
