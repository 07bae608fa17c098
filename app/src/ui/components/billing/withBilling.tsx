import { useAccount } from "@/providers/AccountProvider";
import { withProps } from "@/providers/withProps";
import { useAppSelector } from "@/store";
import { BillingFieldset } from "./BillingFieldset";
import { useCardForm } from "./useCardForm";

const useBilling = () => {
  const account = useAccount();
  const quote = useAppSelector((state) => state.quote);
  const { fields, ...form } = useCardForm();
  return { quote, ...account, ...form, BillingFieldset: <BillingFieldset {...fields} /> };
};

export type BillingProps = ReturnType<typeof useBilling>;

/**
 * Gives a screen the fields for a card, as the element `BillingFieldset`, and `updatePaymentMethod`, which saves
 * what was typed into them as the member's card.
 */
export const withBilling = withProps("WithBilling", useBilling);
