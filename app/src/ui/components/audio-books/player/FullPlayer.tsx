/*
 * Lays out the full-screen player as one scrolling page: the backdrop, the minimize button, the
 * artwork, the track information and a foot with either the redeem offer or the drawer tiles.
 * Speed, sleep timer, current track and the open state of the drawer come from `usePlayer`, and
 * its setters are passed down to the tiles. The window's size sets the measures on each render.
 * Backdrop holds a piece of local state, the picture's height.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { usePlayer } from "@/providers/PlayerContextProvider";
import type { Playlist } from "@/types";
import { useShowMessage } from "@/ui/containers/frames/useShowMessage";
import { ShowMessageContext } from "@/ui/elements/form/showMessage";
import { PointerIcon } from "@/ui/elements/icons/PointerIcon";
import { Link } from "@/ui/elements/navigation/Link";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { RedeemFreeAudiobookCTA } from "../RedeemFreeAudiobookCTA";
import { AudioPlayerDrawerBlock } from "./AudioPlayerDrawerBlock";
import { ControlButton } from "./ControlButton";
import { PlayerInformation } from "./PlayerInformation";
import { PlayerPicture } from "./PlayerPicture";
import { usePlayerControls } from "./usePlayerControls";

const SMALL_WINDOW = 700;

/**
 * `isRedeemMode` takes effect just when the playlist has a `pdpId`; without one the drawer tiles
 * stay.
 */
type FullPlayerProps = { playlist: Playlist; isRedeemMode: boolean; exp158: number };

/** The full-screen player. */
export const FullPlayer = ({ playlist, isRedeemMode, exp158 }: FullPlayerProps) => {
  const player = usePlayer();
  const { currentTrack, handleClickTrack } = player;
  const { showPdp, goToTrack } = usePlayerControls();
  const { width, height } = useWindowDimensions();
  // Includes 700 itself. A small window gets smaller artwork, less space above it and a smaller
  // edge at the foot.
  const isSmallScreen = height <= SMALL_WINDOW;
  // The change is handed to `handleClickTrack` with the event's name instead of being made here.
  const collapse = () => handleClickTrack("minimize_player", () => player.setExpandAudioPlayer(false));
  const artworkSize = isSmallScreen ? 190 : 238;
  // Goes to both the scroll view and `useShowMessage`, which thus gets hold of this page.
  const page = useRef<ScrollView>(null);

  // The backdrop's key is its file, so a new picture starts with fresh state instead of the height
  // of the one before. It comes first and takes no space, so the blocks after it are drawn over
  // it.
  return (
    <ShowMessageContext value={useShowMessage(page)}>
      <ScrollView ref={page} style={styles.page} contentContainerStyle={styles.content}>
        <Backdrop key={playlist.backgroundImage} file={playlist.backgroundImage} width={width} />
        <View style={[styles.artworkBlock, isSmallScreen && styles.low]}>
          <View style={styles.collapse}>
            <ControlButton accessibilityLabel="Minimize player" onPress={collapse}>
              <PointerIcon size={20} />
            </ControlButton>
          </View>
          <View style={styles.artwork}>
            <PlayerPicture
              file={currentTrack?.artwork}
              style={{ width: artworkSize, height: artworkSize, borderRadius: 8 }}
            />
          </View>
          {playlist.isPreview && playlist.isFreeAudiobook && (
            <Link
              type="center"
              size={16}
              top={16}
              custom={styles.details}
              accessibilityLabel="listenNow"
              onPress={() => handleClickTrack("clicks_audioplayer_see_details", showPdp)}
            >
              See details
            </Link>
          )}
        </View>
        <PlayerInformation playlist={playlist} />
        <View style={styles.foot}>
          {isRedeemMode && playlist.pdpId ? (
            <RedeemFreeAudiobookCTA pdpId={playlist.pdpId} exp158={exp158} />
          ) : (
            <AudioPlayerDrawerBlock
              playingSpeed={player.playingSpeed}
              setSpeed={player.setSpeed}
              sleepTimer={player.sleepTimer}
              setSleep={player.setSleep}
              goToTrack={(_option, index) => goToTrack(index)}
              data={playlist}
              currentChapter={currentTrack}
              tracks={playlist.tracks}
              setShowDrawer={player.setExpandAudioPlayerDrawer}
              showAudioPlayerDrawer={player.showAudioPlayerDrawer}
              isSmallScreen={isSmallScreen}
              isPodcast={Boolean(playlist.podcastType)}
            />
          )}
        </View>
      </ScrollView>
    </ShowMessageContext>
  );
};

/** The background picture across the top, in its own aspect ratio. */
const Backdrop = ({ file, width }: { file?: string; width: number }) => {
  // Unknown until the picture has loaded; half the width fills in, such as 200 for a width of 400.
  const [height, setHeight] = useState<number>();
  // A picture of 800 by 600 at a width of 400 gets 600 * 400 / 800 - 20 = 280, and `cover` crops
  // what no longer fits.
  return (
    <PlayerPicture
      file={file}
      contentFit="cover"
      onLoad={({ source }) => setHeight((source.height * width) / source.width - 20)}
      style={[styles.backdrop, { width, height: height ?? width / 2 }]}
    />
  );
};

/**
 * `content` and `foot` both grow, so on a page shorter than the window the foot's contents sit at
 * the bottom; a longer page scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  content: { flexGrow: 1 },
  backdrop: { position: "absolute", top: 0, left: 0 },
  artworkBlock: { paddingTop: 72, paddingBottom: 16, alignItems: "center" },
  low: { paddingTop: 56 },
  collapse: {
    position: "absolute",
    left: 20,
    top: 20,
    borderRadius: 20,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 1, y: 1, blur: 6, opacity: 0.2 }),
  },
  artwork: {
    borderRadius: 8,
    backgroundColor: ColorPalette.gray1,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 4, blur: 16, opacity: 0.3 }),
  },
  details: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    overflow: "hidden",
    backgroundColor: ColorPalette.white,
  },
  foot: { flexGrow: 1, justifyContent: "flex-end", backgroundColor: ColorPalette.white },
});
