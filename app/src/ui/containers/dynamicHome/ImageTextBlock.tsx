/*
 * Maps a feed card to the props of ImageTextCard and wraps it in the logger that reports when it
 * is seen. Missing link data becomes empty strings.
 */
import { settings } from "@/settings";
import type { DHCard } from "@/types";
import { ImageTextCard } from "@/ui/components/dynamicHome/ImageTextCard";
import { InViewPortLogger } from "./InViewPortLogger";

/** A feed card with one picture and one link, the first of its list. */
export const ImageTextBlock = ({ data, homePageId }: { data: DHCard; homePageId?: number }) => {
  // The first value in the record's key order. A card without ctas gives undefined, hence the
  // fallbacks below.
  const link = Object.values(data.ctas ?? {})[0];
  return (
    <InViewPortLogger data={data} homePageId={homePageId} eventName="DH_hasSeen_image_text_block">
      <ImageTextCard
        cardId={data.id}
        imageUri={settings.staticAssetHost + data.img}
        headline={data.hed}
        description={data.dek}
        cta={link?.cta ?? ""}
        ctaAction={link?.url ?? ""}
        showReactions={data.action !== "free-audiobooks"}
      />
    </InViewPortLogger>
  );
};
