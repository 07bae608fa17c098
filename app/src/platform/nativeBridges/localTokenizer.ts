import { testCardToken } from "../payments/testCard";
import type { BraintreeBridge } from "./types";

/** Stands in for the card processor where its native part is missing. Only the local club takes its tokens. */
export const localTokenizer: BraintreeBridge = {
  submit: async ({ paymentInfo }) => ({ nonce: testCardToken("nonce", paymentInfo.number) }),
};
