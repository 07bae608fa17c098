/*
 * Shows a card's video with a single link below it. The wrapper gets the heading and text, and the
 * logger around it gets the card, its event name and the media that `mediaOf` picks.
 */
import type { DHCard } from "@/types";
import { VideoPlayer } from "@/ui/components/shared/VideoPlayer";
import { CardLink } from "./CardLink";
import { CardWrapper } from "./CardWrapper";
import { mediaOf } from "./cardEventData";
import { InViewPortLogger } from "./InViewPortLogger";

export const VideoTextCard = ({ data, homePageId }: { data: DHCard; homePageId?: number }) => (
  <InViewPortLogger
    data={data}
    homePageId={homePageId}
    eventName="DH_hasSeen_video_block"
    media={mediaOf(data)}
  >
    <CardWrapper id={data.id} hed={data.hed} dek={data.dek}>
      <VideoPlayer data={data} homePageId={homePageId} paddingModifier={32} />
      <CardLink cta={data.cta} ctaAction={data.action} />
    </CardWrapper>
  </InViewPortLogger>
);
