import { Image as ExpoImage, type ImageProps } from "expo-image";

export type { ImageProps };

/** Remote pictures with a cache in memory and on disk. One that says something needs its words in `alt`. */
export const Image = ({ alt = "", ...props }: ImageProps) => (
  // In the browser the text of the picture itself comes from this label alone.
  <ExpoImage accessibilityLabel={alt} {...props} />
);
