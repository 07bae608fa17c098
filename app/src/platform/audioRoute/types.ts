export interface AudioRouteButtonProps {
  tint: string;
  /** While the sound goes elsewhere. */
  activeTint: string;
  /** Points. */
  size: number;
  onOpen: () => void;
}
