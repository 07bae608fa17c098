/*
 * Draws the tiles at the foot of the player and the drawer that they open. A press stores which
 * drawer is wanted in local state and then asks the parent to open it; whether it is open is the
 * parent's state and comes back as `showAudioPlayerDrawer`. Choices turns the stored kind into a
 * list with its options, its current value and the setter to call. Closing changes the parent's
 * flag and nothing here.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { hasAudioRoutes } from "@/platform/audioRoute";
import type { Playlist, PlaylistTrack, SleepOption, SpeedOption } from "@/types";
import { AudioWaveIcon } from "@/ui/elements/icons/AudioWaveIcon";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useFootEdge } from "@/ui/useFootEdge";
import { BottomDrawer } from "./BottomDrawer";
import { ButtonsBlock, type DrawerAction, type Tile } from "./ButtonsBlock";
import { DrawerSelect } from "./DrawerSelect";
import { chapterOptions, type DrawerOption, sleepSelectOptions, speedSelectOptions } from "./drawerOptions";

type AudioPlayerDrawerBlockProps = {
  playingSpeed: SpeedOption;
  setSpeed: (speed: SpeedOption) => void;
  sleepTimer?: SleepOption;
  setSleep: (sleep: SleepOption) => void;
  /**
   * The index counts in the options that are built from `tracks`.
   */
  goToTrack: (option: DrawerOption, index: number) => void;
  data: Playlist;
  currentChapter: PlaylistTrack | null;
  tracks: PlaylistTrack[];
  setShowDrawer: (isOpen: boolean) => void;
  showAudioPlayerDrawer: boolean;
  isSmallScreen: boolean;
  isPodcast: boolean;
};

/** Speed, loudspeaker, chapters and sleep timer of the full-screen player. */
export const AudioPlayerDrawerBlock = (props: AudioPlayerDrawerBlockProps) => {
  const { playingSpeed, sleepTimer, data, setShowDrawer, showAudioPlayerDrawer, isSmallScreen } = props;
  // Undefined until a tile is first pressed, and kept after closing, so the drawer doesn't lose
  // its content while it goes away.
  const [drawerContent, setDrawerContent] = useState<DrawerAction>();
  const open = (action: DrawerAction) => {
    setDrawerContent(action);
    setShowDrawer(true);
  };
  const close = () => setShowDrawer(false);

  // This tile shows the speed itself as its icon and lights up at any speed but 1.
  const speed: Tile = {
    icon: playingSpeed.option,
    iconType: "text",
    dek: "Speed",
    action: "speedSelect",
    active: playingSpeed.value !== 1,
  };
  const device: Tile = {
    icon: "deviceIcon",
    iconType: "svg",
    dek: "Device",
    action: "deviceSelect",
    active: false,
  };
  const chapters: Tile = {
    icon: "chaptersIcon",
    iconType: "svg",
    dek: "Chapters",
    action: "chapterSelect",
    active: false,
  };
  const sleep: Tile = {
    icon: "sleepIcon",
    iconType: "svg",
    dek: "Sleep",
    action: "sleepSelect",
    active: Boolean(sleepTimer?.value),
  };

  const edge = useFootEdge(isSmallScreen ? 16 : 40);
  const devices = hasAudioRoutes ? [device] : [];
  // Podcasts get no chapters tile, so the chapter list can't be opened from here for them.
  const tiles = props.isPodcast ? [speed, ...devices, sleep] : [speed, ...devices, chapters, sleep];

  return (
    <View style={[styles.band, { paddingBottom: edge }]}>
      <ButtonsBlock data={tiles} action={open} audiobookData={data} top={-34} />
      <BottomDrawer
        visible={showAudioPlayerDrawer}
        closeAction={close}
        drawerContent={drawerContent}
        content={drawerContent && <Choices {...props} kind={drawerContent} close={close} />}
      />
    </View>
  );
};

type ChoicesProps = AudioPlayerDrawerBlockProps & { kind: DrawerAction; close: () => void };

const Choices = ({ kind, close, data, ...player }: ChoicesProps) => {
  const shared = { audiobookData: data, closeAction: close };
  if (kind === "speedSelect") {
    return (
      <DrawerSelect
        {...shared}
        options={speedSelectOptions}
        selected={player.playingSpeed.value}
        action={(speed) => player.setSpeed(speed)}
        eventName="change_speed"
      />
    );
  }
  if (kind === "sleepSelect") {
    return (
      <DrawerSelect
        {...shared}
        options={sleepSelectOptions}
        selected={player.sleepTimer?.value}
        action={(sleep) => player.setSleep(sleep)}
        eventName="change_sleep_timer"
      />
    );
  }
  // The kind left over is `chapterSelect`. Tracks are matched by `url`, and `goToTrack` is passed
  // directly because it takes the index, which the two setters above don't.
  return (
    <DrawerSelect
      {...shared}
      options={chapterOptions(player.tracks)}
      selected={player.currentChapter?.url}
      action={player.goToTrack}
      eventName="change_chapter"
      selectedIcon={<AudioWaveIcon />}
    />
  );
};

/**
 * Equals the -34 that pulls the tiles up. One row is at least 68 high, 60 plus a padding of 4 on
 * both sides, so about half of it stands above the band.
 */
const styles = StyleSheet.create({
  band: { marginTop: 34, backgroundColor: ColorPalette.gray1 },
});
