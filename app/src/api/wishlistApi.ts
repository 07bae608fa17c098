import { apiClient } from "@/api/apiClient";

const path = "account_wishlist";
const segment = "v2/rdvn/";

/** The to-be-read list. Every operation yields the whole list, as ids of product pages. */
export const wishlistApi = {
  getWishlist: () => apiClient.get<number[]>(path, segment),
  addWishlistItem: (pdpId: number) => apiClient.post<number[]>(path, { pdpId }, segment),
  deleteWishlistItem: (pdpId: number) => apiClient.del<number[]>(path, { pdpId }, segment),
};
