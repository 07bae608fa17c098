/*
 * Data shapes for a litMag's product page, its carousels, its offer banner and its upsell screens,
 * with nothing that runs. The page type adds only optional fields to the catalogue's `Pdp`, so
 * readers have to cope with missing cards. The banner and upsell types, in contrast, require every
 * field.
 */
import type { Pdp } from "./catalogue";
import type { StyledText } from "./richText";

export interface AuthorCarouselCard {
  key: string;
  type: "card" | "separator";
  img?: string;
  title?: string;
  /**
   * May be null as well as absent, so a check against undefined alone isn't enough.
   */
  authors?: string[] | null;
  backgroundColor?: string;
}

export interface LitMagPdpCard {
  /** "imgRight", "imgLeft", "blurb" or "fullWidthImage"; cards of any other kind are skipped. */
  type: string;
  img?: string;
  caption?: string;
  backgroundColor?: string;
  hed?: string;
  /**
   * Styled runs to be placed inside a text component, unlike `hed`, which is a plain string.
   */
  dek?: StyledText;
  iosImg?: string;
  androidImg?: string;
}

export interface LitMagPdp extends Pdp {
  realifiedPdpImage?: string;
  cards?: LitMagPdpCard[];
  pastIssuesCarousel?: AuthorCarouselCard[];
}

export interface LitMagPdpOfferBannerData {
  hed: string;
  dek: string;
}

export interface LitMagUpsellScreenData {
  screenHed: string;
  subscriptionBulletsHed: string;
  subscriptionBullets: string[];
}

export interface LitMagUpsellConfData {
  pageHed: string;
  img: string;
  hed: string;
  dek: string;
  dekList: string[];
  ctaText: string;
  ctaAction: string;
}

export interface LitMagCarouselCard {
  /** "imgLeft", "imgRight" or "img"; any other card holds text alone. */
  type?: string;
  /** What the card adds to the box. */
  productId?: number;
  webCaption?: StyledText;
  header?: StyledText;
  copy?: StyledText;
  imagePath?: string;
  primaryCtaCopy?: StyledText;
  secondaryCtaCopy?: StyledText;
  isImageOnTheRight?: boolean;
  pdpId?: number;
  addToBox?: boolean;
  isLoading?: boolean;
  isAlreadyInTheBox?: boolean;
  primaryCtaEnabled?: boolean;
  backgroundColor?: string;
}
