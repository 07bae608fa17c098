/*
 * Supplies the 2025 pictures, texts and prize buttons to the shared congratulation, which calls
 * back with the number of the tier to celebrate. Region features decide whether a prize can be
 * redeemed already.
 */
import { useAccount } from "@/providers/AccountProvider";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { PrizeActions, TierCongratulation } from "../TierCongratulation";

/**
 * Keyed by tier, then by whether the prize can be claimed now or is still to come.
 */
const copy = {
  1: {
    claim: {
      heading: "Book Boss, claim your prize.",
      text: "It pairs perfectly with good fiction and a power blazer, or so we’ve heard.",
    },
    wait: {
      heading: "First over the finish line.",
      text: "You conquered the Reading Challenge at record speed. Your reward is still in the works, just watch this space.",
    },
  },
  2: {
    claim: {
      heading: "Claim your prize, Page Pulverizer.",
      text: "Only the fiercest competitors are worthy of this title. Enjoy, you earned it.",
    },
    wait: {
      heading: "Your conquered the Reading Challenge.",
      text: "More than 30 books, countless pages, endless reviews, and many tealcrates stood in your way. Your reward will be substantial—when it’s ready.",
    },
  },
};

/** Congratulates on a finished tier of 2025. */
export const CongratsModalTier2025 = () => {
  const { account, isMember, isCourtesy, isRejoin } = useAccount();
  const { showFeatureForRegion } = useAppFeatures();
  return (
    <TierCongratulation
      title="Reading Challenge 2025"
      isHeldBack={isRejoin}
      congratulate={(tier) => {
        // The feature's name contains the tier, as in "Tier 1 RC Redemption 2025", so the two
        // tiers can open separately and by region. The claim text also requires a member or
        // courtesy account; the buttons depend on this flag alone.
        const isRedeemable = showFeatureForRegion(`Tier ${tier} RC Redemption 2025`);
        return {
          picture: tier === 1 && account?.countryCode === "CA" ? "tier1can.gif" : `tier${tier}.gif`,
          ...copy[tier][isRedeemable && (isMember || isCourtesy) ? "claim" : "wait"],
          actions: isRedeemable && <PrizeActions year={2025} tier={tier} />,
        };
      }}
    />
  );
};
