import { useRegion } from "@/providers/RegionProvider";
import { useAppFeatures } from "@/services/features/useAppFeatures";

/** The country of a new address: boxes go to the United States and, where that is switched on, to Canada. */
export const useInitialCountry = (known?: string | null) => {
  const { canadaMode, countryHeader } = useRegion();
  const trueNorth = useAppFeatures().featuresbyFeatureName["True North"];
  const isBeta = trueNorth?.status === "Beta" && trueNorth.isBetaEligible;
  const country =
    known || (canadaMode && isBeta && "CA") || (trueNorth?.status === "Active" && countryHeader);
  return country === "CA" ? "CA" : "US";
};
