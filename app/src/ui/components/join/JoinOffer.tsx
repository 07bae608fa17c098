import { useAppSelector } from "@/store";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";

/** Shows the club's offer if the order has no promotion yet. Accepting it prices the order again, on the same page. */
export const JoinOffer = () => {
  const hasPromo = Boolean(useAppSelector(selectSubscriptionQuote)?.lines?.promo);
  return hasPromo ? null : <PromoBanner placement="promoCodeWrapper" />;
};
