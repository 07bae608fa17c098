import { Image, type ImageProps } from "@/platform/image";

/** A picture that is drawn from the device's own copy once its address has been fetched. */
export const CachedImage = (props: ImageProps) => <Image cachePolicy="disk" {...props} />;
