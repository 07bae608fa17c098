import type { Account, DHCard } from "@/types";

/** A card's picture, or its film when it has none. */
export const mediaOf = ({ img, video }: DHCard) => img || video;

/** The data that all events of a card contain. */
export const cardEventData = (
  card: DHCard,
  homePageId: number | undefined,
  account: Account | null | undefined,
  media: string | null | undefined,
) => ({
  cardType: card.type,
  media,
  userAccountId: account?.id,
  userPolicyId: account?.policy?.id,
  userLastPlan: account?.lastPlan,
  userCycles: account?.cycles,
  userCredits: account?.credits,
  homePageId,
  homePageCardPosition: card.position,
  userBff: account?.loyaltyStats?.qualified,
  homepageCardId: card.id,
});

export type DHCardEventData = ReturnType<typeof cardEventData>;

/** Events of a carousel spell the card's id `homePageCardId`, and leave out `media`, since it has several pictures. */
export const carouselEventData = ({ media: _media, homepageCardId, ...data }: DHCardEventData) => ({
  ...data,
  homePageCardId: homepageCardId,
});
