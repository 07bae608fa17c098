/*
 * Supplies the shared renewal page with what is particular to the magazine: its texts, its plan,
 * the check of the price and the order itself. The shared page calls `agree` first and passes the
 * resulting price to `rejoin`, together with a card if one was just saved. A successful renewal
 * updates the account, marks the failed renewal as completed and moves on to the main tabs.
 */
import { useState } from "react";
import { accountApi } from "@/api/accountApi";
import { leaveHistory } from "@/navigation/leaveHistory";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useLeaveUnlessNeeded } from "@/navigation/useLeaveUnlessNeeded";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { agreeOnMagazine } from "@/providers/account/magazineOrder";
import { LitMagPolicyType } from "@/services/account/accountRules";
import type { AgreedPrice } from "@/services/agreedPrice";
import { amountText } from "@/services/catalogue/prices";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import type { Account, LitMagPlan } from "@/types";
import type { JustSavedCard } from "@/ui/components/billing/payingBy";
import { forMember } from "@/ui/components/entry/forMember";
import { QuilletStamp } from "@/ui/elements/icons/QuilletStamp";
import { CCFailRenewalComponent } from "./CCFailRenewalComponent";

/**
 * Gives the shown and the freshly read price the same form, so that the two can be compared. Any
 * falsy text becomes `undefined`, the one value for "no price".
 */
const priceOf = (plan: LitMagPlan | null | undefined) => amountText(plan?.price) || undefined;

/** Renews a magazine subscription that has ended with a declined card. */
const Renewal = ({ account }: { account: Account }) => {
  const { litMagCCFailRenew, setAccount, refetchOrderHistory } = useAccount();
  const { navigate } = useAppNavigation();
  const params = useRouteParams("ccFailLitMagRejoin");
  const dispatch = useAppDispatch();
  // Only ever goes from false to true, so later params without the flag don't bring the card form
  // back. It is set during the render, and the check of the current value keeps that from looping.
  const [useDefaultPayment, setUseDefaultPayment] = useState(false);
  // A text from a link, such as "true", must not make the page charge the saved card.
  if (params.useDefaultPayment === true && !useDefaultPayment) setUseDefaultPayment(true);
  useLeaveUnlessNeeded("ccFailLitMagRejoin", account.litMagPolicy?.type === LitMagPolicyType.CCFail);
  const plan = account.litMagRenewalPlan;

  // Stores the plan it has just read, so that the page shows the same price that the check
  // receives.
  const readPrice = async () => {
    const { litMagRenewalPlan } = (await accountApi.login({ accountId: account.id })).account;
    setAccount({ litMagRenewalPlan });
    return priceOf(litMagRenewalPlan);
  };
  const agree = (onFailure: (message?: string) => void) =>
    agreeOnMagazine(account.id, { shown: priceOf(plan), read: readPrice }, onFailure);

  // Without a new card `payment` is undefined, and the order carries no nonce. The shared page
  // keeps its button disabled while there is no plan, so the early return is only a backstop.
  const rejoin = async (price: AgreedPrice, card?: JustSavedCard) => {
    if (!plan) return;
    const order = { plan, payment: card?.nonce, acceptTos: true, deviceData: "" } as const;
    // A rejection is deliberately not caught here: the shared page relies on it to show the error
    // and release its button.
    const renewed = await litMagCCFailRenew(order, price);
    // After a sign-out, storing the response would sign the member in again.
    if (!price.isSameMember()) return;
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
      agree={agree}
      rejoinFN={rejoin}
      useDefaultPayment={useDefaultPayment}
    />
  );
};

export const CCFailLitMagRenewal = forMember(Renewal);
