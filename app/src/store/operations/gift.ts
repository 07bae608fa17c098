/*
 * Buys a gift and makes sure that pressing again doesn't buy another. The order's stage in the
 * store admits or turns away a press; then come the price, the card and the order itself. When the
 * response is lost, the order stays "unanswered" with the coupon count from before it, and the
 * next press compares that count with the account's to learn whether it arrived. A mark taken at
 * the start keeps results from a member who has signed in since.
 */
import { giftApi } from "@/api/giftApi";
import { readAccount } from "@/services/account/readAccount";
import { INVALID_CARD, savedCard } from "@/services/account/savedCard";
import { signedInMember } from "@/services/account/signedInMember";
import { agreeOnPrice, type Price, unlessPaid } from "@/services/agreedPrice";
import { atMost } from "@/services/atMost";
import { giftPurchaseRequest } from "@/services/gifts/giftRequest";
import { logger } from "@/services/logger";
import { mayHaveArrived, mayHaveCharged, messageOf } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setGiftError, setGiftOrder } from "@/store/actions";
import type { Account, PaymentMethodRecord } from "@/types";

interface Buyer {
  account: Account;
  /** Saves the card typed on the page; yields none when it was refused. */
  saveCard: () => Promise<PaymentMethodRecord | null | undefined>;
  setAccount: (patch: Partial<Account>) => void;
  price: Price;
}

/**
 * A missing account counts as 0, so a read that yields none can't pass for an arrival: 0 is never
 * greater than an earlier count.
 */
const giftCoupons = (account?: Account) =>
  account?.coupons?.filter(({ type }) => type === "Gift Purchase").length ?? 0;

/** Buys the gift once, however often and on whichever page it is ordered. Yields whether this call has bought it. */
export const buyGift =
  ({ account, saveCard, setAccount, price }: Buyer): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { giftPurchase, store } = getState();
    const last = giftPurchase.order;
    if (last && last.stage !== "unanswered") return false;
    // A repeated order keeps its first count. Counted anew, a coupon that the lost order earned
    // would be part of the count, and the order would seem not to have arrived.
    const coupons = last?.coupons ?? giftCoupons(account);
    const isSameMember = signedInMember.mark();
    // This must precede the first `await`: a second press in the meantime then finds "underWay"
    // and returns false.
    dispatch(setGiftOrder({ stage: "underWay", coupons }));
    dispatch(setGiftError(null));

    // Passing `last` puts the order back as it was before this press, so an unanswered one stays
    // so; null lets the next press start afresh.
    const stop = (order: typeof last, error: string | null) => {
      if (!isSameMember()) return false;
      dispatch(setGiftOrder(order));
      dispatch(setGiftError(error));
      return false;
    };
    /** After a lost response only the coupon that a first gift earns shows that the order has arrived. */
    const hasArrived = async () => giftCoupons(await readAccount(account.id)) > coupons;

    let refusal = "Oops. Something went wrong.";
    const keep = (message = refusal) => {
      refusal = message;
    };
    const priceNow = last ? unlessPaid(price, hasArrived) : price;
    if (!(await agreeOnPrice(priceNow, keep))) return stop(last, refusal);

    const { paymentMethod } = account;
    // `void` turns a failed save into undefined, so it ends like a refused card, with
    // `INVALID_CARD`.
    const card = savedCard(paymentMethod)
      ? paymentMethod
      : await saveCard().catch((error) => void logger.warn("The card for the gift was not saved", error));
    if (!card) return stop(last, INVALID_CARD);

    let getCoupon = true;
    // A lost order is looked for once more just before it would be repeated, as it may have
    // arrived during the waits above. If so, `getCoupon` stays true.
    if (!(last && (await hasArrived()))) {
      if (!isSameMember()) return false;
      try {
        const request = giftPurchaseRequest(giftPurchase, account, card, store?.theme);
        getCoupon = Boolean((await giftApi.purchaseGift(request)).getCoupon);
      } catch (error) {
        if (!mayHaveCharged(error)) return stop(null, messageOf(error));
        if (!(await hasArrived()))
          return stop({ stage: "unanswered", coupons }, mayHaveArrived(error) ? null : messageOf(error));
      }
    }
    if (!isSameMember()) return false;
    // The purchase is recorded before the account is read again, so a slow or failed read can't
    // undo it.
    dispatch(setGiftOrder({ stage: "done", coupons }));
    setAccount({ showCoupon: getCoupon });
    const readAgain = async () => {
      const bought = await readAccount(account.id);
      if (bought && isSameMember()) setAccount({ ...bought, showCoupon: getCoupon });
    };
    // The success page waits five seconds at most for the account.
    await atMost(5, readAgain());
    return isSameMember();
  };
