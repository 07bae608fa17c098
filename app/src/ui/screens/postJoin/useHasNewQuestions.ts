import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";

/** Whether new members are asked three more questions. The switch's platforms and countries don't count here. */
export const useHasNewQuestions = () => {
  const { account } = useAccount();
  const features = useAppSelector(selectAppFeatures);
  const status = features?.find(({ feature }) => feature === "New PES Questions - App")?.status;
  return status === "Active" || (status === "Beta" && account?.isBeta === true);
};
