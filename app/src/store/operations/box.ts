import { type BoxAnswer, type BoxPaymentType, boxApi } from "@/api/boxApi";
import { analyticsService } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import type { AppThunk } from "@/store";
import { setBox, setBoxError, setShippingStatus } from "@/store/actions";
import { memberCheck, type OnFailure, refreshQuote, reread, sendCommand } from "./boxCommand";

export { ship, skipThisMonth, unskipThisMonth } from "./boxMonth";

type OnSuccess = () => void;
type OnMessages = (messages: string[] | undefined) => void;

const changeLine =
  (
    command: () => Promise<BoxAnswer>,
    onSuccess?: (answer: BoxAnswer) => void,
    onFailure?: OnFailure,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const sent = await sendCommand(command, onFailure);
    if (!sent) return;
    dispatch(refreshQuote());
    dispatch(setBox(sent.answer?.box));
    onSuccess?.(sent.answer);
  };

const reportAdded = (answer: BoxAnswer, productId: number | string) => {
  const added = answer?.box?.items?.find(({ product }) => product.id === productId)?.product;
  if (added) void analyticsService.addToCart(added);
};

/** Ids come from links too; only a whole number names a product. */
const wholeNumber = (id: number | string) => {
  if (!/^\d+$/.test(String(id))) throw new Error("This product can’t be added to your box.");
  return Number(id);
};

/** An add keeps its refusal on the box, where the box screen shows it. */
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
      changeLine(
        async () => send(wholeNumber(id)),
        (answer) => {
          reportAdded(answer, Number(id));
          onSuccess?.(answer?.messages);
        },
        (message, status) => {
          dispatch(setBoxError(message));
          onFailure?.(message, status);
        },
      ),
    );
  };

export const addToBox = (productId: number | string, onSuccess?: OnMessages, onFailure?: OnFailure) =>
  add(productId, (id) => boxApi.addToBox(id), onSuccess, onFailure);

export const addLitMagToBox = (request: { productId: number | string; litMagSubIntro: boolean }) =>
  add(request.productId, (productId) => boxApi.addLitMagToBox({ ...request, productId }));

export const makeSelection = (productId: number | string, onSuccess?: OnMessages, onFailure?: OnFailure) =>
  changeLine(
    () => boxApi.makeSelection(productId),
    (answer) => {
      reportAdded(answer, productId);
      onSuccess?.(answer?.messages);
    },
    onFailure,
  );

export const removeFromBox = (productId: number | string, onSuccess?: OnSuccess, onFailure?: OnFailure) =>
  changeLine(
    () => boxApi.removeFromBox(productId),
    () => onSuccess?.(),
    onFailure,
  );

/** Unlike its neighbours it takes the failure callback first. */
export const updatePaymentType = (
  product: { id: number | string } | null | undefined,
  paymentType: BoxPaymentType,
  onFailure?: OnFailure,
  onSuccess?: OnSuccess,
) =>
  changeLine(
    async () => {
      if (!product) throw new Error("Choose an add-on to redeem this offer!");
      return boxApi.updatePaymentType(product, paymentType);
    },
    () => onSuccess?.(),
    (message, status) => {
      onFailure?.(message, status);
      logger.warn("TCL: updatePaymentType -> catch error", message);
    },
  );

/** A failure reaches whoever waits for the operation. */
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
  async (dispatch) => {
    const sent = await sendCommand(() => boxApi.addPromoAndProduct(promoId, body), onFailure);
    if (!sent) return;
    await reread(sent.isSameMember, boxApi.get, (box) => dispatch(setBox(box)));
    onSuccess?.();
  };

/** Where this month's box stands. A failed read leaves what is known. */
export const readShippingStatus = (): AppThunk<Promise<void>> => (dispatch) =>
  reread(memberCheck(), boxApi.getShippingStatus, (status) => dispatch(setShippingStatus(status)));
