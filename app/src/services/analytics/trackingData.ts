/*
 * Builds the properties of a button press and logs them as an event named after the button's text:
 * "Add to Cart" becomes `clicks_add_to_cart`. Without a product, the book's fields are empty
 * strings.
 */
import { getAudiobookURL } from "@/services/audio/audioFormat";
import type { Pdp } from "@/types";
import { logEvent } from "./analyticsService";
import type { EventProperties } from "./eventLog";

/** What a press on an audiobook's button reports. */
export const trackingData = (
  product: Pdp | null | undefined,
  cta: string,
  origin: string | undefined,
  exp158: number | undefined,
  extra: EventProperties = {},
) => {
  const audiobook = product?.audiobook;
  return {
    eventName: `clicks_${cta.toLowerCase().replaceAll(" ", "_")}`,
    image: audiobook?.coverImage || "",
    title: audiobook?.title || "",
    assetId: audiobook?.id || "",
    url: product?.title && audiobook?.id ? getAudiobookURL(product.title, audiobook.id) : "",
    exp158,
    origin,
    cta,
    ...extra,
  };
};

export const handleClickTrack = (
  product: Pdp | null | undefined,
  cta: string,
  origin: string | undefined,
  exp158: number | undefined,
  extra: EventProperties = {},
) => {
  // `extra` is merged only afterwards, so an `eventName` in it changes the property but not the
  // name of the logged event.
  const data = trackingData(product, cta, origin, exp158);
  return logEvent(data.eventName, { ...data, ...extra });
};
