import { Image as ExpoImage, type ImageProps } from "expo-image";
import { Image as NativeImage } from "react-native";

export type { ImageProps };

/**
 * Remote pictures with a cache in memory and on disk. An informative picture needs a text in `alt`: without one, screen
 * readers skip it.
 */
export const Image = ({ alt = "", ...props }: ImageProps) => (
  // Browsers take the picture's alternative text from this label alone. Screen readers on phones skip pictures that
  // aren't `accessible`.
  <ExpoImage accessible={alt !== ""} accessibilityLabel={alt} {...props} />
);

export interface PictureSize {
  width: number;
  height: number;
}

/** How large a remote picture is. */
export const pictureSize = (uri: string) =>
  new Promise<PictureSize>((resolve, reject) =>
    NativeImage.getSize(uri, (width, height) => resolve({ width, height }), reject),
  );
