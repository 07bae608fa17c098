import { useAccount } from "@/providers/AccountProvider";
import { useCreditCommit } from "@/providers/CreditCommitProvider";
import { readsFromGift } from "@/services/account/accountRules";
import { plansOf } from "@/services/catalogue/plansOf";
import { countryFuturePlanPrice, countryPlanPrice, priceToShow } from "@/services/catalogue/prices";
import { validDateFormat } from "@/services/formatDate";
import { MonthString } from "@/services/monthNames";
import type { Account, CreditCommitHistory, Plan, Promo } from "@/types";

type Purchase = {
  selectedPlan?: Partial<Plan>;
  promo?: Promo | null;
  isForLitMagTos?: boolean;
  litMagRenewalDate?: string;
};

const opening = "You also acknowledge that you are signing up for a recurring";
const untilDay21 =
  "Unless you skip the month or cancel your membership using our site or app prior to the 21st";
const monthlyOpening = `${opening} monthly subscription. ${untilDay21} of each month, you will be renewed for`;

/** What stands for a date that is not known yet, or never will be. */
const someDay = "your renewal date";
const someLaterDay = "the renewal date after that";

/** Empty without a price. One that comes as a text, such as the magazine's, is shown as it is. */
const dollars = (price: unknown) => (price ? `$${price}` : "");

const monthAfter = (value: Account["renewalDate"]) => {
  if (!value) return undefined;
  const date = new Date(value);
  // `Date` carries a day that the next month lacks into the month after: January 31st becomes March 3rd.
  date.setUTCMonth(date.getUTCMonth() + 1);
  return date;
};

const nextPlanOf = (account?: Account) =>
  account?.renewalPlan ??
  (account?.policy?.type === "Rejoin"
    ? plansOf(account.policy.planSet).find(({ cycles }) => cycles === 1)
    : undefined);

/** The sentence for a gift member who stays. It names the price of the first renewal and that of all later ones. */
const afterGift = (account: Account | undefined, plan: Partial<Plan>) => {
  const first = dollars(countryPlanPrice(plansOf(account?.policy?.planSet)[0], account?.countryCode));
  const later = dollars(countryFuturePlanPrice(plan, account?.countryCode));
  if (!first || !later) return "";
  const day = validDateFormat(account?.renewalDate) ?? someDay;
  const nextDay = validDateFormat(monthAfter(account?.renewalDate)) ?? someLaterDay;
  const firstRenewal = `${monthlyOpening} ${first} plus tax on ${day} and`;
  if (/monthly/i.test(plan.name ?? "")) {
    return `${firstRenewal} ${later} starting on ${nextDay} and one credit will be added to your account each month redeemable for your next book. `;
  }
  if (/annual/i.test(plan.name ?? "")) {
    return `${firstRenewal} one credit will be added to your account. On ${nextDay} you will be charged ${later} and 12 credits will be added to your account redeemable for your next 12 books.`;
  }
  return "";
};

const renewal = (account?: Account, selectedPlan?: Partial<Plan>) => {
  // A member who rejoins renews into the plan that they buy now. The account may still hold their old one.
  const isComingBack = account?.policy?.type === "Rejoin" || account?.policy?.subType === "CC Fail";
  const plan = (isComingBack && selectedPlan) || nextPlanOf(account);
  const country = account?.countryCode;
  const price = dollars(countryFuturePlanPrice(plan, country) ?? countryPlanPrice(plan, country));
  if (!plan || !price) return "";
  const [credits, cycles] = [Number(plan.credits), Number(plan.cycles)];
  const charge = `${price} plus tax on ${validDateFormat(account?.renewalDate) ?? someDay} and`;
  if (credits === 1 && cycles === 1) {
    return `${monthlyOpening} ${charge} one credit will be added to your account redeemable for your next book.`;
  }
  if (credits === 2 && cycles === 1) {
    return `${monthlyOpening} ${charge} two credits will be added to your account redeemable for your next two books.`;
  }
  if (credits >= 12 && cycles >= 1) {
    const now = new Date();
    const nextYear = `${MonthString[now.getMonth()]} ${now.getFullYear() + 1}`;
    return `${opening} annual subscription. ${untilDay21} day of ${nextYear}, you will be renewed for ${charge} 12 credits will be added to your account redeemable for your next 12 books.`;
  }
  if (account?.policy?.subType !== "CC Fail") return "";
  // No other text on the page that renews names an amount.
  return `You will be renewed today for ${dollars(countryPlanPrice(plan, country)) || price} plus tax.`;
};

const mainSentence = (
  account: Account | undefined,
  { selectedPlan, isForLitMagTos, litMagRenewalDate }: Purchase,
) => {
  if (isForLitMagTos) {
    const price = dollars(selectedPlan?.price);
    return (
      price &&
      `${opening} annual subscription. Unless you cancel your membership using our site or app prior to ${litMagRenewalDate || someDay}, you will be renewed for ${price} plus tax for 6 more QUILLET issues.`
    );
  }
  if (selectedPlan && readsFromGift(account) && (account?.lastPlan?.mustRenew || !account?.renewalPlan)) {
    return afterGift(account, selectedPlan);
  }
  return renewal(account, selectedPlan);
};

/** What the member acknowledges with the consent box, for their own standing and what they are buying. */
export const disclosure = (
  account: Account | undefined,
  purchase: Purchase,
  { wasCreditCommitMember, creditCommitPolicyCycles }: CreditCommitHistory,
) => {
  const { selectedPlan, promo } = purchase;
  const sentences = [mainSentence(account, purchase)];
  if (promo?.policy?.mustRenew || selectedPlan?.mustRenew) {
    const planPrice = countryPlanPrice(selectedPlan, account?.countryCode ?? "US");
    const offer = priceToShow(promo?.value) || priceToShow(planPrice);
    sentences.push(
      ` As part of your ${offer} enrollment offer, you acknowledge that you cannot cancel until after you are renewed at least once.`,
    );
  }
  if (account?.policy?.subType === "CC Fail" && wasCreditCommitMember && creditCommitPolicyCycles === 2) {
    sentences.push(
      " As part of your enrollment offer, you acknowledge that you cannot cancel until your next renewal.",
    );
  }
  return sentences.join("").trimStart();
};

export const useDisclosureFinePrint = (purchase: Purchase) => {
  const { account } = useAccount();
  const creditCommit = useCreditCommit();
  return {
    leadInText: "By clicking the checkbox above, you agree to Readvane’s ",
    acknowledgement: disclosure(account, purchase, creditCommit),
  };
};
