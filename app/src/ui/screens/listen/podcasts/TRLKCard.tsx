/*
 * Fills the shared episode card for Tourlark's own page, where a press navigates to `trlkDetails`
 * with the whole record. It prints the date itself and calls `returnCurrentStatus` with an empty
 * progress object instead of using the status block, so the label depends on the two flags, which
 * become real booleans here.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { PodcastLibraryItem } from "@/types";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { EpisodeCard } from "./EpisodeCard";
import { returnCurrentStatus } from "./EpisodeStatusBlock";
import { episodeParams } from "./episodeParams";

/** An episode in Tourlark's own list. How far the member got is not told here. */
export const TRLKCard = ({ podcast }: { podcast: PodcastLibraryItem }) => {
  const { navigate } = useAppNavigation();
  const { pubDate, hasUserPlayed, isNewestEpisode } = podcast;
  return (
    <EpisodeCard
      podcast={podcast}
      openPage={() => navigate("trlkDetails", episodeParams(podcast))}
      status={
        <>
          <P3 custom={{ color: ColorPalette.gray5 }}>{pubDate}</P3>
          {returnCurrentStatus({
            hasUserPlayed: Boolean(hasUserPlayed),
            isNewestEpisode: Boolean(isNewestEpisode),
            progress: {},
          })}
        </>
      }
    />
  );
};
