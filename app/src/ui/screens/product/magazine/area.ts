/** The magazine's screens, one file of their own in the browser. */

// For the design catalogue.
export { AuthorCard } from "@/ui/components/carousels/authors/AuthorCard";
export { AuthorCarouselBlock } from "@/ui/components/carousels/authors/AuthorCarouselBlock";
export { LitMagDetail } from "./LitMagDetail";
export { LitMagUpsellScreen } from "./upsell/LitMagUpsellScreen";
