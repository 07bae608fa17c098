import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { holdScreens } from "@/navigation/heldScreens";
import { useAccount } from "@/providers/AccountProvider";
import { hasLostOrderArrived, type Joining } from "@/providers/account/joinOperation";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { type AgreedPrice, agreeOnPrice, type Price, unlessPaid } from "@/services/agreedPrice";
import { useFollow } from "@/services/useFollow";
import { useAppDispatch } from "@/store";
import { summaryPrice } from "@/store/operations/offer";
import type { JoinType, Plan, StripeInfo } from "@/types";

interface Purchase {
  /** The result of `agree`, which the page calls when the button is pressed. */
  price: AgreedPrice;
  type: JoinType;
  /** The plan whose price the page shows. */
  plan: Plan;
  nonce?: string;
  promoCode?: string | null;
  /** The plan that the membership renews into; by default `plan` itself. */
  renewalPlan?: Plan | null;
  shipBox?: boolean;
  stripeInfo?: StripeInfo;
  /** False on a page that shows no legal documents, or accepts them itself. */
  acceptsTerms?: boolean;
}

/** Buys a membership, once. A page with an order summary names the plan in it. */
export const useMembershipPurchase = (summaryPlan?: Plan) => {
  const { account, isRejoin = false, join } = useAccount();
  const { countryHeader } = useRegion();
  const dispatch = useAppDispatch();
  const [isPaying, setIsPaying] = useState(false);
  const [mayHavePaid, setMayHavePaid] = useState(false);
  /**
   * The purchase that a press has begun, kept as long as it may have been paid: the next press continues it, with the
   * same plan. By then the account may have changed, and the page would choose another plan.
   */
  const pressed = useRef<Joining>(undefined);
  const release = useRef<() => void>(undefined);

  const leaveScreens = () => {
    release.current?.();
    release.current = undefined;
  };
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      release.current?.();
    };
  }, []);

  // Releases the screens when the member leaves the page after a failed purchase.
  const isFocused = useIsFocused();
  useFollow([isFocused, isPaying], () => {
    if (!isFocused && !isPaying) leaveScreens();
  });

  /** Without an order summary, the page passes the price that it shows. */
  const agree = (onFailure: (message?: string) => void, price?: Price) => {
    const buyer = { country: account?.countryCode || countryHeader, isRejoin };
    const hasPaid = async () => {
      if (pressed.current && (await hasLostOrderArrived(pressed.current))) return true;
      // The order never arrived, so this press buys what the page shows now. If its price is new, the member may change
      // the order.
      pressed.current = undefined;
      setMayHavePaid(false);
      leaveScreens();
      return false;
    };
    return agreeOnPrice(unlessPaid(price ?? dispatch(summaryPrice(summaryPlan, buyer)), hasPaid), onFailure);
  };

  /** Yields whether the member has paid and everything after it is done. */
  const buy = async ({
    price,
    type,
    nonce,
    promoCode = null,
    shipBox = false,
    stripeInfo,
    acceptsTerms = true,
    ...purchase
  }: Purchase) => {
    if (isPaying || !account || !price.isSameMember()) return false;
    pressed.current ??= { account, plan: purchase.plan, isUpsell: type === "upsell" };
    const { plan } = pressed.current;
    const { renewalPlan = plan } = purchase;
    // If the page was unmounted while the card was being saved, nothing would release the screens again.
    if (!isGone.current) release.current ??= holdScreens();
    setIsPaying(true);
    const name = account.address?.name || [account.firstName, account.lastName].filter(Boolean).join(" ");
    let isDone = false;
    let isOpen = false;
    await join(
      type,
      { ...account.address, accountId: account.id, name },
      plan,
      nonce,
      promoCode,
      null,
      null,
      renewalPlan,
      shipBox,
      () => {
        // Stays false if the member has signed out, so that the page doesn't navigate to the next screen.
        isDone = price.isSameMember();
      },
      (hasPaid = false) => {
        isOpen = hasPaid;
      },
      stripeInfo,
    );
    if (!isOpen) pressed.current = undefined;
    if (isDone) {
      if (acceptsTerms) acceptTerms(countryHeader);
      // `isPaying` stays true, so that no second press pays again before the next page opens.
      return true;
    }
    if (!isOpen) leaveScreens();
    setMayHavePaid(isOpen);
    setIsPaying(false);
    return false;
  };

  return {
    isPaying,
    /** After a failure: the order may have been paid, so the page must not let the member change it. */
    mayHavePaid,
    agree,
    buy,
    /** Releases the screens that `buy` holds. To be called once the next screen is in front. */
    leaveScreens,
  };
};
