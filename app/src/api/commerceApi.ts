import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue } from "@/api/encode";
import type { PaymentMethodRecord } from "@/types";

// The commerce service is on the same host, but its URLs don't have the API's prefix.
const get = <T>(path: string) => apiClient.get<T>(path, undefined, false);
const post = <T>(path: string, body: unknown) => apiClient.post<T>(path, body, undefined, false);

/** The card processor that works with client tokens. */
export const commerceApi = {
  addPaymentMethod: async (body: { nonce: string; postalCode?: string }) => {
    await post("svc/commerce/addPayment", body);
  },
  getClientToken: () => get<string>("svc/commerce/token"),
  getPaymentMethod: () => get<PaymentMethodRecord | null>("svc/commerce"),
  /** The tax rate at a postal code. */
  getZipTax: async (postalCode: string, currencyCode = "USD") =>
    get<number>(`svc/commerce/ziptax/${pathSegment(postalCode)}?currencyCode=${queryValue(currencyCode)}`),
};

/** The card-payment processor. */
export const stripeCommerceApi = {
  getPublishableKey: () => get<string>("svc/commerce/stripePublishableKey"),
  getStripeClientSecret: (body: { currency: string; amount: number }) =>
    post<{ clientSecret: string }>("svc/commerce/stripeToken", body),
  getStripePaymentMethod: () => get<PaymentMethodRecord | null>("svc/commerce/stripePaymentMethod"),
  updateStripePaymentMethod: (body: { email?: string; paymentMethodId: string }) =>
    post("svc/commerce/stripeUpdatePaymentMethod", body),
  /** "STRIPE" names the card-payment processor, any other value the one with client tokens. */
  getPaymentProcessor: () => get<{ paymentProcessor: string }>("svc/commerce/getPaymentProcessor"),
};
