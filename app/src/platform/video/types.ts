export interface VideoProps {
  uri: string;
  /** Shown until the first picture of the film is there. */
  poster: string;
  /** Also when it goes on or begins anew by its own controls. */
  onPlay: () => void;
  onEnd: () => void;
}
