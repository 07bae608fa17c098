import { apiClient } from "@/api/apiClient";

export const audiobookApi = {
  /** What the member has bought, by the pages of the recordings. */
  getAllAudioBooks: () => apiClient.get<{ pdpId: number }[]>("digitalAssetPurchase", "v2/rdvn/"),
};
