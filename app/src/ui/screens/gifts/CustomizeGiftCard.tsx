/*
 * Places the gift details form in the frame of the "Details" step, hands it the buyer's account
 * and goes on to the billing summary when the form is done.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { forMember } from "@/ui/components/entry/forMember";
import { GiftDetailsForm } from "./GiftDetailsForm";
import { GiftStepsWrapper } from "./GiftStepsWrapper";

/** The step in which the buyer writes the message of a mailed card. */
const CardMessageStep = () => {
  const { navigate } = useAppNavigation();
  const { account } = useAccount();
  return (
    <GiftStepsWrapper
      activeStep="Details"
      header="Customize your card."
      subHead="Send your giftee a personal message and let them know who to thank!"
    >
      <GiftDetailsForm account={account} nextAction={() => navigate("giftBillingSummary")} />
    </GiftStepsWrapper>
  );
};

/**
 * The step is exported in its `forMember` wrapping alone, so screens can't mount it without that.
 */
export const CustomizeGiftCard = forMember(CardMessageStep);
