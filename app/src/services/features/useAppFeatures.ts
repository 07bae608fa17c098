import { useMemo } from "react";
import { useRegion } from "@/providers/RegionProvider";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import type { AppFeature } from "@/types";
import { showAppFeature } from "./showAppFeature";

/** The server's switches by name, and whether one is on for the device's country. */
export const useAppFeatures = () => {
  const appFeatures = useAppSelector(selectAppFeatures);
  const { countryHeader } = useRegion();
  const featuresbyFeatureName = useMemo(() => {
    const byName: Record<string, AppFeature | undefined> = {};
    for (const feature of appFeatures) byName[feature.feature] = feature;
    return byName;
  }, [appFeatures]);
  const showFeatureForRegion = (name: string) => showAppFeature(featuresbyFeatureName[name], countryHeader);
  return { featuresbyFeatureName, showFeatureForRegion };
};
