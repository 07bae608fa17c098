/*
 * Lays out the lower block of the full-screen player: the scrolling title, the name of the book or
 * podcast, the scrubber with its times, and the three buttons. Everything that changes comes from
 * the player context, while the playlist only decides between book, preview and podcast. Commands
 * go through `usePlayerControls`, as in the small player, but this block also offers the jump
 * forward.
 */
import { StyleSheet, View } from "react-native";
import { usePlayer } from "@/providers/PlayerContextProvider";
import type { Playlist } from "@/types";
import { Forward15Icon } from "@/ui/elements/icons/Forward15Icon";
import { PauseIcon } from "@/ui/elements/icons/PauseIcon";
import { PlayIcon } from "@/ui/elements/icons/PlayIcon";
import { Rewind15Icon } from "@/ui/elements/icons/Rewind15Icon";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { AudioSrubber } from "./AudioSrubber";
import { ControlButton } from "./ControlButton";
import { Marquee } from "./Marquee";
import { usePlayerControls } from "./usePlayerControls";

/**
 * Keyed by `podcastType`. A new type needs an entry here, or the line under the title stays empty.
 */
const podcastNames = { TRLK: "Tourlark", RDLK: "Readlark" };

/** The title, the position and the controls of the full-screen player. */
export const PlayerInformation = ({ playlist }: { playlist: Playlist }) => {
  const player = usePlayer();
  const { currentTrack, progress, isPlaying } = player;
  const controls = usePlayerControls();
  // A set `podcastType` swaps the book title for the podcast's name and tells the scrubber that it
  // shows a podcast. A preview gets no time left in the book.
  const { podcastType, bookTitle, isPreview } = playlist;
  // `controls.scrub` is called during the render, which only fixes the event name. The function it
  // returns runs when a drag ends, and receives the seconds.
  return (
    <View style={styles.block}>
      <Marquee speed={30} delay={1000} style={styles.title}>
        {currentTrack?.title ?? ""}
      </Marquee>
      <P1Alt bottom={24}>{podcastType ? podcastNames[podcastType] : bookTitle}</P1Alt>
      <AudioSrubber
        showTime
        value={progress.position}
        totalDuration={progress.duration}
        scrubColor={ColorPalette.black}
        playingSpeed={player.playingSpeed.value}
        timeLeftInBook={isPreview ? undefined : player.getTotalTimeRemaining(progress.position)}
        isPodcast={Boolean(podcastType)}
        handleClickTrack={player.handleClickTrack}
        onScrubbingComplete={controls.scrub("scrubbed_audiobook_mainPlayer")}
      />
      <View style={styles.controls}>
        <ControlButton accessibilityLabel="rewind" size={48} onPress={controls.rewind}>
          <Rewind15Icon size={32} />
        </ControlButton>
        <ControlButton accessibilityLabel="PlayPause" size={56} onPress={controls.playOrPause}>
          {isPlaying ? <PauseIcon size={44} /> : <PlayIcon size={44} />}
        </ControlButton>
        <ControlButton accessibilityLabel="skipForward" size={48} onPress={controls.skipForward}>
          <Forward15Icon size={32} />
        </ControlButton>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // The background covers the lower end of a tall picture, which would otherwise lie behind the text.
  block: { paddingHorizontal: 20, paddingTop: 24, backgroundColor: ColorPalette.white },
  title: {
    fontFamily: "FoldGrotesquePro-Medium",
    fontSize: 20,
    lineHeight: 26,
    color: ColorPalette.black,
  },
  controls: {
    marginVertical: 16,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 32,
  },
});
