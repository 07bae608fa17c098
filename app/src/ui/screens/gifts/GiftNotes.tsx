import { openOutside } from "@/services/openOutside";
import { settings } from "@/settings";
import { useAppDispatch } from "@/store";
import { setCurrencyCode } from "@/store/slices/giftPurchase";
import { Link } from "@/ui/elements/navigation/Link";
import { P1 } from "@/ui/elements/text";
import { useGiftCurrency } from "./useGiftCurrency";

/** Lets the buyer change the country in which the gift is redeemed, and so its currency. */
const GiftCountrySelect = () => {
  const dispatch = useAppDispatch();
  const isCanadian = useGiftCurrency().country === "CA";
  return (
    <P1 center top={24}>
      {`Does your gift recipient live in ${isCanadian ? "the US" : "Canada"}?\n`}
      <Link mod="p1" onPress={() => dispatch(setCurrencyCode(isCanadian ? "USD" : "CAD"))}>
        Click here
      </Link>
      {` to purchase a ${isCanadian ? "US" : "Canada"} gift!`}
    </P1>
  );
};

const MultiGiftPurchasing = () => (
  <P1 center top={24}>
    {"Buying 5 or more gifts?\nEmail us at "}
    <Link mod="p1" onPress={() => openOutside(`mailto:${settings.giftingEmail}`)}>
      {settings.giftingEmail}
    </Link>
    {"\nand we’ll be happy to help!"}
  </P1>
);

export const RedemptionNotice = () => {
  const { country, hasChoice } = useGiftCurrency();
  if (!hasChoice) return null;
  return (
    <P1 center top={24}>
      {`Heads up! This gift can only be redeemed in ${country === "CA" ? "Canada" : "the US"}.`}
    </P1>
  );
};

/** Shown under the buttons of the first two steps: the choice of country or, without one, the note on bulk orders. */
export const CountryOrBulkNote = () =>
  useGiftCurrency().hasChoice ? <GiftCountrySelect /> : <MultiGiftPurchasing />;
