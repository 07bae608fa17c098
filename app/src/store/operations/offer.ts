import { planApi } from "@/api/planApi";
import type { Price } from "@/services/agreedPrice";
import type { AppThunk } from "@/store";
import { setJoinPlan } from "@/store/actions";
import type { BoxRecord, Plan, Quote } from "@/types";
import { contentsOf, readBox } from "./boxLine";
import { readQuoteAgain } from "./quote";

const laterPrices = ({ futureRenewalPlanPrice, cadFutureRenewalPlanPrice }: Partial<Plan>) => [
  futureRenewalPlanPrice,
  cadFutureRenewalPlanPrice,
];

const offerOf = (quote: Quote | null, plan: Partial<Plan>, box: BoxRecord | null) => {
  const total = quote?.lines?.total?.price;
  return total && JSON.stringify([total, laterPrices(plan), contentsOf(box)]);
};

/** What the order summary sells: a plan with its promotion, the tax, and what lies in the box. */
export const summaryPrice = (): AppThunk<Price> => (dispatch, getState) => {
  const { quote, join, box } = getState();
  const { joinPlan } = join;
  return {
    shown: offerOf(quote.subscription, joinPlan, box),
    read: async () => {
      if (joinPlan.id === undefined) return undefined;
      const [latestBox, latestPlan, latestQuote] = await Promise.all([
        dispatch(readBox()),
        planApi.get(joinPlan.id),
        dispatch(readQuoteAgain(joinPlan.id)),
      ]);
      const plan = { ...joinPlan, ...latestPlan };
      if (String(laterPrices(plan)) !== String(laterPrices(joinPlan))) dispatch(setJoinPlan(plan));
      return offerOf(latestQuote, plan, latestBox);
    },
  };
};
