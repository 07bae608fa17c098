/*
 * Collects the recipient's details in the form that suits the stored delivery method. A mailed
 * card needs a postal address and goes on to the card's customization, while the other methods
 * share one form and go straight to the billing summary. The headings follow the same method.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { formatDate } from "@/services/formatDate";
import { useAppSelector } from "@/store";
import { selectGiftPurchase } from "@/store/slices/giftPurchase";
import { forMember } from "@/ui/components/entry/forMember";
import { getBusinessDays } from "./deliveryMethods";
import { GiftCardShippingForm } from "./GiftCardShippingForm";
import { GiftDetailsForm } from "./GiftDetailsForm";
import { GiftStepsWrapper } from "./GiftStepsWrapper";

const dayIn = (businessDays: number) => formatDate(getBusinessDays(businessDays), "UTC:mmm dd");

/**
 * Whatever is neither "voucher" nor "card", null included, gets the headings of an emailed gift.
 * DetailStep falls back in the same way, to GiftDetailsForm, so text and form agree when no method
 * is stored.
 */
const headings = (method: string | null) => {
  if (method === "voucher") {
    return {
      header: "Make it personal.",
      subHead: "We'll email you a printable PDF of your customized card.",
    };
  }
  if (method === "card") {
    return {
      header: "Where should we send it?",
      subHead: `Estimated delivery between ${dayIn(3)} and ${dayIn(5)}.`,
    };
  }
  return {
    header: "Set up your gift.",
    subHead: "Please provide the recipient's email, preferred timing, and a message.",
  };
};

/** The third step of giving: who gets it, and what they read first. */
const DetailStep = () => {
  const { navigate } = useAppNavigation();
  const { account } = useAccount();
  const { method } = useAppSelector(selectGiftPurchase);
  return (
    <GiftStepsWrapper activeStep="Details" {...headings(method)}>
      {method === "card" ? (
        <GiftCardShippingForm account={account} nextAction={() => navigate("giftCustomizeGiftCard")} />
      ) : (
        <GiftDetailsForm account={account} nextAction={() => navigate("giftBillingSummary")} />
      )}
    </GiftStepsWrapper>
  );
};

export const SelectDetail = forMember(DetailStep);
