/*
 * Fills the shared episode card for the Listen tab. A press pushes the details page with the whole
 * record as params, so that page can draw the episode without a fetch, while the status block gets
 * the date, the length and both flags.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { PodcastLibraryItem } from "@/types";
import { P3 } from "@/ui/elements/text";
import { EpisodeCard } from "./EpisodeCard";
import { EpisodeStatusBlock } from "./EpisodeStatusBlock";
import { episodeParams } from "./episodeParams";

/** An episode in the lists of the Listen tab. */
export const PodcastCard = ({ podcast }: { podcast: PodcastLibraryItem }) => {
  const { push } = useAppNavigation();
  const { pubDate, fileLength, hasUserPlayed, isNewestEpisode } = podcast;
  return (
    <EpisodeCard
      podcast={podcast}
      openPage={() => push("podcastsDetails", episodeParams(podcast))}
      status={
        <EpisodeStatusBlock
          pubDate={pubDate}
          fileLength={fileLength}
          hasUserPlayed={hasUserPlayed}
          isNewestEpisode={isNewestEpisode}
          StatusFont={P3}
        />
      }
    />
  );
};
