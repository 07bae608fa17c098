/** Stand-in: the audio player's state. */

import { createContext, type ReactNode, useContext } from "react";
import type { PlayerContextValue } from "@/types";

const nothing = async () => {};

/** What a reader outside the provider sees: a player that holds nothing. */
export const emptyPlayer: PlayerContextValue = {
  currentPlaylist: null,
  currentTrack: null,
  progress: { duration: 0, position: 0, buffered: 0 },
  isPlaying: false,
  playingSpeed: { option: "1x", value: 1 },
  showExpandedAudioPlayer: false,
  showAudioPlayerDrawer: false,
  playPlaylist: nothing,
  playTRLK: nothing,
  closeAudioPlayer: nothing,
  handleAppStateChange: () => {},
  setSpeed: () => {},
  setSleep: () => {},
  getTotalTimeRemaining: () => "",
  getChapterTimeLeft: () => "",
  togglePlayback: nothing,
  skipToTrack: nothing,
  seekTo: nothing,
  jumpBy: nothing,
  handleClickTrack: (_name, action) => action?.(),
  updateSpeedOnFocus: nothing,
  updateDuration: nothing,
  setCurrentPlaylist: () => {},
  setExpandAudioPlayer: () => {},
  setExpandAudioPlayerDrawer: () => {},
};

export const PlayerContext = createContext<PlayerContextValue>(emptyPlayer);

export const PlayerContextProvider = ({ children }: { children?: ReactNode }) => children;

export const usePlayer = () => useContext(PlayerContext);
