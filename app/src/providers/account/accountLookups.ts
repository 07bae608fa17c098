import type { AccountLookups } from "@/providers/account/accountContext";
import type { Account } from "@/types";

/** New functions for every record, so that a screen which remembers an answer asks again when it changes. */
export const accountLookups = (account: Account | undefined): AccountLookups => ({
  getActiveMessageByName: (name) => {
    const messages = account?.messages;
    if (!Array.isArray(messages)) return undefined;
    return messages.find(({ message, messageList }) => message === name && messageList?.[0]?.active === true);
  },
  getActiveCouponByType: (type) =>
    account?.coupons?.find((coupon) => coupon.type === type && coupon.status === "Unused"),
});
