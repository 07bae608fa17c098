import { useFileAddress } from "@/platform/files/useFileAddress";
import type { ImageProps } from "@/platform/image";
import { CachedImage } from "@/ui/elements/shared/CachedImage";

/** A picture of the player: a file on the device for a downloaded book, otherwise one that the club serves. */
export const PlayerPicture = ({ file, ...props }: Omit<ImageProps, "source"> & { file?: string }) => {
  const uri = useFileAddress(file);
  return <CachedImage source={uri ? { uri } : null} {...props} />;
};
