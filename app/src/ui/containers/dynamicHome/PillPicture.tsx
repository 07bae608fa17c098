/*
 * Draws a pill's picture, as an SVG or as a cached image depending on the file's ending, and tells
 * the parent when it may show its words.
 */
import { useEffect, useEffectEvent } from "react";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { SVGImage } from "@/ui/elements/shared/SVGImage";

/** The small picture of a pill. A drawing counts as loaded at once. */
export const PillPicture = ({ path, onLoad }: { path: string; onLoad: () => void }) => {
  const uri = settings.staticAssetHost + path;
  const isDrawing = path.endsWith(".svg");
  // Reads the latest onLoad without making it a dependency. PillBlock passes a new function on
  // each render, which would otherwise run the effect again.
  const report = useEffectEvent(onLoad);
  useEffect(() => {
    if (isDrawing) report();
  }, [isDrawing]);
  if (isDrawing) return <SVGImage uri={uri} width="60px" height="60px" />;
  return (
    <CachedImage
      source={{ uri }}
      contentFit="contain"
      onLoad={onLoad}
      style={{ width: 60, minHeight: 60, borderRadius: 4 }}
    />
  );
};
