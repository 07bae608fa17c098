import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";
import { logger } from "@/services/logger";
import type { Survey, SurveyResponse } from "@/types";

// Errors are logged and not thrown: a survey that fails must not hold up the member.
const logged = async <T>(operation: string, action: () => Promise<T>) => {
  try {
    return await action();
  } catch (error) {
    logger.error(operation, error);
    return null;
  }
};

export const surveyApi = {
  getSurvey: (id: number) => apiClient.get<Survey>(`survey/${pathSegment(id)}`),
  /** The member's earlier answer; it has an `id` when there is one. */
  getSurveyResponse: (id: number) =>
    logged("getSurveyResponse", () => apiClient.get<{ id?: number }>(`survey/${pathSegment(id)}/account`)),
  setSurveyResponse: (response: SurveyResponse) =>
    logged("setSurveyResponse", () => apiClient.post(`survey/${pathSegment(response.surveyId)}`, response)),
  updateSurveyResponse: (response: SurveyResponse) =>
    logged("updateSurveyResponse", () => apiClient.put(`survey/${pathSegment(response.surveyId)}`, response)),
};
