import { useFileAddress } from "@/platform/files/useFileAddress";
import type { ImageProps } from "@/platform/image";
import { CachedImage } from "@/ui/elements/shared/CachedImage";

/** Of a downloaded book it lies on the device, of a preview or an episode at the club. */
export const PlayerPicture = ({ file, ...props }: Omit<ImageProps, "source"> & { file?: string }) => {
  const uri = useFileAddress(file);
  return <CachedImage source={uri ? { uri } : null} {...props} />;
};
