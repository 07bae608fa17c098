/*
 * Takes a list of episodes from the podcast context and turns each into a tile of a carousel.
 */
import { useContext } from "react";
import { PodcastContext } from "@/providers/PodcastProvider";
import { GenericCarousel } from "@/ui/components/carousels/GenericCarousel";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PodcastCarouselBlock } from "./PodcastCarouselBlock";

/** Tourlark's newest episodes. */
export const TRLKBlock = () => {
  const { mostRecentList } = useContext(PodcastContext);
  const episodes = mostRecentList(true, 10);
  // The key is the episode's id, so a tile stays with its episode when a newer one shifts the
  // positions.
  return (
    <ErrorBoundary forComponent>
      <GenericCarousel
        gap={16}
        customStyle={{ paddingTop: 0, paddingBottom: 32 }}
        data={episodes.map((episode) => <PodcastCarouselBlock key={episode.podEpId} podcast={episode} />)}
      />
    </ErrorBoundary>
  );
};
