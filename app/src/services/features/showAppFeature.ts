import { Platform } from "react-native";
import type { Account, AppFeature, FeatureName } from "@/types";

const activeStatuses = ["Active", "Phase1", "Phase2", "Phase3"];

/** The club's record of a switch, for code that has the list but can't use `useAppFeatures`. */
export const findFeature = (features: AppFeature[] | null | undefined, name: FeatureName) =>
  features?.find(({ feature }) => feature === name);

/** Checks the switch's status only, not the platform and the country. */
export const isFeatureStatusOn = (feature: AppFeature | undefined) =>
  feature?.status === "Active" || (feature?.status === "Beta" && Boolean(feature.isBetaEligible));

/** Like `isFeatureStatusOn`, but a "Beta" switch is on for the accounts that take part in betas. */
export const isFeatureOnForAccount = (
  feature: AppFeature | undefined,
  account: Pick<Account, "isBeta"> | null | undefined,
) => feature?.status === "Active" || (feature?.status === "Beta" && Boolean(account?.isBeta));

/** Whether a server switch is on here for a country. A browser is neither iOS nor Android, so it needs both flags. */
export const showAppFeature = (feature?: AppFeature | null, population: string | null = "All"): boolean => {
  if (!feature) return false;
  const { ios, android, status } = feature;
  const onPlatform =
    (ios && android) || (ios && Platform.OS === "ios") || (android && Platform.OS === "android");
  const inPopulation = feature.population === "All" || feature.population === population;
  const isOn =
    activeStatuses.includes(status ?? "") || (status === "Beta" && Boolean(feature.isBetaEligible));
  return Boolean(onPlatform) && inPopulation && isOn;
};
