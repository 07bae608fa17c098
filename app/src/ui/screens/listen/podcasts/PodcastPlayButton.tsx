/*
 * Picks the icon and the toggled state from the surrounding provider's player status and leaves
 * the press to the caller's handler.
 */
import { TouchableOpacity } from "react-native";
import { toggled } from "@/platform/toggled";
import { useSinglePodcast } from "@/providers/PodcastsLibraryProvider";
import { PauseIconWCircle } from "@/ui/elements/icons/PauseIconWCircle";
import { PlayIconWCircle } from "@/ui/elements/icons/PlayIconWCircle";

type PodcastPlayButtonProps = { handlePlayPodcastEpisode: () => void; buttonSize?: number };

/** Plays or pauses the episode of the `SinglePodcastProvider` around it. */
export const PodcastPlayButton = ({ handlePlayPodcastEpisode, buttonSize = 32 }: PodcastPlayButtonProps) => {
  const isPlaying = useSinglePodcast()?.playerStatus?.status === "playing";
  const Icon = isPlaying ? PauseIconWCircle : PlayIconWCircle;
  // The hit slop brings small buttons up to 44 points: size 32 gets (44 - 32) / 2 = 6 on each
  // side, while 48 gives -2, which `Math.max` raises to 0.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="podcastPlayButton"
      {...toggled(isPlaying)}
      hitSlop={Math.max(0, (44 - buttonSize) / 2)}
      onPress={handlePlayPodcastEpisode}
    >
      <Icon size={buttonSize} color="primary5" strokeSize={1} />
    </TouchableOpacity>
  );
};
