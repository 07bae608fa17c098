/*
 * Draws an episode as a row of picture, titles, a description of two lines and a status. Pressing
 * the row runs the caller's openPage, while the play button hands the episode to the function from
 * usePlayEpisode. That button lies outside the pressable and is placed over it, so playing doesn't
 * open the page.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { PodcastLibraryItem } from "@/types";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { Label3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { EpisodeDescription } from "./EpisodeDescription";
import { PodcastPlayButton } from "./PodcastPlayButton";
import { PodcastTitle } from "./PodcastTitle";
import { usePlayEpisode } from "./usePlayEpisode";

/**
 * The status comes ready-made and the navigation as a callback, so the card needs to know neither
 * progress nor routes.
 */
type EpisodeCardProps = { podcast: PodcastLibraryItem; openPage: () => void; status: ReactNode };

/** The row of an episode, which leads to its page, with a play button of its own. */
export const EpisodeCard = ({ podcast, openPage, status }: EpisodeCardProps) => {
  const play = usePlayEpisode();
  // Without a product title, the grey line over the episode's own title is left out.
  const { coverImg, pdp, title, description } = podcast;
  return (
    <View style={styles.card}>
      <PressableLink onPress={openPage}>
        <View style={styles.top}>
          <View style={styles.cover}>
            <CachedImage source={{ uri: coverImg }} style={styles.picture} />
          </View>
          <View style={styles.titles}>
            {pdp?.title ? (
              <Label3 bottom={4} custom={styles.grey} truncationOptions={{ numberOfLines: 1 }}>
                {pdp.title}
              </Label3>
            ) : null}
            <PodcastTitle title={title} />
          </View>
        </View>
        <EpisodeDescription html={description} lines={2} custom={styles.description} />
        <View style={styles.status}>{status}</View>
      </PressableLink>
      <View style={styles.play}>
        <PodcastPlayButton handlePlayPodcastEpisode={() => play(podcast)} />
      </View>
    </View>
  );
};

const COVER = 72;
/**
 * PodcastPlayButton isn't given this size, so the number has to agree with what it draws.
 */
const PLAY = 32;

/**
 * The button starts at 20 + (72 - 32) / 2 = 40, level with the middle of the picture as long as
 * the titles are no taller than it. The 20 repeats the card's padding and must change with it. The
 * right padding of 32 + 12 = 44 keeps the titles from running under the button.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 20, borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2 },
  top: { minHeight: COVER, flexDirection: "row", alignItems: "center", gap: 12, paddingRight: PLAY + 12 },
  cover: {
    borderRadius: 4,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
  },
  picture: { width: COVER, height: COVER, borderRadius: 4 },
  titles: { flex: 1 },
  grey: { color: ColorPalette.gray5 },
  description: {
    marginTop: 12,
    color: ColorPalette.gray5,
    fontFamily: "FoldGrotesquePro-Regular",
    fontSize: 14,
    lineHeight: 22,
  },
  status: { marginTop: 8, flexDirection: "row", alignItems: "center" },
  play: { position: "absolute", right: 0, top: 20 + (COVER - PLAY) / 2 },
});
