/*
 * Chooses the layout for a card by its `type` and hands each the same card and actions.
 */
import type { LitMagCarouselCard } from "@/types";
import { ImageCard } from "./ImageCard";
import { LitMagTextImageCard } from "./LitMagTextImageCard";
import { TextCard } from "./TextCard";
import { useCardActions } from "./useCardActions";

export const AllBooksCarouselCard = ({ card }: { card: LitMagCarouselCard }) => {
  // Called before any branch, so the hook runs whatever the type.
  const props = { card, actions: useCardActions(card) };
  if (card.type === "imgLeft") return <LitMagTextImageCard {...props} isImageOnTheRight={false} />;
  if (card.type === "imgRight") return <LitMagTextImageCard {...props} />;
  // Any type not named here falls back to the text layout.
  return card.type === "img" ? <ImageCard {...props} /> : <TextCard {...props} />;
};
