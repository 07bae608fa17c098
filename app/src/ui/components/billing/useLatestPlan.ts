import { useState } from "react";
import { planApi } from "@/api/planApi";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { readAccount } from "@/services/account/readAccount";
import type { Price } from "@/services/agreedPrice";
import { comparablePrices } from "@/services/catalogue/prices";
import { unlessRefused } from "@/services/outcome";
import type { Plan } from "@/types";

/** A plan with current prices: `known` may be outdated, so each press of the button reads the prices again. */
export const useLatestPlan = <Known extends Partial<Plan>>(known: Known | null | undefined) => {
  const { account, setAccount } = useAccount();
  const { countryHeader } = useRegion();
  const [latest, setLatest] = useState<Plan>();
  // A plan without an id can't be bought; the plan that renews it is bought instead.
  const id = known?.id ?? known?.renewalPlanId;
  const plan = known && latest && latest.id === id ? { ...known, ...latest } : (known ?? undefined);

  const pricesOf = (priced: Partial<Plan> | undefined) =>
    String(comparablePrices(priced, account?.countryCode || countryHeader));

  const readPlan = async () => {
    if (!id) throw new Error("There is no plan to buy");
    const question = planApi.get(id);
    // After a refused read the page keeps its own record. It has none of a renewal plan, so that read must throw.
    const read = await (known?.id ? unlessRefused(question) : question);
    if (read) setLatest(read);
    const now = { ...plan, ...read } as Known;
    // The terms also name prices of other plans, which come with the account.
    const member = account && pricesOf(now) !== pricesOf(plan) ? await readAccount(account.id) : undefined;
    if (member) setAccount(member);
    return now;
  };
  const price: Price = {
    shown: plan && pricesOf(plan),
    read: async () => pricesOf(await readPlan()),
  };
  return { plan, price, pricesOf, readPlan };
};
