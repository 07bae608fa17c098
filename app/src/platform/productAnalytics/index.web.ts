import type { ProductAnalytics } from "./types";

export type { EventProperties, ProductAnalytics } from "./types";

/** Offers each event to the page, where the walks (or a tag manager) can listen for "productAnalytics". */
export const productAnalytics: ProductAnalytics = {
  track: async (eventName, properties) => {
    window.dispatchEvent(new CustomEvent("productAnalytics", { detail: { eventName, properties } }));
  },
};
