import { useState } from "react";
import { leaveHistory } from "@/navigation/leaveHistory";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useLeaveUnlessNeeded } from "@/navigation/useLeaveUnlessNeeded";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { LitMagPolicyType } from "@/services/account/accountRules";
import { signedInMember } from "@/services/account/signedInMember";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import type { Account } from "@/types";
import type { JustSavedCard } from "@/ui/components/billing/payingBy";
import { forMember } from "@/ui/components/entry/forMember";
import { QuilletStamp } from "@/ui/elements/icons/QuilletStamp";
import { CCFailRenewalComponent } from "./CCFailRenewalComponent";

/** Renews a magazine subscription that has ended with a declined card. */
const Renewal = ({ account }: { account: Account }) => {
  const { litMagCCFailRenew, setAccount, refetchOrderHistory } = useAccount();
  const { navigate } = useAppNavigation();
  const params = useRouteParams("ccFailLitMagRejoin");
  const dispatch = useAppDispatch();
  const [useDefaultPayment, setUseDefaultPayment] = useState(false);
  // A link's text is no order to use the saved card.
  if (params.useDefaultPayment === true && !useDefaultPayment) setUseDefaultPayment(true);
  useLeaveUnlessNeeded("ccFailLitMagRejoin", account.litMagPolicy?.type === LitMagPolicyType.CCFail);
  const plan = account.litMagRenewalPlan;

  const rejoin = async (card?: JustSavedCard) => {
    if (!plan) return;
    const isSameMember = signedInMember.mark();
    const renewed = await litMagCCFailRenew({ plan, payment: card?.nonce, acceptTos: true, deviceData: "" });
    // The answer would sign a member who has left in again.
    if (!isSameMember()) return;
    setAccount(renewed);
    void refetchOrderHistory();
    dispatch(setTempData({ ccFailRenewal: "completed" }));
    navigate("MainTabNavigator", { screen: "darire", params: { showMenu: true } });
    leaveHistory("ccFailLitMagRejoin");
  };

  return (
    <CCFailRenewalComponent
      title="Renew your QUILLET subscription"
      icon={<QuilletStamp size={56} />}
      dek={
        useDefaultPayment
          ? "Your QUILLET subscription failed to renew, please renew now."
          : "Your QUILLET subscription failed to renew. Update your default payment method to receive the newest issue."
      }
      plan={plan}
      futurePlanPrice={plan?.price}
      isForLitMagTos
      showSecondaryLink
      rejoinFN={rejoin}
      useDefaultPayment={useDefaultPayment}
    />
  );
};

export const CCFailLitMagRenewal = forMember(Renewal);
