/** Stand-in: the audio player's state. */

import { createContext, type ReactNode, useContext } from "react";

interface PlayerContextValue {
  /** None while nothing is loaded. */
  currentPlaylist: unknown;
}

const PlayerContext = createContext<PlayerContextValue>({ currentPlaylist: undefined });

export const PlayerContextProvider = ({ children }: { children?: ReactNode }) => children;

export const usePlayer = () => useContext(PlayerContext);
