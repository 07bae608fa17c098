import { useEffect } from "react";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { FullPlayer } from "./player/FullPlayer";
import { MiniPlayer } from "./player/MiniPlayer";

/** The one visible player of the app. Other screens open its full screen by `setExpandAudioPlayer`. */
export const AudioPlayer = () => (
  <VariantLoader experimentId={158}>
    <Variant>{({ variant }) => <AudioPlayerComp exp158={variant} />}</Variant>
  </VariantLoader>
);

export const AudioPlayerComp = ({ exp158 }: { exp158: number }) => {
  const player = usePlayer();
  const { currentPlaylist: playlist, currentTrack, updateSpeedOnFocus, updateDuration } = player;
  const id = playlist?.id;
  const isPodcast = Boolean(playlist?.podcastType);

  useEffect(() => {
    // Without the stored speed it plays at the one in force.
    if (id !== undefined) updateSpeedOnFocus().catch(() => {});
  }, [id, updateSpeedOnFocus]);

  // The lock screen names the chapter.
  useEffect(() => {
    if (currentTrack && !isPodcast) updateDuration().catch(() => {});
  }, [currentTrack, isPodcast, updateDuration]);

  if (!playlist) return null;
  const isRedeemMode = Boolean(playlist.isPreview && playlist.isFreeAudiobook) && exp158 !== 0;
  const collapse = () => player.setExpandAudioPlayer(false);
  return (
    <>
      {/* It stays under the full screen, which gives the focus back to it. */}
      <MiniPlayer playlist={playlist} isRedeemMode={isRedeemMode} />
      <PageModal
        visible={player.showExpandedAudioPlayer}
        closeAction={collapse}
        onRequestClose={collapse}
        closesOthers
        noHeader
        left={0}
        right={0}
        bottom={0}
        accessibilityLabel="Player"
      >
        <FullPlayer playlist={playlist} isRedeemMode={isRedeemMode} exp158={exp158} />
      </PageModal>
    </>
  );
};
