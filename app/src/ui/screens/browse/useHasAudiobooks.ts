import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";

/** Whether the club sells audiobooks where the member lives or, for a visitor, where the device is from. */
export const useHasAudiobooks = () => {
  const account = useAccount()?.account;
  const { countryHeader } = useRegion();
  const feature = useAppFeatures().featuresbyFeatureName["Audio Books"];
  return showAppFeature(feature, account?.countryCode || countryHeader);
};
