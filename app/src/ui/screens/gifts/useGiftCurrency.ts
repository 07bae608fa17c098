import { useEffect } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { isFeatureStatusOn } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppDispatch, useAppSelector } from "@/store";
import { selectGiftPurchase, setCurrencyCode } from "@/store/slices/giftPurchase";

/** The gift is paid in the money of the country that it can be redeemed in. */
export const useGiftCurrency = () => {
  const { currencyCode } = useAppSelector(selectGiftPurchase);
  const { featuresbyFeatureName } = useAppFeatures();
  return {
    country: currencyCode === "CAD" ? ("CA" as const) : ("US" as const),
    /** Whether the buyer may choose the country. */
    hasChoice: isFeatureStatusOn(featuresbyFeatureName["True North gifting"]),
  };
};

/** A gift begins with the buyer's own money. */
export const useFirstCurrency = () => {
  const dispatch = useAppDispatch();
  const { account } = useAccount();
  const { currencyCode } = useAppSelector(selectGiftPurchase);
  const own = account?.countryCode === "CA" ? "CAD" : "USD";
  useEffect(() => {
    if (!currencyCode) dispatch(setCurrencyCode(own));
  }, [dispatch, currencyCode, own]);
};
