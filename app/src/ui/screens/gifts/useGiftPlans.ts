/*
 * Reads the gift plans for a variant of the experiment and keeps those with a price in the given
 * country. The variant is part of the read's key, whereas the country is applied to the answer on
 * each render, so a change of country needs no new key.
 */
import { plansOf } from "@/services/catalogue/plansOf";
import { countryPlanPrice } from "@/services/catalogue/prices";
import { isNumber } from "@/services/isNumber";
import { useClubRead } from "@/services/useClubRead";
import { useAppDispatch, useAppSelector } from "@/store";
import { getPlanSetByName } from "@/store/operations/plans";
import { selectCurrentCycle } from "@/store/slices/store";
import type { Plan } from "@/types";

/**
 * A name that isn't in the set yields an empty list, so that plan is simply absent from the offer.
 */
const named = (name: string, plans: Plan[]) => plans.filter((plan) => plan.name === name);

/** The plans of both sets that a variant shows. */
export const chooseGiftPlans = (exp120: number, usual: Plan[], later: Plan[]) =>
  exp120 === 2 ? [...named("3-Book", later), ...named("6-Book", usual), ...named("12-Book", later)] : later;

/** The plans on offer for gifts in this country's money; none until they are read. */
export const useGiftPlans = (exp120: number, country: string) => {
  const dispatch = useAppDispatch();
  const readPlans = async () => {
    const usual = plansOf(await dispatch(getPlanSetByName("New Gift")));
    // Other variants need only the usual set, which saves the second request. Variant 2 mixes both
    // sets: 3-Book and 12-Book come from the later one, 6-Book from the usual one. Variants 1 and
    // 3 show the later set alone.
    if (![1, 2, 3].includes(exp120)) return usual;
    return chooseGiftPlans(exp120, usual, plansOf(await dispatch(getPlanSetByName("New Gift Jan 2023"))));
  };
  const month = useAppSelector(selectCurrentCycle)?.id;
  const { answer } = useClubRead(["giftPlans", exp120], readPlans, { isVital: true, asOf: month });
  return answer?.filter((plan) => isNumber(countryPlanPrice(plan, country)));
};
