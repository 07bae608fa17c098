/*
 * Finds the tax rate for a gift and offers a way to read it afresh. With a saved card the postal
 * code comes from the account and an effect reads its rate; without one, the rate and code in
 * `typed` count. A rate from `readTaxRate` takes precedence while the place stays the same.
 */
import { useState } from "react";
import { commerceApi } from "@/api/commerceApi";
import { savedCard } from "@/services/account/savedCard";
import { taxZipOf } from "@/services/gifts/giftRequest";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import type { Account } from "@/types";

/** The tax rate at the buyer's postal code; without a saved card, at the one that is being typed with a new card. */
export const useGiftTaxRate = (
  account: Account | undefined,
  currencyCode: string | null,
  typed: { rate: number | undefined; postalCode: string },
) => {
  const [savedRate, setSavedRate] = useState<number>();
  const [latest, setLatest] = useState<{ place: string; rate: number }>();
  const hasCard = Boolean(savedCard(account?.paymentMethod));
  const zip = hasCard ? taxZipOf(account) : null;

  useAsyncEffect(async () => {
    if (!zip) return undefined;
    const rate = await tryRead("The tax rate for a gift was not read", () =>
      commerceApi.getZipTax(zip, currencyCode ?? undefined),
    );
    // A failed read changes nothing, so an earlier rate stays.
    return rate === undefined ? undefined : () => setSavedRate(rate);
  }, [zip, currencyCode]);

  const taxedZip = hasCard ? zip : typed.postalCode;
  // Ties a fresh rate to its code and currency. A rate read for "10001 USD" no longer matches once
  // either part changes, and `taxRate` falls back to `known`.
  const place = `${taxedZip} ${currencyCode}`;
  const known = hasCard ? (savedRate ?? typed.rate) : typed.rate;
  const taxRate = latest?.place === place ? latest.rate : known;

  const readTaxRate = async () => {
    if (!taxedZip) return taxRate;
    // Not wrapped in `tryRead`, unlike the effect: a failure here reaches the caller.
    const rate = await commerceApi.getZipTax(taxedZip, currencyCode ?? undefined);
    setLatest({ place, rate });
    return rate;
  };
  return { taxRate, readTaxRate };
};
