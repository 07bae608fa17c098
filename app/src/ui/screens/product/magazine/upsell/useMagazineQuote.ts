import { useState } from "react";
import { accountApi } from "@/api/accountApi";
import { quoteApi } from "@/api/quoteApi";
import { useAccount } from "@/providers/AccountProvider";
import type { Price } from "@/services/agreedPrice";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import type { Quote } from "@/types";

/** What the subscription comes to with its tax; null where it can't be read. */
export const useMagazineQuote = () => {
  const { account, setAccount } = useAccount();
  const planId = account?.litMagPolicy?.litMagPlan?.id;
  const [quote, setQuote] = useState<Quote | null>();

  const read = async () => {
    if (planId === undefined) return null;
    const answer = await quoteApi.getLitMagSubscriptionQuote(planId);
    return answer.lines ? answer : null;
  };
  useAsyncEffect(async () => {
    if (quote) return undefined;
    const first = await tryRead("The magazine's price could not be read", read);
    return () => setQuote(first ?? null);
  }, [planId]);

  const shown = quote?.lines?.total?.price;
  const price: Price = {
    shown,
    read: async () => {
      const latest = await read();
      const total = latest?.lines?.total?.price;
      if (account && total !== shown) {
        // The page also shows the plan's price from the account, so the account is read again.
        const { litMagPolicy } = (await accountApi.login({ accountId: account.id })).account;
        setAccount({ litMagPolicy });
      }
      setQuote(latest);
      return total;
    },
  };
  return { quote, price };
};
