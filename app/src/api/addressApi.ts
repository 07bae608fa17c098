/*
 * Creates, reads and checks postal addresses through `apiClient`. Failures to create or read reach
 * the caller, but a failed check is logged and then looks like one that found nothing.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";
import { logger } from "@/services/logger";
import type { Address } from "@/types";

export interface AddressSuggestion {
  street: string;
  city: string;
  state: string;
  zip: string;
}

export const addressApi = {
  create: (address: Address) => apiClient.post("address/", { address }),
  get: (id: number | string) => apiClient.get<Address>(`address/${pathSegment(id)}`),
  /** Suggestions for the address; none when the check fails. */
  validateAddress: async ({ street1, street2, city, state, zip }: Address) => {
    try {
      // Both street lines go out as one: "1 Main St" and "Apt 2" become "1 Main St Apt 2".
      const answer = await apiClient.put<{ addresses?: AddressSuggestion[] }>("address/validate", {
        street: street2 ? `${street1} ${street2}` : street1,
        city,
        state,
        zip,
        country: "US",
      });
      return answer?.addresses ?? [];
    } catch (error) {
      logger.error("TCL: validateAddress -> e", error);
      return [];
    }
  },
};
