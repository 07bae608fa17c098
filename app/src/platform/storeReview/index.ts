import * as StoreReview from "expo-store-review";
import { logger } from "@/services/logger";

export const storeReview = {
  /** Asks for a rating in the app store. The system decides whether the member sees the question. */
  request: async (): Promise<void> => {
    try {
      if (await StoreReview.hasAction()) await StoreReview.requestReview();
    } catch (e) {
      logger.warn("The store rating could not be asked for", e);
    }
  },
};
