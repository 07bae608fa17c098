/*
 * Draws an episode as a narrow tile of cover, title and status line, and opens the episode's page
 * with the parameters that episodeParams makes from it.
 */
import { StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { PodcastLibraryItem } from "@/types";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { P3 } from "@/ui/elements/text";
import { EpisodeStatusBlock } from "@/ui/screens/listen/podcasts/EpisodeStatusBlock";
import { episodeParams } from "@/ui/screens/listen/podcasts/episodeParams";
import { styles as textStyles } from "@/ui/theme/textStyles";

export const PodcastCarouselBlock = ({ podcast }: { podcast: PodcastLibraryItem }) => {
  const { navigate } = useAppNavigation();
  const { coverImg, title, pubDate, fileLength } = podcast;
  // With showProgress off, the status line ends after the date and length, so neither "New" nor
  // "Played" can appear here.
  return (
    <PressableLink onPress={() => navigate("podcastsDetails", episodeParams(podcast))} style={styles.tile}>
      <CachedImage source={{ uri: coverImg }} style={styles.cover} />
      <P3 top={8} bottom={4} custom={textStyles.linkP3} truncationOptions={{ numberOfLines: 2 }}>
        {title}
      </P3>
      <EpisodeStatusBlock pubDate={pubDate} fileLength={fileLength} showProgress={false} />
    </PressableLink>
  );
};

/**
 * Tile and cover share the width of 120, so a long title wraps beneath the picture, up to two
 * lines.
 */
const styles = StyleSheet.create({
  tile: { width: 120 },
  cover: { width: 120, height: 120, borderRadius: 4 },
});
