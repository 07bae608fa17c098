/*
 * Fetches the app's features and turns any answer that is not a list into an empty one; failures
 * are logged and still reach the caller.
 */
import { apiClient } from "@/api/apiClient";
import { logger } from "@/services/logger";
import type { AppFeature } from "@/types";

export const appFeatureApi = {
  getAppFeatures: async () => {
    try {
      const features = await apiClient.get<AppFeature[] | null>("app_feature/");
      return Array.isArray(features) ? features : [];
    } catch (error) {
      logger.warn("TCL: getAppFeatures -> e", error);
      throw error;
    }
  },
};
