import type { Promo, StyledText } from "@/types";

/** What the floating banner shows. `PromoBanner` takes it from the first source that has something to say. */
export interface BannerContent {
  /** 0 for all but the club's own banners. */
  id: number;
  action: () => void;
  message?: string;
  cta?: string;
  bannerStyle?: "default" | "error";
  promoContent?: StyledText;
  promo?: Promo | null;
}
