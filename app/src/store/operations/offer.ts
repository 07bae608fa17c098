import { planApi } from "@/api/planApi";
import type { Price } from "@/services/agreedPrice";
import { comparablePrices } from "@/services/catalogue/prices";
import { unlessRefused } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setJoinPlan } from "@/store/actions";
import type { BoxRecord, Plan, Quote } from "@/types";
import { contentsOf, readBox } from "./boxLine";
import { readQuoteAgain } from "./quote";

interface Buyer {
  country: string;
  isRejoin: boolean;
}

/** The plan's prices that the page shows beside the total. For a rejoin it shows the later one, if there is one. */
const namedPrices = (plan: Partial<Plan>, { country, isRejoin }: Buyer) => {
  const [own, later] = comparablePrices(plan, country);
  return String(isRejoin && later ? later : [own, later]);
};

const offerOf = (quote: Quote | null, prices: string, box: BoxRecord | null) => {
  const total = quote?.lines?.total?.price;
  return total && JSON.stringify([total, prices, contentsOf(box)]);
};

/** The price of an order summary, for `agreeOnPrice`: a plan with its promotion, the tax, and the box's contents. */
export const summaryPrice =
  (sold: Partial<Plan> = {}, buyer: Buyer): AppThunk<Price> =>
  (dispatch, getState) => {
    const { quote, box } = getState();
    const shown = offerOf(quote.subscription, namedPrices(sold, buyer), box);
    return {
      shown,
      read: async () => {
        if (sold.id === undefined) return undefined;
        const [latestBox, latestPlan, latestQuote] = await Promise.all([
          unlessRefused(dispatch(readBox())),
          unlessRefused(planApi.get(sold.id)),
          dispatch(readQuoteAgain(sold.id, buyer.country)),
        ]);
        const plan = { ...sold, ...latestPlan };
        const latest = offerOf(latestQuote, namedPrices(plan, buyer), latestBox ?? getState().box);
        // The member has to confirm the order again: the page's terms must name the plan's new prices by then.
        if (latest !== shown) dispatch(setJoinPlan(plan));
        return latest;
      },
    };
  };
