/*
 * Shows the stored recipient as a few lines of text, chosen by the delivery method.
 */
import { formatDate } from "@/services/formatDate";
import { useAppSelector } from "@/store";
import { selectGiftPurchase } from "@/store/slices/giftPurchase";
import { P1 } from "@/ui/elements/text";

/** Whom the gift goes to, by the way it gets there. */
export const GiftReceiver = () => {
  const { method, recipient } = useAppSelector(selectGiftPurchase);
  const { name, email, deliveryDate, shippingAddress: to } = recipient;
  // All three entries are built whatever the method is, so shippingAddress must be an object even
  // for an emailed gift.
  const lines: Record<string, (string | null | undefined)[]> = {
    email: [name, email, formatDate(deliveryDate, "UTC:mmm. dd, yyyy")],
    voucher: [email],
    card: [
      [to.firstName, to.lastName].filter(Boolean).join(" "),
      to.street1,
      to.street2,
      `${to.city}, ${to.state} ${to.zip}`,
    ],
  };
  // Filtering keeps a missing street2 from leaving a blank line.
  return <P1>{lines[method ?? ""]?.filter(Boolean).join("\n")}</P1>;
};
