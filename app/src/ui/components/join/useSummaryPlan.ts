import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useStore } from "react-redux";
import { planApi } from "@/api/planApi";
import { areScreensHeld } from "@/navigation/heldScreens";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { savedCard } from "@/services/account/savedCard";
import { tryRead } from "@/services/outcome";
import { type RootState, useAppDispatch, useAppSelector } from "@/store";
import { setJoinPlan } from "@/store/actions";
import { getPurchaseQuote } from "@/store/operations/quote";
import { selectBox } from "@/store/slices/box";
import type { Plan } from "@/types";
import { usePromoBanners } from "@/ui/components/promo/usePromoBanners";
import { offeredPlan } from "./summaryRules";

type SummaryPlan = {
  /** The plan of a screen that knows one; a change chooses anew. */
  callerPlanId?: number;
  exp138: number;
  setPlan?: (plan: Plan | undefined) => void;
};

/** Chooses the plan that is being bought, and reads its price. */
export const useSummaryPlan = ({ callerPlanId, exp138, setPlan }: SummaryPlan) => {
  const { account, isRejoin, getPaymentMethod } = useAccount();
  const { canadaMode, countryHeader } = useRegion();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const box = useAppSelector(selectBox);
  const themeId = useAppSelector((state) => state.store?.theme?.id);
  const bannerPromo = usePromoBanners()?.promo;
  const [plan, setOwnPlan] = useState<Plan>();
  const choice = useRef<Promise<void>>(undefined);
  const choices = useRef(0);
  const readPriceAgain = useRef<() => Promise<void>>(undefined);
  const pricedAddress = useRef<string>(undefined);

  const { policy, address } = account ?? {};
  // Other reads bring the same records again. A choice after them would take away the promotion.
  const boxText = JSON.stringify(box);
  const addressText = JSON.stringify(address);
  const isCCFail = policy?.subType === "CC Fail";
  const isCanadian = account?.countryCode ? account.countryCode === "CA" : canadaMode;

  const readQuote = (planId?: number, promoId?: number) => {
    const read = () => dispatch(getPurchaseQuote(planId, promoId, countryHeader));
    readPriceAgain.current = read;
    return read();
  };

  const isReEnrolment = policy?.type === "Rejoin" && policy.subType === "Re-Enroll";
  const offerId = isReEnrolment ? bannerPromo?.id : undefined;

  const store = (chosen: Plan | undefined) => {
    if (!chosen) return;
    dispatch(setJoinPlan(chosen));
    void readQuote(chosen.id, offerId);
    setOwnPlan(chosen);
    setPlan?.(chosen);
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

  /** The tax follows the address. After the choice's own read, so that an applied promotion has the last word. */
  const refreshForAddress = async () => {
    const hasMoved = pricedAddress.current !== undefined && pricedAddress.current !== addressText;
    pricedAddress.current = addressText;
    if (!savedCard(account?.paymentMethod)) await getPaymentMethod();
    await choice.current;
    const { promo, join } = getState();
    if (address && (promo.promo?.id || hasMoved))
      void readQuote(join.joinPlan.id, promo.promo?.id ?? offerId);
  };

  const choose = useEffectEvent(() => {
    choice.current = getSubscriptionPlan();
  });
  const refresh = useEffectEvent(() => void refreshForAddress());
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the choice depends on
  useEffect(() => choose(), [boxText, callerPlanId, themeId, isRejoin, isCCFail, isCanadian, exp138]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the tax depends on it
  useEffect(() => refresh(), [addressText]);
  useEffect(() => () => void choices.current++, []);

  const chooseAgain = () => {
    void (plan && readPriceAgain.current ? readPriceAgain.current() : getSubscriptionPlan());
  };
  return { plan, chooseAgain };
};
