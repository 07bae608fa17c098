import type { AccountLookups } from "@/providers/account/accountContext";
import type { Account } from "@/types";

/** Returns new functions for each account. The React Compiler would otherwise keep the results for the old one. */
export const accountLookups = (account: Account | undefined): AccountLookups => ({
  getActiveMessageByName: (name) => {
    const messages = account?.messages;
    if (!Array.isArray(messages)) return undefined;
    return messages.find(({ message, messageList }) => message === name && messageList?.[0]?.active === true);
  },
  getActiveCouponByType: (type) =>
    account?.coupons?.find((coupon) => coupon.type === type && coupon.status === "Unused"),
});
