import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { SVGImage } from "@/ui/elements/shared/SVGImage";

/** A small square picture from the club, which may be a drawing or a bitmap. */
export const ServerIcon = ({ path, size }: { path: string; size: number }) => {
  const uri = settings.staticAssetHost + path;
  return path.includes(".svg") ? (
    <SVGImage uri={uri} width={size} height={size} />
  ) : (
    <CachedImage source={{ uri }} style={{ width: size, height: size }} />
  );
};
