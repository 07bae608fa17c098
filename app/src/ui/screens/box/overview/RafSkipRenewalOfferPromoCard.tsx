/*
 * Shows a promotional card that leads to the referral screen, for as long as the feature is on and
 * the reward hasn't been earned. The copy and image come from the feature provider, so only the
 * destination is fixed here.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAppFeature101 } from "@/providers/AppFeature101Provider";
import { PromoCard } from "@/ui/components/dynamicHome/PromoCard";

/** Offers a free renewal to a member who brings a friend. */
export const RafSkipRenewalOfferPromoCard = ({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) => {
  const { navigate } = useAppNavigation();
  const { showRafSkipRenewalOfferFeature101, hasEarnedRafSkipRenewalOffer, rafContent } = useAppFeature101();
  // Read ahead of the visibility check, so the provider has to hold this entry even when the card
  // is not shown.
  const { image, hed, dek, cta } = rafContent.RAF_SKIP_RENWAL_OFFER_PROMO_CARD;
  if (!showRafSkipRenewalOfferFeature101 || hasEarnedRafSkipRenewalOffer) return null;
  // The caller's style comes last in the array and can therefore override the zero bottom margin.
  return (
    <PromoCard
      imageUri={image}
      headline={hed}
      description={dek}
      cta={cta}
      onAction={() => navigate("AccountStack", { screen: "raf" })}
      customStyle={[{ marginBottom: 0 }, customStyle]}
    />
  );
};
