import { queryValue } from "@/api/encode";
import { settings } from "@/settings";
import type { CoverImage } from "@/types";

/** The page from which the member shares. */
export type ReferralLocation = "rafPage" | "pdp" | "challenge";

export interface RecommendedBook {
  /** The book's address slug. */
  path: string;
  imgs?: CoverImage[];
}

interface Shared {
  referCode?: string | null;
  showBox: boolean;
  recommendedBook?: RecommendedBook;
  hasReview: boolean;
}

/** A book's page with the member's code, or the member's own link. */
export const referralLink = ({ referCode, showBox, recommendedBook, hasReview }: Shared) =>
  recommendedBook
    ? `${settings.websiteHost}all-books/${encodeURIComponent(recommendedBook.path)}` +
      `?referCode=${queryValue(referCode ?? "")}${hasReview ? "&show_review=true" : ""}`
    : `${settings.linkHost}${encodeURIComponent(referCode ?? "")}${showBox ? "?show_box=true" : ""}`;
