/*
 * Picks the block that draws a card of the feed. A special header style is looked for first, then
 * the card's type decides, and an unknown type draws nothing. The blocks get the card and the id
 * of the home page; only the spotlight and the pill are also handed `goTo`.
 */
import type { DHCard } from "@/types";
import { CarouselBlocksWrapper } from "@/ui/containers/dynamicHome/CarouselBlocksWrapper";
import type { GoTo } from "@/ui/containers/dynamicHome/CtaBlock";
import { ImageTextBlock } from "@/ui/containers/dynamicHome/ImageTextBlock";
import { OpenTextPromptBlock } from "@/ui/containers/dynamicHome/OpenTextPromptBlock";
import { PillBlock } from "@/ui/containers/dynamicHome/PillBlock";
import { PollBlock } from "@/ui/containers/dynamicHome/PollBlock";
import { SpotlightBlock } from "@/ui/containers/dynamicHome/SpotlightBlock";
import { VideoTextCard } from "@/ui/containers/dynamicHome/VideoTextCard";

type FeedCardProps = { card: DHCard; homePageId: number; goTo: GoTo; showMultipleCTAs: boolean };

/** Renders a card by its type. */
export const FeedCard = ({ card, homePageId, goTo, showMultipleCTAs }: FeedCardProps) => {
  const given = { data: card, homePageId };
  // Comes before the switch because the style overrides the type: an "image" card with this style
  // becomes a `SpotlightBlock`, not an `ImageTextBlock`. A card without `styles` goes on to the
  // switch.
  if (card.styles?.some(({ name }) => name === "SPECIAL_HEADER_ABOVE_ASSET")) {
    return <SpotlightBlock {...given} goTo={goTo} />;
  }
  switch (card.type) {
    case "pill":
      return <PillBlock {...given} goTo={goTo} showMultipleCTAs={showMultipleCTAs} />;
    case "video":
      return <VideoTextCard {...given} />;
    case "image":
      return <ImageTextBlock {...given} />;
    case "carousel":
      return <CarouselBlocksWrapper {...given} />;
    case "poll":
      // `PollBlock` takes the card as `poll` instead of `data`, so `given` can't be spread here.
      return <PollBlock poll={card} homePageId={homePageId} />;
    case "openTextPrompt":
      return <OpenTextPromptBlock {...given} />;
    default:
      // A type without a case above doesn't compile. At run time a newer club may send one that this app doesn't know.
      card.type satisfies never;
      return null;
  }
};
