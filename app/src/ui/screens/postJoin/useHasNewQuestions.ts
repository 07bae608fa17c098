import { useAccount } from "@/providers/AccountProvider";
import { findFeature, isFeatureOnForAccount } from "@/services/features/showAppFeature";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";

/** Whether new members are asked three more questions. The switch's platforms and countries don't count here. */
export const useHasNewQuestions = () => {
  const { account } = useAccount();
  const features = useAppSelector(selectAppFeatures);
  return isFeatureOnForAccount(findFeature(features, "New PES Questions - App"), account);
};
