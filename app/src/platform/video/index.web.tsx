import type { VideoProps } from "./types";

/** Plays a film at once, with the browser's own controls. */
export const Video = ({ uri, poster, onPlay, onEnd }: VideoProps) => (
  // biome-ignore lint/a11y/useMediaCaption: the club has no captions for its films
  <video
    src={uri}
    poster={poster}
    autoPlay
    playsInline
    controls
    onPlay={onPlay}
    onEnded={onEnd}
    style={{ display: "block", width: "100%", height: "100%", objectFit: "cover" }}
  />
);
