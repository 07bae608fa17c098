import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";
import type { MemberReview, ReviewFilter } from "@/types";

export const reviewApi = {
  /** The first `limit` reviews of a book, in the server's order. */
  getInitialReviews: (pdpId: number, filter: ReviewFilter, limit: number) =>
    apiClient.get<MemberReview[]>(
      `review/${pathSegment(pdpId)}/${pathSegment(filter)}/${pathSegment(limit)}`,
    ),
};
