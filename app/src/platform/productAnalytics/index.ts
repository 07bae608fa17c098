import { requireOptionalNativeModule } from "expo";
import type { ProductAnalytics } from "./types";

export type { EventProperties, ProductAnalytics } from "./types";

/** Served by the native module of this name when a build includes one; silent otherwise. */
const sdk = requireOptionalNativeModule<ProductAnalytics>("ProductAnalytics");

export const productAnalytics: ProductAnalytics = {
  track: async (eventName, properties) => {
    await sdk?.track(eventName, properties);
  },
};
