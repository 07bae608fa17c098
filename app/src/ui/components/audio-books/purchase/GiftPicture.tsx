/*
 * Draws the illustration that takes the place of the cover while the sheet asks about a gift
 * renewal.
 */
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";

export const GiftPicture = () => (
  <CachedImage
    source={{ uri: `${settings.staticAssetHost}gift/G2M/g2mbook_Quickstyel_Illo.png` }}
    contentFit="contain"
    style={{ width: 100, height: 80 }}
  />
);
