/*
 * Draws the small card of the player: a scrubber along the top, then picture, title and time left,
 * then the buttons. It keeps no state: position, track and play state come from the player
 * context, and the commands come from `usePlayerControls`. A press on the picture or the texts
 * leads to the full-screen player or, for some previews, to the product page. An error boundary
 * encloses the card, so a failure while it renders doesn't take the page with it.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { usePlayer } from "@/providers/PlayerContextProvider";
import type { Playlist } from "@/types";
import { useActionBarHeight, useTabBarHeight } from "@/ui/containers/banners/footHeights";
import { CloseX } from "@/ui/elements/icons/CloseX";
import { PauseIcon } from "@/ui/elements/icons/PauseIcon";
import { PlayIcon } from "@/ui/elements/icons/PlayIcon";
import { Rewind15Icon } from "@/ui/elements/icons/Rewind15Icon";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { useFootEdge } from "@/ui/useFootEdge";
import { AudioSrubber } from "./AudioSrubber";
import { ControlButton } from "./ControlButton";
import { Marquee } from "./Marquee";
import { PlayerPicture } from "./PlayerPicture";
import { usePlayerControls } from "./usePlayerControls";

/**
 * In redeem mode a preview opens the full-screen player, like a whole book does.
 */
type MiniPlayerProps = { playlist: Playlist; isRedeemMode: boolean };

/** The small player: a card above the tab bar. */
export const MiniPlayer = ({ playlist, isRedeemMode }: MiniPlayerProps) => {
  const player = usePlayer();
  const { currentTrack, progress, isPlaying, handleClickTrack } = player;
  const controls = usePlayerControls();
  // A height above 0 means that at least one bar lies below the card. With neither, a white strip
  // is drawn under the card, so that the page doesn't show through there.
  const isOverBar = useActionBarHeight() + useTabBarHeight() > 0;
  const edge = useFootEdge(20);
  // Sizes the play, pause and close icons: 20 for a podcast, 15 for a book. The rewind icon stays
  // at 20 for both.
  const iconSize = playlist.podcastType ? 20 : 15;
  // Both ways pass through `handleClickTrack`, each with its own event name. `showPdp` returns
  // early if the playlist has no `pdpId`, so such a preview stays where it is when pressed.
  const open = () => {
    if (playlist.isPreview && !isRedeemMode) handleClickTrack("minimize_player", controls.showPdp);
    else handleClickTrack("maximize_player", () => player.setExpandAudioPlayer(true));
  };
  // With `box-none` the frame takes no touches itself. Its 16 points of padding above the card
  // would otherwise block the page behind them, while the scrubber and the buttons inside still
  // respond. The time reads "--:--" as long as the duration is 0 or unknown.
  return (
    <ErrorBoundary>
      <View pointerEvents="box-none" style={styles.frame}>
        <View style={styles.card}>
          <AudioSrubber
            value={progress.position}
            totalDuration={progress.duration}
            handleClickTrack={handleClickTrack}
            onScrubbingComplete={controls.scrub("scrubbed_audiobook_miniPlayer")}
          />
          <View style={styles.row}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="miniPlayer"
              activeOpacity={0.8}
              onPress={open}
              style={styles.opener}
            >
              <PlayerPicture file={currentTrack?.artwork} style={styles.artwork} />
              <View style={styles.texts}>
                <Marquee speed={100} delay={2000} style={styles.title}>
                  {currentTrack?.title ?? ""}
                </Marquee>
                <P3>{progress.duration ? player.getChapterTimeLeft() : "--:--"}</P3>
              </View>
            </TouchableOpacity>
            <ControlButton accessibilityLabel="rewind" onPress={controls.rewind}>
              <Rewind15Icon size={20} />
            </ControlButton>
            <ControlButton accessibilityLabel="PlayPause" onPress={controls.playOrPause}>
              {isPlaying ? <PauseIcon size={iconSize} /> : <PlayIcon size={iconSize} />}
            </ControlButton>
            <ControlButton accessibilityLabel="Close player" onPress={controls.close}>
              <CloseX size={iconSize} />
            </ControlButton>
          </View>
        </View>
        {!isOverBar && <View style={[styles.foot, { height: edge }]} />}
      </View>
    </ErrorBoundary>
  );
};

const styles = StyleSheet.create({
  // Room for the touch area of the scrubber, which begins above the card.
  frame: { paddingTop: 16 },
  card: {
    // Overlaps the tab bar. Otherwise a line of the page could show between them.
    marginBottom: -1,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 0, y: -2, blur: 8, opacity: 0.16 }),
  },
  /** Fills the space between the card and the bottom of the screen. */
  foot: {
    position: "absolute",
    top: "100%",
    left: 0,
    right: 0,
    backgroundColor: ColorPalette.white,
  },
  row: { flexDirection: "row", alignItems: "center", paddingRight: 12 },
  opener: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingLeft: 20,
    paddingVertical: 8,
  },
  artwork: { width: 44, height: 44, borderRadius: 4, backgroundColor: ColorPalette.gray1 },
  texts: { flex: 1, marginRight: 8 },
  title: {
    fontFamily: "FoldGrotesquePro-Medium",
    fontSize: 16,
    lineHeight: 24,
    color: ColorPalette.black,
  },
});
