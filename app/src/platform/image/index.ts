/** Remote pictures with a cache in memory and on disk. */
export { Image, type ImageProps } from "expo-image";
