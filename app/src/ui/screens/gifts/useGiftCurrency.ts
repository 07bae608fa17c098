import { useEffect } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { isFeatureStatusOn } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppDispatch, useAppSelector } from "@/store";
import { selectGiftPurchase, setCurrencyCode } from "@/store/slices/giftPurchase";

/** The gift is paid in the money of the country that it can be redeemed in, at first the buyer's own. */
export const useGiftCurrency = () => {
  const dispatch = useAppDispatch();
  const { account } = useAccount();
  const { currencyCode } = useAppSelector(selectGiftPurchase);
  const { featuresbyFeatureName } = useAppFeatures();
  const own = account?.id ? (account.countryCode === "CA" ? "CAD" : "USD") : undefined;

  useEffect(() => {
    if (!currencyCode && own) dispatch(setCurrencyCode(own));
  }, [dispatch, currencyCode, own]);

  return {
    currencyCode,
    country: currencyCode === "CAD" ? ("CA" as const) : ("US" as const),
    /** Whether the buyer may choose the country. */
    hasChoice: isFeatureStatusOn(featuresbyFeatureName["True North gifting"]),
  };
};
