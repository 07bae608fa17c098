import { apiClient } from "@/api/apiClient";
import type { AccountStatus, BoxStatusMessage } from "@/types";

export const messageApi = {
  /** "OK", or the notice that the member has to see first. */
  getAccountStatus: () => apiClient.get<AccountStatus>("message/account_status"),
  getBoxStatus: () => apiClient.get<BoxStatusMessage>("message/box_status"),
};
