import type { Account, GiftPurchase, GiftPurchaseRequest, PaymentMethodRecord, Theme } from "@/types";

/** The postal code for the tax: that of the saved card, else the member's own. */
export const taxZipOf = (account: Account | undefined) =>
  account?.paymentMethod?.billingAddress?.postalCode || account?.address?.zip || null;

/** The request that buys the gift. The card is passed by itself, as it may have been saved a moment ago. */
export const giftPurchaseRequest = (
  { sender, recipient, plan, method, promo, currencyCode }: GiftPurchase,
  account: Account,
  card: PaymentMethodRecord | null | undefined,
  theme?: Theme,
): GiftPurchaseRequest => {
  const { shippingAddress } = recipient;
  return {
    gift: {
      giverName: sender.name || account.firstName,
      giverEmail: account.email,
      recipientName: recipient.name,
      recipientEmail: recipient.email,
      plan,
      message: recipient.message,
      deliveryMethod: method,
      deliveryDate: recipient.deliveryDate,
      deliveryAddress: shippingAddress ? { ...shippingAddress, name: recipient.name } : null,
      giftStyle: theme?.giftStyle === "holiday" ? "holiday" : "generic",
      ...(promo.code ? { promo: promo.code } : {}),
    },
    payment: { nonce: null, token: card?.token ?? null },
    zipcode: taxZipOf(account) ?? card?.billingAddress?.postalCode ?? null,
    trackId: 1,
    currencyCode,
  };
};
