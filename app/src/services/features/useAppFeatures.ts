/*
 * Indexes the store's switches by name for components, and passes a chosen one on to
 * `showAppFeature` together with the region's country.
 */
import { useMemo } from "react";
import { useRegion } from "@/providers/RegionProvider";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import type { AppFeature, FeatureName } from "@/types";
import { showAppFeature } from "./showAppFeature";

export type FeaturesByName = Partial<Record<FeatureName, AppFeature>>;

/** The server's switches by name, and whether one is on for the device's country. */
export const useAppFeatures = () => {
  const appFeatures = useAppSelector(selectAppFeatures);
  const { countryHeader } = useRegion();
  const featuresbyFeatureName = useMemo(() => {
    const byName: FeaturesByName = {};
    // If the list names a feature twice, the last entry wins here, whereas `findFeature` returns
    // the first.
    for (const feature of appFeatures) byName[feature.feature] = feature;
    return byName;
  }, [appFeatures]);
  // A name without a switch looks up undefined, which `showAppFeature` answers with false.
  const showFeatureForRegion = (name: FeatureName) =>
    showAppFeature(featuresbyFeatureName[name], countryHeader);
  return { featuresbyFeatureName, showFeatureForRegion };
};
