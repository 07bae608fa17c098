/*
 * Shows the message from `rafContent` only when the feature is on and the offer has been earned;
 * otherwise it renders nothing and takes no space.
 */
import { useAppFeature101 } from "@/providers/AppFeature101Provider";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";

/** The free month that a friend’s joining has earned. */
export const RafSkipRenewalOfferStatusMessage = () => {
  const { showRafSkipRenewalOfferFeature101, hasEarnedRafSkipRenewalOffer, rafContent } = useAppFeature101();
  if (!showRafSkipRenewalOfferFeature101 || !hasEarnedRafSkipRenewalOffer) return null;
  return <StatusMessage>{rafContent.RAF_SKIP_RENWAL_OFFER_STATUS_MESSAGE.dek}</StatusMessage>;
};
