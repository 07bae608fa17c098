/*
 * Draws a cover that starts, resumes or just enlarges its preview when pressed. The player's
 * current playlist tells which of these applies. A press waits for playback, looks at the player
 * again and only then expands it; a failure on the way is logged.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { playPreview } from "@/providers/audiobooks/playAudiobook";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { player } from "@/providers/player/player";
import { logger } from "@/services/logger";
import type { Pdp } from "@/types";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { PlaybackIcon } from "./PlaybackIcon";

/** The cover of an audiobook that plays its preview. */
export const ListenJacket = ({ pdp }: { pdp?: Pdp | null }) => {
  const { currentPlaylist, isPlaying, setExpandAudioPlayer, togglePlayback, handleClickTrack } = usePlayer();
  const audiobook = pdp?.audiobook;
  if (!audiobook) return null;
  const isCurrent = currentPlaylist?.id === audiobook.id;

  // isCurrent and isPlaying keep the values from the render that was pressed, even after the
  // awaits. Another book is loaded, a paused one resumed, and one that already plays goes straight
  // to the expanding.
  const listen = async () => {
    if (!isCurrent) await playPreview(audiobook);
    else if (!isPlaying) await togglePlayback();
    // If the player was closed while the preview loaded, expanding it now would open the next title full screen.
    if (player.get().currentPlaylist?.id !== audiobook.id) return;
    setExpandAudioPlayer(true);
    // Tracked just for a book that was current before the press.
    if (isCurrent) handleClickTrack(isPlaying ? "maximize_player" : "resumes_preview");
  };
  // A rejected load skips the expanding and ends here instead of as an unhandled rejection.
  const press = () => {
    listen().catch((error) => logger.warn("A preview could not play", error));
  };

  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={pdp?.title} onPress={press}>
      <AudiobookJacket img={audiobook.coverImage} size={JacketSizes.Medium} hasShadow />
      {!audiobook.hasFuturePubDate && (
        <View style={styles.icon}>
          <PlaybackIcon isPlaying={isCurrent && isPlaying} />
        </View>
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ icon: { position: "absolute", right: 8, bottom: 8 } });
