/*
 * Collects the consent to the magazine's terms and places the order. A press first settles the
 * price, then orders, then stores the returned account and reports success to the page. Messages
 * go up through `showError`, because the page shows them above this block.
 */
import { useState } from "react";
import { litMagApi } from "@/api/litMagApi";
import { useAccount } from "@/providers/AccountProvider";
import { agreeOnMagazine, orderMagazineOnce } from "@/providers/account/magazineOrder";
import type { Price } from "@/services/agreedPrice";
import { useBusy } from "@/services/useBusy";
import type { LitMagPlan } from "@/types";
import { PurchaseConsentBlock } from "@/ui/components/billing/PurchaseConsentBlock";
import { Button } from "@/ui/elements/form/Button";

type SubscribeBlockProps = {
  plan: LitMagPlan;
  price: Price;
  showError: (message: string) => void;
  onSubscribed: () => void;
};

const FAILED = "Ooops! There was an error processing your subscription. Please try again later.";

/** The consent, and the button that it enables. Members outside the US can't consent or subscribe. */
export const SubscribeBlock = ({ plan, price, showError, onSubscribed }: SubscribeBlockProps) => {
  const { account, setAccount, refetchOrderHistory, isLitMagSubscriptionUpsellEligible } = useAccount();
  const [isDisabled, setIsDisabled] = useState(true);
  const { isBusy, run } = useBusy();

  // Consent alone isn't enough: given consent with an unanswered cycle keeps the button disabled.
  // A missing `hasCycleResponse` counts as unanswered.
  const followConsent = (isGiven: boolean) => {
    const hasAnswered = account?.cycleActions?.hasCycleResponse;
    setIsDisabled(!(isGiven && hasAnswered && isLitMagSubscriptionUpsellEligible));
  };
  const subscribe = () =>
    run(async () => {
      if (!account) return;
      showError("");
      // Without an agreed price nothing is ordered. A failure reported without a message falls
      // back to `FAILED`.
      const agreed = await agreeOnMagazine(account.id, price, (message = FAILED) => showError(message));
      if (!agreed) return;
      try {
        const subscriber = await orderMagazineOnce(account.id, agreed, litMagApi.litmagSubscribe);
        // The member may have signed out or changed while the order was under way. The answer then
        // belongs to someone else, so it is neither stored nor celebrated.
        if (!agreed.isSameMember()) return;
        if (subscriber) setAccount(subscriber);
        // Not awaited, so the welcome doesn't wait for the order history.
        void refetchOrderHistory();
        onSubscribed();
      } catch {
        // The failed request is logged already.
        showError(FAILED);
      }
    });

  const button = (
    <Button isFullWidth isDisabled={isDisabled} isLoading={isBusy} onPress={subscribe}>
      Subscribe to QUILLET
    </Button>
  );
  return (
    <PurchaseConsentBlock
      isForLitMagTos
      customPlan={plan}
      primaryCTA={button}
      purchaseConsentCB={followConsent}
    >
      {button}
    </PurchaseConsentBlock>
  );
};
