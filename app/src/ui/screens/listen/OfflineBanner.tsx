import { DismissableBanner } from "@/ui/containers/banners/DismissableBanner";

export const OfflineBanner = () => (
  <DismissableBanner style="icon">
    Offline, but you can still listen to your downloaded audiobooks
  </DismissableBanner>
);
