import { analyticsApi } from "@/api/analyticsApi";
import { logger } from "@/services/logger";

/** Relays a marketing event through the club's server. Never fails: null when it could not be sent. */
export const klaviyoTrack = async (accountId: number, eventName: string, data: object = {}) => {
  try {
    return await analyticsApi.trackKlaviyo(accountId, eventName, data);
  } catch (e) {
    logger.info("failed to post klaviyo event", e);
    return null;
  }
};
