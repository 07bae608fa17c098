/*
 * Builds two marketing events about audiobook purchases from the account and the product page and
 * hands them to `klaviyoTrack`. Both need an account id; without one nothing is sent. They share
 * the product fields, and the credit event adds the current plan and, outside Canada, prices from
 * the experiment variant.
 */
import { klaviyoTrack } from "@/services/analytics/klaviyoTrack";
import { getAudiobookURL } from "@/services/audio/audioFormat";
import { countryPlanPrice } from "@/services/catalogue/prices";
import type { Account, Pdp } from "@/types";

/** The prices of the two-credit and the yearly plan in a variant of experiment 139, for marketing events. */
export const getExp139Price = (exp139: number): [string, string] => {
  if (exp139 === 1) return ["14.99", "12.99"];
  if (exp139 === 2) return ["13.99", "13.99"];
  // Any other number, 0 included, gets 14.99 and 13.99.
  return exp139 === 3 ? ["13.99", "12.99"] : ["14.99", "13.99"];
};

/**
 * A null page still gives the three fields, as empty texts; the URL needs both a title and an
 * audiobook.
 */
const productOf = (pdp: Pdp | null | undefined) => {
  const { title, audiobook } = pdp ?? {};
  return {
    ProductImage: audiobook?.coverImage || "",
    ProductTitle: title || "",
    ProductURL: title && audiobook ? getAudiobookURL(title, audiobook.id) : "",
  };
};

/**
 * Without a plan the credits count as 0, which gives "Monthly"; 12 gives "Annual".
 */
const planName = (credits = 0) => {
  if (credits === 2) return "2-Credit";
  return credits >= 12 ? "Annual" : "Monthly";
};

/** Not awaited: `klaviyoTrack` logs its failures. */
export const relayStartedPurchase = (account: Partial<Account> | undefined, pdp: Pdp | null | undefined) => {
  if (account?.id) void klaviyoTrack(account.id, "Started Audiobook Purchase", productOf(pdp));
};

/** Leaves out the prices for members in Canada. */
export const relayNeedsCredit = (
  account: Partial<Account> | undefined,
  pdp: Pdp,
  exp139: number,
  { withMonthlyPrice = false } = {},
) => {
  if (!account?.id) return;
  const { renewalPlan, countryCode } = account;
  const [TwoCreditPrice, AnnualPrice] = getExp139Price(exp139);
  const monthly = withMonthlyPrice ? { MonthlyPrice: countryPlanPrice(renewalPlan, countryCode) } : {};
  void klaviyoTrack(account.id, "Audiobook Needs Credit", {
    CurrentPlanEvent: planName(renewalPlan?.credits),
    ...productOf(pdp),
    ...(countryCode === "CA" ? {} : { ...monthly, AnnualPrice, TwoCreditPrice }),
  });
};
