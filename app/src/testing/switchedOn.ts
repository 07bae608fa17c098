import type { AppFeature, FeatureName } from "@/types";

/** A feature switch as the club sends it: on for everybody, unless the test says otherwise. */
export const switchedOn = (feature: FeatureName, more?: Partial<AppFeature>): AppFeature => ({
  feature,
  status: "Active",
  ios: true,
  android: true,
  population: "All",
  ...more,
});
