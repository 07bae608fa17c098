/*
 * Offers a banner that leads a gift member to add a card, or undefined so that `PromoBanner` can
 * try its next source.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { savedCard } from "@/services/account/savedCard";
import type { BannerContent } from "./bannerContent";

/** Asks a gift member who goes on with a paid plan for a card. */
export const useGiftPaymentBanner = (): BannerContent | undefined => {
  const { account } = useAccount();
  const { navigate } = useAppNavigation();
  const isGift = account?.policy?.type === "Member" && account.policy.subType === "Gift";
  // No renewal plan means that nothing will be charged after the gift, and a saved card means that
  // nothing is left to ask.
  if (!isGift || !account.renewalPlan || savedCard(account.paymentMethod)) return undefined;
  return {
    id: 0,
    message: "Howdy! We need your payment info to keep your membership going after your gift ends.",
    cta: "Update now.",
    bannerStyle: "default",
    action: () => {
      navigate("AccountStack", { screen: "giftRejoinReview" });
    },
  };
};
