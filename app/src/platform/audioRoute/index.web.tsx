/*
 * Reports no audio routes on the web and renders nothing.
 */
import type { AudioRouteButtonProps } from "./types";

export const hasAudioRoutes = false;

export const AudioRouteButton = (_: AudioRouteButtonProps) => null;
