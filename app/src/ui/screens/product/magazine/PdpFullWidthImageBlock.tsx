/*
 * Shows a picture across the full width of the window. It builds the platform's address, measures
 * the picture there and derives the height from the measured proportions.
 */
import { useState } from "react";
import { Platform, useWindowDimensions } from "react-native";
import { type PictureSize, pictureSize } from "@/platform/image";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";

type PdpFullWidthImageBlockProps = { iosImg?: string; androidImg?: string };

/** A picture from edge to edge, in its own proportions. */
export const PdpFullWidthImageBlock = ({ iosImg, androidImg }: PdpFullWidthImageBlockProps) => {
  const { width } = useWindowDimensions();
  const [size, setSize] = useState<PictureSize>();
  const uri = `${settings.staticAssetHost}Lit_Mag/${Platform.OS === "ios" ? iosImg : androidImg}`;
  // Runs again when the address changes. The state is set in the returned function, which leaves
  // it to `useAsyncEffect` when to apply the result.
  useAsyncEffect(async () => {
    const measured = await tryRead("A picture of the magazine was not measured", () => pictureSize(uri));
    return () => setSize(measured);
  }, [uri]);
  // A picture of 1200 by 800 in a window 390 wide becomes 800 * 390 / 1200 = 260 high. Without a
  // measured width the height stays undefined, which also avoids dividing by zero.
  const height = size?.width ? (size.height * width) / size.width : undefined;
  return <CachedImage source={{ uri }} style={{ width: "100%", height }} />;
};
