/*
 * Takes the colour from the player status of the surrounding provider. Any status but "playing",
 * or none at all, gives black.
 */
import { useSinglePodcast } from "@/providers/PodcastsLibraryProvider";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** An episode's title, coloured while the episode plays. */
export const PodcastTitle = ({ title }: { title?: string }) => {
  const isPlaying = useSinglePodcast()?.playerStatus?.status === "playing";
  return (
    <P1Alt
      headingLevel={3}
      custom={{ color: isPlaying ? ColorPalette.primary5 : ColorPalette.black }}
      truncationOptions={{ numberOfLines: 2 }}
    >
      {title}
    </P1Alt>
  );
};
