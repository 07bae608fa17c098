/*
 * Shares the player, which lives outside React, through a context. The player holds the state, and
 * the provider subscribes to it, starts player.follow on mount and joins each new state with the
 * player's operations.
 */
import { createContext, type ReactNode, useContext, useEffect, useSyncExternalStore } from "react";
import type { PlayerContextValue } from "@/types";
import { player } from "./player/player";
import { firstState } from "./player/playerState";

/** The context's value outside the provider. */
export const emptyPlayer: PlayerContextValue = { ...firstState, ...player.operations };

/**
 * Outside the provider the state stays at its first value, though the operations still act on the
 * shared player.
 */
export const PlayerContext = createContext<PlayerContextValue>(emptyPlayer);

export const PlayerContextProvider = ({ children }: { children?: ReactNode }) => {
  const state = useSyncExternalStore(player.subscribe, player.get);
  useEffect(player.follow, []);
  return (
    <PlayerContext.Provider value={{ ...state, ...player.operations }}>{children}</PlayerContext.Provider>
  );
};

export const usePlayer = () => useContext(PlayerContext);
