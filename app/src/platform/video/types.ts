export interface VideoProps {
  uri: string;
  /** Shown until the first picture of the film is there. */
  poster: string;
  onEnd: () => void;
}
