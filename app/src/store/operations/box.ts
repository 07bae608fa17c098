/*
 * Builds the thunks that change one line of the box, clear it, or read how far its shipment has
 * got. The line commands hand `changeLine` a request, a test for its effect and the callbacks; it
 * sends the request, stores the box that comes back and calls back. The test, `isDone`, decides
 * between success and failure when the response is lost and the box has been read again.
 * `clearBox` and `readShippingStatus` call the API directly, so their failures reject instead of
 * reaching a callback.
 */
import { type BoxAnswer, type BoxPaymentType, boxApi } from "@/api/boxApi";
import { signedInMember } from "@/services/account/signedInMember";
import { analyticsService } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { type OnFailure, tryRead } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setBox, setBoxError, setShippingStatus } from "@/store/actions";
import { selectCurrentCycle } from "@/store/slices/store";
import type { BoxRecord } from "@/types";
import { changeLine } from "./boxLine";

export { refreshBox, settleBox } from "./boxLine";
export { ship, skipThisMonth, unskipThisMonth } from "./boxMonth";

type OnSuccess = () => void;
type OnMessages = (messages: string[] | undefined) => void;

/** The line of a product, whose id may be text. */
const lineOf = (box: BoxRecord | undefined, productId: unknown) =>
  box?.items?.find(({ product }) => String(product.id) === String(productId));

const reportAdded = (answer: BoxAnswer, productId: number | string) => {
  // Strict, unlike `lineOf`: 12 matches 12 but not "12", so `add` passes its id as a number.
  const added = answer?.box?.items?.find(({ product }) => product.id === productId)?.product;
  if (added) void analyticsService.addToCart(added);
};

/** Ids come from links too; only a whole number names a product. */
const wholeNumber = (id: number | string) => {
  // Tested before the conversion, because `Number` would also accept "-3", "1.5" and "1e3". Here
  // these throw, and "12" becomes 12.
  if (!/^\d+$/.test(String(id))) throw new Error("This product can’t be added to your box.");
  return Number(id);
};

/** If the club rejects the add, its message is stored with `setBoxError`, and the box screen shows it. */
const add =
  (
    id: number | string,
    send: (productId: number) => Promise<BoxAnswer>,
    onSuccess?: OnMessages,
    onFailure?: OnFailure,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setBoxError(null));
    await dispatch(
      changeLine({
        // `async` turns the throw for a bad id into a rejection, which `sendOnce` settles like any
        // failed request; nothing is sent then.
        send: async () => send(wholeNumber(id)),
        isDone: (box) => Boolean(lineOf(box, id)),
        onSuccess: (answer) => {
          reportAdded(answer, Number(id));
          onSuccess?.(answer?.messages);
        },
        onFailure: (message, status) => {
          dispatch(setBoxError(message));
          onFailure?.(message, status);
        },
      }),
    );
  };

export const addToBox = (productId: number | string, onSuccess?: OnMessages, onFailure?: OnFailure) =>
  add(productId, (id) => boxApi.addToBox(id), onSuccess, onFailure);

/**
 * `productId` comes after the spread below, so the checked number replaces the id in `request`:
 * "7" is sent as 7.
 */
export const addLitMagToBox = (
  request: { productId: number | string; litMagSubIntro: boolean },
  onSuccess?: OnMessages,
  onFailure?: OnFailure,
) =>
  add(
    request.productId,
    (productId) => boxApi.addLitMagToBox({ ...request, productId }),
    onSuccess,
    onFailure,
  );

export const makeSelection = (productId: number | string, onSuccess?: OnMessages, onFailure?: OnFailure) =>
  changeLine({
    send: () => boxApi.makeSelection(productId),
    // Finding the line isn't enough: the product may already have been in the box as an add-on, so
    // its `isSelection` flag has to show the pick.
    isDone: (box) => Boolean(lineOf(box, productId)?.isSelection),
    onSuccess: (answer) => {
      reportAdded(answer, productId);
      onSuccess?.(answer?.messages);
    },
    onFailure,
  });

export const removeFromBox = (productId: number | string, onSuccess?: OnSuccess, onFailure?: OnFailure) =>
  changeLine({
    send: () => boxApi.removeFromBox(productId),
    // A box without items counts as done too, since no line is found in it.
    isDone: (box) => !lineOf(box, productId),
    onSuccess: () => onSuccess?.(),
    onFailure,
  });

/** Unlike its neighbours it takes the failure callback first. */
export const updatePaymentType = (
  product: { id: number | string } | null | undefined,
  paymentType: BoxPaymentType,
  onFailure?: OnFailure,
  onSuccess?: OnSuccess,
) =>
  changeLine({
    send: async () => {
      if (!product) throw new Error("Choose an add-on to redeem this offer!");
      return boxApi.updatePaymentType(product, paymentType);
    },
    isDone: (box) => {
      const line = lineOf(box, product?.id);
      // A coupon goes before cash, and a line with neither flag counts as credit:
      // `doNotApplyCredit` alone gives "cash".
      const paidBy = line?.useCoupon ? "coupon" : line?.doNotApplyCredit ? "cash" : "credit";
      // A missing line would also come out as "credit", so the line itself must exist.
      return Boolean(line) && paidBy === paymentType;
    },
    onSuccess: () => onSuccess?.(),
    onFailure: (message, status) => {
      onFailure?.(message, status);
      logger.warn("TCL: updatePaymentType -> catch error", message);
    },
  });

/** Rejects when the request fails. */
export const clearBox = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setBox((await boxApi.clear())?.box));
};

/** Adds a promotion's product, such as a prize of the reading challenge. */
export const addPromoAndProduct =
  (
    promoId: number | string,
    body: unknown,
    onSuccess?: OnSuccess,
    onFailure?: OnFailure,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      changeLine({
        send: async () => {
          await boxApi.addPromoAndProduct(promoId, body);
          // The product is already added by now, so a failed read must not fail the command: the
          // box held in the store is passed on instead.
          const box = await tryRead("The box could not be read after a prize", boxApi.get);
          return { box: box ?? getState().box ?? undefined };
        },
        isDone: (box) => Boolean(lineOf(box, (body as { productId?: number } | null)?.productId)),
        onSuccess: () => onSuccess?.(),
        onFailure,
      }),
    );

/** Reads how far this month's box has got. Rejects when the read fails, and then keeps the last status. */
export const readShippingStatus = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isSameMember = signedInMember.mark();
  const month = selectCurrentCycle(getState())?.id;
  const status = await boxApi.getShippingStatus();
  // Compared after the wait: a status asked for in cycle 7 is dropped if cycle 8 is current when
  // it comes.
  const isSameMonth = selectCurrentCycle(getState())?.id === month;
  if (isSameMember() && isSameMonth) dispatch(setShippingStatus(status));
};
