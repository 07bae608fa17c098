/*
 * Turns presses and drags into commands to the player and keeps their failures from becoming
 * unhandled rejections. Button commands pass through `handleClickTrack` with an event name, while
 * a scrub logs its event directly.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";

/** Seconds. */
const JUMP = 15;

/** Logs a failed command, for example when the audio can't be loaded. The player keeps its state. */
const attempt = (action: Promise<void>) => {
  action.catch((error) => logger.warn("The player could not follow", error));
};

/** The commands that the small and the full-screen player share. */
export const usePlayerControls = () => {
  const { navigate } = useAppNavigation();
  const player = usePlayer();
  const { currentPlaylist, isPlaying, handleClickTrack } = player;
  return {
    rewind: () => handleClickTrack("rewind", () => attempt(player.jumpBy(-JUMP))),
    skipForward: () => handleClickTrack("skip_forward", () => attempt(player.jumpBy(JUMP))),
    // The event names what the press will do, so it is "pause_audiobook" while the audio plays.
    playOrPause: () =>
      handleClickTrack(`${isPlaying ? "pause" : "play"}_audiobook`, () => attempt(player.togglePlayback())),
    scrub: (eventName: string) => (seconds: number) => {
      void logEvent(eventName);
      attempt(player.seekTo(seconds));
    },
    // The drawer closes at once, without waiting for the track to load.
    goToTrack: (index: number) => {
      attempt(player.skipToTrack(index));
      player.setExpandAudioPlayerDrawer(false);
    },
    close: () => attempt(player.closeAudioPlayer()),
    showPdp: () => {
      // Without a product there is no page to open, so the player stays as it is.
      if (!currentPlaylist?.pdpId) return;
      const { pdpId, bookTitle, isSelection } = currentPlaylist;
      player.setExpandAudioPlayer(false);
      navigate("audioPdp", {
        itemId: pdpId,
        pageTitle: bookTitle,
        isSelection,
        origin: "MiniPlayer",
        showAudioBook: true,
      });
    },
  };
};
