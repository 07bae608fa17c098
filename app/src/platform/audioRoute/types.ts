export interface AudioRouteButtonProps {
  tint: string;
  /** While the sound plays on another device. */
  activeTint: string;
  /** Points. */
  size: number;
  onOpen: () => void;
}
