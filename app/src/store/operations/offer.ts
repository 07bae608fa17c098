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
export const summaryPrice =
  (sold: Partial<Plan> = {}): AppThunk<Price> =>
  (dispatch, getState) => {
    const { quote, box } = getState();
    return {
      shown: offerOf(quote.subscription, sold, box),
      read: async () => {
        if (sold.id === undefined) return undefined;
        const [latestBox, latestPlan, latestQuote] = await Promise.all([
          dispatch(readBox()),
          planApi.get(sold.id),
          dispatch(readQuoteAgain(sold.id)),
        ]);
        const plan = { ...sold, ...latestPlan };
        if (String(laterPrices(plan)) !== String(laterPrices(sold))) dispatch(setJoinPlan(plan));
        return offerOf(latestQuote, plan, latestBox);
      },
    };
  };
