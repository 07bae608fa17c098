/*
 * Checks which price the renewal notice shows for the account's country, and that there is no
 * notice while more than one cycle is left.
 */
import { screen } from "@testing-library/react-native";
import { renderInApp } from "@/testing/renderInApp";
import type { Account } from "@/types";
import { PurchaseRenewalNotice } from "./PurchaseRenewalNotice";

const skipped = {
  cycles: 1,
  renewalDate: "2025-07-15T00:00:00.000Z",
  cycleActions: { cycleResponseIsSkip: true },
  renewalPlan: { id: 1, credits: 1, cycles: 1, price: 17.99, cadPrice: 23.99 },
} as Partial<Account>;

test.each<[string, Partial<Account>, string | undefined]>([
  ["in the United States", { countryCode: "US" }, "$17.99"],
  ["in Canada", { countryCode: "CA" }, "$23.99"],
  ["with months left", { countryCode: "US", cycles: 2 }, undefined],
])("the renewal price for a member who has skipped, %s", (_, more, price) => {
  const account = { id: 1, ...skipped, ...more } as Account;
  renderInApp(<PurchaseRenewalNotice account={account} />, { account });
  const text = screen.queryByText(/With this purchase, you will be renewed on/);
  // Takes the first dollar amount out of the text. The last `\d` keeps a closing full stop out, so
  // "$17.99." gives "$17.99". Without a notice the chain ends in undefined, as the third case
  // expects.
  expect(text?.props.children?.toString().match(/\$[\d.]+\d/)?.[0]).toBe(price);
});
