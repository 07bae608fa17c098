import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";
import { planApi } from "@/api/planApi";
import { areScreensHeld } from "@/navigation/heldScreens";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { savedCard } from "@/services/account/savedCard";
import { tryRead } from "@/services/outcome";
import { useFollow } from "@/services/useFollow";
import { type RootState, useAppDispatch, useAppSelector } from "@/store";
import { setJoinPlan } from "@/store/actions";
import { getPurchaseQuote } from "@/store/operations/quote";
import { selectBox } from "@/store/slices/box";
import { selectJoinData } from "@/store/slices/join";
import { selectPromo } from "@/store/slices/promo";
import type { Plan } from "@/types";
import { usePromoBanners } from "@/ui/components/promo/usePromoBanners";
import { offeredPlan } from "./summaryRules";

type SummaryPlan = {
  /** The plan of a screen that knows one; a change chooses anew. */
  callerPlanId?: number;
  exp138: number;
  setPlan?: (plan: Plan | undefined) => void;
};

/** The club's offer to a member whom it wants back, as long as this page is in front: elsewhere it shows others. */
const useOwnOffer = (isWanted: boolean) => {
  const isFocused = useIsFocused();
  const offered = usePromoBanners()?.promo?.id;
  const [offerId, setOfferId] = useState<number>();
  if (isFocused && offered !== offerId) setOfferId(offered);
  return isWanted ? offerId : undefined;
};

/** Chooses the plan that is being bought, and reads its price. */
export const useSummaryPlan = ({ callerPlanId, exp138, setPlan }: SummaryPlan) => {
  const { account, isRejoin, getPaymentMethod } = useAccount();
  const { canadaMode, countryHeader } = useRegion();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const box = useAppSelector(selectBox);
  const themeId = useAppSelector((state) => state.store?.theme?.id);
  // A banner of another page may bring one along, also while this page stays open behind it.
  const takenPromoId = useAppSelector(selectPromo)?.id;
  const { joinPlan } = useAppSelector(selectJoinData);
  const [plan, setOwnPlan] = useState<Plan>();
  const choice = useRef<Promise<void>>(undefined);
  const choices = useRef(0);
  const priced = useRef<{ planId?: number; promoId?: number; address?: string }>({});

  const { policy, address } = account ?? {};
  // Other reads bring the same records again.
  const boxText = JSON.stringify(box);
  const addressText = JSON.stringify(address);
  const isCCFail = policy?.subType === "CC Fail";
  const isCanadian = account?.countryCode ? account.countryCode === "CA" : canadaMode;
  const offerId = useOwnOffer(policy?.type === "Rejoin" && policy.subType === "Re-Enroll");

  /** A promotion that was taken holds for whoever has an address, and once it has lowered the price on the page. */
  const promoInUse = () => {
    const { promo, quote } = getState();
    const taken = promo.promo;
    const isOnPage = Boolean(taken?.code) && quote.subscription?.lines?.promo?.code === taken?.code;
    return (address || isOnPage ? taken?.id : undefined) ?? offerId;
  };

  const readQuote = (planId = priced.current.planId) => {
    const promoId = promoInUse();
    priced.current = { planId, promoId, address: addressText };
    return dispatch(getPurchaseQuote(planId, promoId, countryHeader));
  };

  const show = (chosen: Plan) => {
    setOwnPlan(chosen);
    setPlan?.(chosen);
  };
  const store = (chosen: Plan | undefined) => {
    if (!chosen) return;
    dispatch(setJoinPlan(chosen));
    void readQuote(chosen.id);
    show(chosen);
  };

  const getSubscriptionPlan = async () => {
    // While the member pays, what they have agreed to stays.
    if (areScreensHeld()) return;
    const number = ++choices.current;
    if (!isRejoin || isCCFail) {
      store(offeredPlan(account));
      return;
    }
    setPlan?.(undefined);
    const answer = await tryRead("TCL: getSubscriptionPlan -> e", async () => ({
      plan: await planApi.getAccountRejoinPlan(exp138),
    }));
    if (number !== choices.current) return;
    if (answer) store(answer.plan?.id ? answer.plan : offeredPlan(account));
    else if (plan) setPlan?.(plan);
  };

  /** The tax follows the address, and the price a promotion. */
  const refreshPrice = async () => {
    if (!savedCard(account?.paymentMethod)) await getPaymentMethod();
    await choice.current;
    const { planId, promoId, address: pricedAddress } = priced.current;
    const isPriced = pricedAddress === addressText && promoId === promoInUse();
    if (planId && !isPriced && !areScreensHeld()) void readQuote();
  };

  useFollow([boxText, callerPlanId, themeId, isRejoin, isCCFail, isCanadian, exp138], () => {
    choice.current = getSubscriptionPlan();
  });
  useFollow([addressText, takenPromoId, offerId], () => void refreshPrice());
  // Another page, such as a gift's, has left its plan where offers find the one to price.
  const isFocused = useIsFocused();
  useFollow([isFocused], () => {
    if (isFocused && plan && joinPlan.id !== plan.id) dispatch(setJoinPlan(plan));
  });
  // The press that is going to buy it has found other prices.
  useFollow([joinPlan], () => {
    if (plan && joinPlan.id === plan.id && joinPlan !== plan) show({ ...plan, ...joinPlan });
  });
  useEffect(() => () => void choices.current++, []);

  const chooseAgain = () => {
    void (plan ? readQuote() : getSubscriptionPlan());
  };
  return { plan, chooseAgain };
};
