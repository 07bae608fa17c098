/*
 * Tells a listener without a connection what still works, raised from the bottom by the offset
 * useBannerOffset gives.
 */
import { useBannerOffset } from "@/ui/components/promo/PromoBanner";
import { DismissableBanner } from "@/ui/containers/banners/DismissableBanner";

export const OfflineBanner = () => (
  <DismissableBanner style="icon" bottom={useBannerOffset()}>
    Offline, but you can still listen to your downloaded audiobooks
  </DismissableBanner>
);
