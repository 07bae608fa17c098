/*
 * Builds an SVG's address on the static asset host from its name.
 */
import { pathSegment } from "@/api/encode";
import { settings } from "@/settings";

export const readiconAddress = (img: string) =>
  `${settings.staticAssetHost}Readicons/${pathSegment(img)}.svg`;
