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
  /** The plan that the screen already has. When it changes, the plan to sell is chosen again. */
  callerPlanId?: number;
  exp138: number;
  setPlan?: (plan: Plan | undefined) => void;
};

/** The promotion offered to members who may re-enroll. Kept while another page, with its own banner, is in front. */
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
  const { countryHeader } = useRegion();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const box = useAppSelector(selectBox);
  const themeId = useAppSelector((state) => state.store?.theme?.id);
  // A banner on another page can change the promotion while this page is open behind it.
  const takenPromoId = useAppSelector(selectPromo)?.id;
  const { joinPlan } = useAppSelector(selectJoinData);
  const [plan, setOwnPlan] = useState<Plan>();
  const choice = useRef<Promise<void>>(undefined);
  const choices = useRef(0);
  const priced = useRef<{ planId?: number; promoId?: number; address?: string }>({});

  const { policy, address } = account ?? {};
  // Compared as text: other reads replace these records by equal ones, which need no new price.
  const boxText = JSON.stringify(box);
  const addressText = JSON.stringify(address);
  const isCCFail = policy?.subType === "CC Fail";
  // The club charges by the account's country, whatever the device is set to.
  const country = account?.countryCode || countryHeader;
  const offerId = useOwnOffer(policy?.type === "Rejoin" && policy.subType === "Re-Enroll");

  /** A promotion that the member took counts if the account has an address, or if the shown price contains it. */
  const promoInUse = () => {
    const { promo, quote } = getState();
    const taken = promo.promo;
    const isOnPage = Boolean(taken?.code) && quote.subscription?.lines?.promo?.code === taken?.code;
    return (address || isOnPage ? taken?.id : undefined) ?? offerId;
  };

  const readQuote = (planId = priced.current.planId) => {
    const promoId = promoInUse();
    priced.current = { planId, promoId, address: addressText };
    return dispatch(getPurchaseQuote(planId, promoId, country));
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
    // While the member pays, the plan must stay the one that they agreed to.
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

  /** Reads the price again if the address, and with it the tax, or the promotion has changed. */
  const refreshPrice = async () => {
    if (!savedCard(account?.paymentMethod)) await getPaymentMethod();
    await choice.current;
    const { planId, promoId, address: pricedAddress } = priced.current;
    const isPriced = pricedAddress === addressText && promoId === promoInUse();
    if (planId && !isPriced && !areScreensHeld()) void readQuote();
  };

  useFollow([boxText, callerPlanId, themeId, isRejoin, isCCFail, country, exp138], () => {
    choice.current = getSubscriptionPlan();
  });
  useFollow([addressText, takenPromoId, offerId], () => void refreshPrice());
  // Offers are priced for `joinPlan`, which another page, such as a gift's, may have replaced.
  const isFocused = useIsFocused();
  useFollow([isFocused], () => {
    if (isFocused && plan && joinPlan.id !== plan.id) dispatch(setJoinPlan(plan));
  });
  // The press to buy reads the prices again, and stores the plan as `joinPlan` if they have changed.
  useFollow([joinPlan], () => {
    if (plan && joinPlan.id === plan.id && joinPlan !== plan) show({ ...plan, ...joinPlan });
  });
  useEffect(() => () => void choices.current++, []);

  const chooseAgain = () => {
    void (plan ? readQuote() : getSubscriptionPlan());
  };
  return { plan, chooseAgain };
};
