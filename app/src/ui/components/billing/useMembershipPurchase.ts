import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { holdScreens } from "@/navigation/heldScreens";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import type { JoinType, Plan, StripeInfo } from "@/types";

interface Purchase {
  type: JoinType;
  /** The one whose price is on the page. */
  plan: Plan;
  nonce?: string;
  promoCode?: string | null;
  /** What follows after the plan; the plan itself when absent. */
  renewalPlan?: Plan | null;
  shipBox?: boolean;
  stripeInfo?: StripeInfo;
  /** False on a page that shows no legal documents, or accepts them itself. */
  acceptsTerms?: boolean;
}

/** Buys a membership, once. */
export const useMembershipPurchase = () => {
  const { account, join } = useAccount();
  const { countryHeader } = useRegion();
  const [isPaying, setIsPaying] = useState(false);
  /**
   * A purchase that has failed halfway goes on with the next press, if that is for the same plan. Meanwhile the
   * member's standing may have changed, and with it the plan that the page would choose.
   */
  const pressedPlan = useRef<Plan>(undefined);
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

  // The member has turned away from a purchase that has not ended well.
  const isFocused = useIsFocused();
  const turnAway = useEffectEvent(() => {
    if (!isFocused && !isPaying) leaveScreens();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs as the page is left
  useEffect(() => turnAway(), [isFocused]);

  /** Yields whether the member has paid and everything after it is done. */
  const buy = async ({
    type,
    nonce,
    promoCode = null,
    shipBox = false,
    stripeInfo,
    acceptsTerms = true,
    ...purchase
  }: Purchase) => {
    if (isPaying) return false;
    pressedPlan.current ??= purchase.plan;
    const plan = pressedPlan.current;
    const { renewalPlan = plan } = purchase;
    // Whoever went back while their card was being saved has left nothing to hold, and nobody would let go.
    if (!isGone.current) release.current ??= holdScreens();
    setIsPaying(true);
    const name = account?.address?.name || [account?.firstName, account?.lastName].filter(Boolean).join(" ");
    let isDone = false;
    await join(
      type,
      { ...account?.address, accountId: account?.id, name },
      plan,
      nonce,
      promoCode,
      null,
      null,
      renewalPlan,
      shipBox,
      () => {
        isDone = true;
      },
      undefined,
      stripeInfo,
    );
    if (isDone) {
      pressedPlan.current = undefined;
      if (acceptsTerms) acceptTerms(countryHeader);
      // The page is done with: it takes no other press while it gives way to the next.
    } else setIsPaying(false);
    return isDone;
  };

  return {
    isPaying,
    buy,
    /** Called once the next screen is in front. */
    leaveScreens,
  };
};
