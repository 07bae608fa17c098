/*
 * Works out what a newcomer pays: the first month by fixed rules, the later months from prices the
 * club sends. The hook gathers region, theme and feature statuses and hands them to
 * firstMonthPrice, which is pure and can be tested with plain facts.
 */
import { storeSettingsApi } from "@/api/storeSettingsApi";
import { useRegion } from "@/providers/RegionProvider";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useClubRead } from "@/services/useClubRead";
import { useAppSelector } from "@/store";

const themesWithFiveDollarOffer = [7, 8, 11];

interface PriceFacts {
  canadaMode: boolean;
  countryHeader: string;
  themeId?: number;
  /** The statuses of two feature switches. */
  decemberOffer?: string;
  higherCanadaPrice?: string;
}

export const firstMonthPrice = ({
  canadaMode,
  countryHeader,
  themeId = 0,
  decemberOffer,
  higherCanadaPrice,
}: PriceFacts) => {
  // Either sign is enough. Canada mode with a US header counts as Canada, yet the $5 price is
  // tested first and looks at the header alone.
  const isInCanada = canadaMode || countryHeader === "CA";
  // The default theme 0 is not in the list, so an unknown theme brings no offer.
  const hasOffer = decemberOffer !== "Active" && themesWithFiveDollarOffer.includes(themeId);
  if (countryHeader === "US" && hasOffer) return "5";
  if (isInCanada && higherCanadaPrice === "Active") return "14.99";
  return isInCanada && higherCanadaPrice === "Phase1" ? "19.99" : "9.99";
};

/** What a membership costs a newcomer. The monthly price is absent until it is known. */
export const useMembershipPrices = () => {
  const { canadaMode, countryHeader } = useRegion();
  const { featuresbyFeatureName } = useAppFeatures();
  const themeId = useAppSelector((state) => state.store?.theme?.id);
  const known = useAppSelector((state) => state.store?.defaultMonthlyLeadPrices);
  // The store gets the prices only after a sign-in, and this page is for visitors.
  const { answer } = useClubRead("monthlyPrices", storeSettingsApi.getDefaultMonthlyLeadPrices, {
    isWanted: known === undefined,
  });
  // Prices in the store win over the club's answer, which is asked for only when the store has
  // none.
  const prices = known ?? answer;
  return {
    firstMonth: firstMonthPrice({
      canadaMode,
      countryHeader,
      themeId,
      decemberOffer: featuresbyFeatureName["December Enrollment Offer"]?.status,
      higherCanadaPrice: featuresbyFeatureName["Higher Canada Enrollment Price"]?.status,
    }),
    monthly: canadaMode ? prices?.CA : prices?.US,
  };
};
