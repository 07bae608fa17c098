import { isFeatureStatusOn } from "@/services/features/showAppFeature";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";

/** Whether the club speaks of tiers yet, not of BFFs alone. */
export const useHasTiers = () =>
  isFeatureStatusOn(useAppSelector(selectAppFeatures)?.find(({ feature }) => feature === "Loyalty Tier"));
