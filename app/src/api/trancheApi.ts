import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";
import type { Tranche } from "@/types";

export const trancheApi = {
  get: (id: number) => apiClient.get<Tranche>(`tranche/${pathSegment(id)}`),
  /** The member's next renewal date; none for a member who has none. */
  getRenewalDate: async () => {
    const answer = await apiClient.get<string | null>("tranche");
    const date = answer ? new Date(answer) : null;
    return date && !Number.isNaN(date.getTime()) ? date : undefined;
  },
};
