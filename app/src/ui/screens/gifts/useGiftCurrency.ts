import { useEffect } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { isFeatureStatusOn } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppDispatch, useAppSelector } from "@/store";
import { selectGiftPurchase, setCurrencyCode } from "@/store/slices/giftPurchase";

/** The country in which the gift can be redeemed. The buyer pays in its currency. */
export const useGiftCurrency = () => {
  const { currencyCode } = useAppSelector(selectGiftPurchase);
  const { featuresbyFeatureName } = useAppFeatures();
  return {
    country: currencyCode === "CAD" ? ("CA" as const) : ("US" as const),
    /** Whether the buyer may choose the country. */
    hasChoice: isFeatureStatusOn(featuresbyFeatureName["True North gifting"]),
  };
};

/** Sets the currency of a new gift to that of the buyer's country. */
export const useFirstCurrency = () => {
  const dispatch = useAppDispatch();
  const { account } = useAccount();
  const { currencyCode } = useAppSelector(selectGiftPurchase);
  const own = account?.countryCode === "CA" ? "CAD" : "USD";
  useEffect(() => {
    if (!currencyCode) dispatch(setCurrencyCode(own));
  }, [dispatch, currencyCode, own]);
};
