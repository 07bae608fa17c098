/*
 * Fetches the experiments, passing on an empty answer as it is. A failure is logged and rethrown
 * as a plain Error that keeps only the message.
 */
import { apiClient } from "@/api/apiClient";
import { logger } from "@/services/logger";
import type { Experiment } from "@/types";

const getExperiments = async (): Promise<Experiment[] | null | ""> => {
  try {
    return await apiClient.get("experiment/");
  } catch (e) {
    logger.warn("TCL: getExperiments -> e", e);
    throw new Error(e instanceof Error ? e.message : String(e));
  }
};

export const experimentApi = { getExperiments };
