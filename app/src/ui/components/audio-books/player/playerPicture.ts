import type { Playlist } from "@/types";

/** Pictures of a downloaded book lie on the device; those of previews and episodes come from the club. */
export const pictureAddress = ({ isPreview, podcastType }: Playlist, picture?: string) => {
  if (!picture) return undefined;
  return isPreview || podcastType ? picture : `file:///${picture}`;
};
