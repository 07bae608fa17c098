export interface VideoProps {
  uri: string;
  /** Shown until the video's first frame is there. */
  poster: string;
  /** Called at each start, also when the member resumes or restarts the video with its own controls. */
  onPlay: () => void;
  onEnd: () => void;
}
