/*
 * Draws one editorial card of a magazine, choosing the block by the card's `type`, and offers a
 * check to sort out unknown types beforehand.
 */
import type { LitMagPdpCard } from "@/types";
import { PdpFullWidthImageBlock } from "./PdpFullWidthImageBlock";
import { PdpImageTextBlock } from "./PdpImageTextBlock";
import { PdpTextBlock } from "./PdpTextBlock";

/**
 * A new kind needs an entry here and, unless it is an image beside text, a branch in
 * `EditorialCard`.
 */
const kinds = ["imgLeft", "imgRight", "blurb", "fullWidthImage"];

/** The club may send kinds that this version doesn't know. */
export const isKnownCard = ({ type }: LitMagPdpCard) => kinds.includes(type);

/**
 * Expects a card that passed `isKnownCard`. Any type without a branch of its own, even an unknown
 * one, ends up as an image with text, and the image is on the right only for "imgRight".
 */
export const EditorialCard = ({ card }: { card: LitMagPdpCard }) => {
  const { type, img, caption, backgroundColor, hed, dek, iosImg, androidImg } = card;
  if (type === "blurb") return <PdpTextBlock hed={hed} dek={dek} withLetterSpacing />;
  if (type === "fullWidthImage") return <PdpFullWidthImageBlock iosImg={iosImg} androidImg={androidImg} />;
  return (
    <PdpImageTextBlock
      img={img}
      caption={caption}
      backgroundColor={backgroundColor || undefined}
      isImageOnTheRight={type === "imgRight"}
    />
  );
};
