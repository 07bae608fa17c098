import { useAppSelector } from "@/store";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";

/** The club's offer beside an order that has none yet; it is taken where the member stands. */
export const JoinOffer = () => {
  const hasPromo = Boolean(useAppSelector(selectSubscriptionQuote)?.lines?.promo);
  return hasPromo ? null : <PromoBanner placement="promoCodeWrapper" />;
};
