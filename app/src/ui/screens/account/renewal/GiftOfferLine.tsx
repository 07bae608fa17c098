/*
 * Builds one centred sentence around a link to the gift conversion screen. `hasOffer` picks the
 * ending: the first month's price for the country, or a free credit.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Link } from "@/ui/elements/navigation/Link";
import { H5, P1 } from "@/ui/elements/text";
import { firstMonthPrice } from "../gift/conversionPlans";

/** Offers a gift member a renewal plan, with a cheaper first month or a free credit. */
export const GiftOfferLine = ({ hasOffer, country }: { hasOffer: boolean; country?: string }) => {
  const { navigate } = useAppNavigation();
  // Only the longer offer text carries line breaks, and the link is the same in both versions.
  return (
    <P1 center>
      <Link
        size={16}
        onPress={() => navigate("AccountStack", { screen: "giftConvert" })}
        logClickData={{ eventName: "click_renew_membershiplink" }}
      >
        Choose a renewal plan
      </Link>
      {hasOffer ? " now\nand get your " : " now for a "}
      <H5>{hasOffer ? `first month for $${firstMonthPrice(country)}` : "free credit!"}</H5>
      {hasOffer && "\nwhen your current membership ends!"}
    </P1>
  );
};
