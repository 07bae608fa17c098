/*
 * Reads the cycles, either all of them or one by its id.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";
import type { Cycle } from "@/types";

export const cycleApi = {
  all: () => apiClient.get<Cycle[]>("cycle"),
  getCycle: (id: number) => apiClient.get<Cycle>(`cycle/${pathSegment(id)}`),
};
