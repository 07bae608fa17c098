/*
 * Fills a card with a square picture and a link below it. The wrapper gets the headline, the
 * description and the choice to show reactions, which is on unless the caller turns it off.
 */
import { StyleSheet } from "react-native";
import type { CardText } from "@/types";
import { CardLink } from "@/ui/containers/dynamicHome/CardLink";
import { CardWrapper } from "@/ui/containers/dynamicHome/CardWrapper";
import { CachedImage } from "@/ui/elements/shared/CachedImage";

type ImageTextCardProps = {
  cardId: number;
  imageUri: string;
  headline?: CardText;
  description?: CardText;
  cta?: string;
  ctaAction?: string;
  showReactions?: boolean;
};

export const ImageTextCard = ({
  cardId,
  imageUri,
  headline,
  description,
  cta,
  ctaAction,
  showReactions = true,
}: ImageTextCardProps) => (
  <CardWrapper id={cardId} hed={headline} dek={description} showReactions={showReactions}>
    <CachedImage source={{ uri: imageUri }} contentFit="cover" style={look.image} />
    <CardLink cta={cta} ctaAction={ctaAction} />
  </CardWrapper>
);

/**
 * The height follows from the width, so a card 300 wide shows a picture 300 high, and `cover`
 * crops an image that isn't square.
 */
const look = StyleSheet.create({ image: { width: "100%", aspectRatio: 1 } });
