/*
 * Reads the event log's settings from the server and posts Klaviyo events for an account. Errors
 * of both reach the caller, but only those of the settings are logged here.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";
import { logger } from "@/services/logger";

/** The names are the server's. */
export type EventLogSettings = {
  MAX_QUEUE_LENGTH: number;
  /** Seconds. */
  MAX_BACKOFF: number;
  MAX_RETRY_COUNT: number;
  BATCH_SEND_COUNT: number;
  FAR_POINT_DOMAIN: string;
  /** Milliseconds. */
  TIME_INTERVAL: number;
};

/**
 * The answer may be null or lack fields, so a caller needs a fallback for each setting.
 */
const getAnalyticsEnvVars = async (): Promise<Partial<EventLogSettings> | null> => {
  try {
    return await apiClient.get("analytics/");
  } catch (e) {
    logger.warn("TCL: err", e);
    throw e;
  }
};

const trackKlaviyo = (accountId: number, eventName: string, data: object): Promise<unknown> =>
  apiClient.post(`klaviyo/track/${pathSegment(accountId)}`, { eventName, data });

export const analyticsApi = { getAnalyticsEnvVars, trackKlaviyo };
