import type { Promo, RcRewards, SwagProduct } from "@/types";
import { claimMessage } from "./messages";

interface Prize {
  year: number;
  tier: number;
  /** The page of the prize; its one variant has the tenfold number. */
  pdpId: number;
  name: string;
  picture: string;
  description: string;
}

/** The prizes of the reading challenge. Of each tier's prizes, the first is the one that is offered. */
const prizes: Prize[] = [
  {
    year: 2024,
    tier: 1,
    pdpId: 2228,
    name: "The Book Boss Hat",
    picture: "Book_Boss_Hat",
    description: "Keeps the sun off the page, and tells the whole beach who is in charge.",
  },
  {
    year: 2024,
    tier: 2,
    pdpId: 2229,
    name: "The Challenge Crusher Hammer",
    picture: "Challenge_Crusher_Hammer",
    description: "Solid brass, no longer than a bookmark. For nuts, tacks and bragging.",
  },
  {
    year: 2025,
    tier: 1,
    pdpId: 2230,
    name: "The Book Boss Gavel",
    picture: "Book_Boss_Gavel",
    description: "One knock, and the whole table hears what you thought of the ending.",
  },
  {
    year: 2025,
    tier: 2,
    pdpId: 2231,
    name: "The Page Pulverizer Mallet",
    picture: "Page_Pulverizer_Mallet",
    description: "Turned from beech, heavy as a trilogy. Thirty books went into it.",
  },
];

const variantOf = (pdpId: number) => pdpId * 10;

/** The prizes' pages. The shop doesn't list them, and nobody can buy them. */
export const prizeGoods: Record<string, SwagProduct> = Object.fromEntries(
  prizes.map(({ pdpId, name, picture, description }) => [
    pdpId,
    {
      name,
      featuredImg: picture,
      images: [`${picture}_1`, `${picture}_2`],
      products: [
        {
          id: variantOf(pdpId),
          attributes: {},
          isInStock: true,
          price: 0,
          cadPrice: 0,
          bffPrice: 0,
          cadBffPrice: 0,
        },
      ],
      description,
      abstract: "You can’t buy it. You can only read for it.",
    },
  ]),
);

/** A code for each year and tier, such as "RC2025A". */
export const prizePromos: Record<string, Promo> = Object.fromEntries(
  prizes.map(({ year, tier, name }, index) => {
    const code = `RC${year}${tier === 1 ? "A" : "B"}`;
    const promo: Promo = {
      id: 61 + index,
      code,
      adjustmentType: "Fixed Price",
      value: 0,
      description: `${name}, for free.`,
    };
    return [code, promo];
  }),
);

export const rewards: RcRewards = {};
for (const { year, tier, pdpId } of prizes) rewards[year] = { ...rewards[year], [tier]: [{ pdpId }] };

/** The message that is active while this prize can be claimed; none for other products. */
export const claimOf = (productId: number | string) => {
  const prize = prizes.find(({ pdpId }) => String(variantOf(pdpId)) === String(productId));
  return prize && claimMessage(prize.year, prize.tier);
};

/** Whether the promotion is the one that gives this product. */
export const givesPrize = (promoId: string, productId: number) =>
  prizes.some(({ pdpId }, index) => String(61 + index) === promoId && variantOf(pdpId) === productId);
