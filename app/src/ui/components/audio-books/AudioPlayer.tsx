import { useEffect } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useAudiobooks } from "@/providers/AudiobooksProvider";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { isPreviouslyPurchased } from "@/services/audio/audiobookLists";
import type { Playlist } from "@/types";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { FullPlayer } from "./player/FullPlayer";
import { MiniPlayer } from "./player/MiniPlayer";

/** The one visible player of the app. Other screens open its full screen by `setExpandAudioPlayer`. */
export const AudioPlayer = () => (
  <VariantLoader experimentId={158}>
    <Variant>{({ variant }) => <AudioPlayerComp exp158={variant} />}</Variant>
  </VariantLoader>
);

/** Whether a preview's player offers to redeem the audiobook for free or, if it is owned already, leads to it. */
const useIsRedeemMode = (playlist: Playlist | null, exp158: number) => {
  const { getActiveCouponByType } = useAccount();
  const { library } = useAudiobooks();
  if (!playlist?.isPreview || !playlist.isFreeAudiobook || exp158 === 0) return false;
  return Boolean(getActiveCouponByType("Free Audiobook")) || isPreviouslyPurchased(library, playlist.id);
};

export const AudioPlayerComp = ({ exp158 }: { exp158: number }) => {
  const player = usePlayer();
  const { currentPlaylist: playlist, currentTrack, updateSpeedOnFocus, updateDuration } = player;
  const id = playlist?.id;
  const isPodcast = Boolean(playlist?.podcastType);
  const isRedeemMode = useIsRedeemMode(playlist, exp158);

  useEffect(() => {
    // If the stored speed can't be read, the current one stays.
    if (id !== undefined) updateSpeedOnFocus().catch(() => {});
  }, [id, updateSpeedOnFocus]);

  // Updates the chapter's name on the lock screen.
  useEffect(() => {
    if (currentTrack && !isPodcast) updateDuration().catch(() => {});
  }, [currentTrack, isPodcast, updateDuration]);

  if (!playlist) return null;
  const collapse = () => player.setExpandAudioPlayer(false);
  return (
    <>
      {/* Stays mounted under the full-screen player, which returns the focus to it. */}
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
