/*
 * Offers a link that switches between "Preview" and "Stop", depending on what the shared player
 * has loaded. It holds no state of its own, so it also changes when the player is closed
 * elsewhere.
 */
import { useAudiobooks } from "@/providers/AudiobooksProvider";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import type { Pdp } from "@/types";
import { PlayIconWCircle } from "@/ui/elements/icons/PlayIconWCircle";
import { StopIconWCircle } from "@/ui/elements/icons/StopIconWCircle";
import { IconLink } from "@/ui/elements/navigation/IconLink";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Defined outside the component, so that React sees the same type on each render and doesn't mount
 * the icon anew.
 */
const PlayIcon = () => <PlayIconWCircle size={16} color={ColorPalette.primary5} />;
const StopIcon = () => <StopIconWCircle size={16} color={ColorPalette.primary5} />;

/** Plays the preview of an audiobook, or stops it. Also stops the audiobook itself if that is playing. */
export const AudioPlayerPreviewAction = ({ pdp }: { pdp: Pdp }) => {
  const { playPreview } = useAudiobooks();
  const { currentPlaylist, closeAudioPlayer } = usePlayer();
  const { audiobook } = pdp;
  if (!audiobook) return null;
  // Compares only the id, so a paused audiobook counts too and the link still says "Stop".
  const isPlaying = currentPlaylist?.id === audiobook.id;

  const toggle = () => {
    // "Night Train" gives "toggles_preview_night_train".
    const name = `toggles_preview_${audiobook.title ?? ""}`.toLowerCase().replaceAll(" ", "_");
    void logEvent(name, { assetId: audiobook.id });
    const change = isPlaying
      ? closeAudioPlayer()
      : playPreview({ ...audiobook, pdpId: audiobook.pdpId ?? pdp.pdpId });
    change.catch((error) => logger.warn("The preview could not be played", error));
  };
  return (
    <IconLink
      cta={isPlaying ? "Stop" : "Preview"}
      action={toggle}
      LeftIcon={isPlaying ? StopIcon : PlayIcon}
      arrowSize={0}
      customWrapper={{ alignSelf: "center" }}
    />
  );
};
