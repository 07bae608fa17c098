import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAppSelector } from "@/store";
import { selectIsLoyaltyEntry } from "@/store/slices/entryPoint";

/** The way back into the club, which is another one for whoever came by a loyalty link. */
export const useRejoin = () => {
  const { navigate } = useAppNavigation();
  const isLoyaltyEntry = useAppSelector(selectIsLoyaltyEntry);
  return () => {
    if (isLoyaltyEntry) navigate("BFFRejoinStack", { screen: "bffRejoinShipping" });
    else navigate("RejoinStack", { screen: "rejoin" });
  };
};
