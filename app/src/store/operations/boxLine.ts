import { type BoxAnswer, boxApi } from "@/api/boxApi";
import { signedInMember } from "@/services/account/signedInMember";
import { countChange, settleChanges } from "@/services/changesUnderWay";
import { mayHaveArrived, type OnFailure, sendCommand, tryRead } from "@/services/outcome";
import { outlastDoubleTap } from "@/services/wait";
import type { AppThunk } from "@/store";
import { setBox } from "@/store/actions";
import type { BoxRecord } from "@/types";
import { refreshQuote, settleQuote } from "./quote";

const noWork = () => ({
  isOfMember: signedInMember.mark(),
  /** The commands without an answer, each yielding the words of its refusal. */
  underWay: new Set<Promise<string | undefined>>(),
  /** Counts the commands and the reads. */
  begun: 0,
  /** The box held may not be the club's: an answer got lost, or answers may have overtaken each other. */
  isBoxOld: false,
});
let work = noWork();

const workOfMember = () => {
  if (!work.isOfMember()) work = noWork();
  return work;
};

/**
 * What is read while another command or read begins may be older than that one's answer, and is not held. Neither is a
 * box that `isForLater`.
 */
export const readBox =
  (isForLater = (_box: BoxRecord) => false): AppThunk<Promise<BoxRecord>> =>
  async (dispatch) => {
    const current = workOfMember();
    const begun = ++current.begun;
    current.isBoxOld = true;
    const box = await boxApi.get();
    if (current.isOfMember() && begun === current.begun && !isForLater(box)) {
      current.isBoxOld = false;
      dispatch(setBox(box));
    }
    return box;
  };

/** Reads the box and its price anew, where something other than a command on the box may have changed them. */
export const refreshBox = (): AppThunk<Promise<BoxRecord>> => (dispatch) => {
  void dispatch(refreshQuote());
  return dispatch(readBox());
};

export interface LineCommand {
  send: () => Promise<BoxAnswer>;
  /** Whether a box shows that the command was carried out; asked when its answer got lost. */
  isDone: (box: BoxRecord) => boolean;
  onSuccess?: (answer: BoxAnswer) => void;
  onFailure?: OnFailure;
}

/** Sends the command, and reads the box once more where its answer alone does not tell what is in it. */
const sendOnce =
  ({ send, isDone }: LineCommand): AppThunk<Promise<BoxAnswer>> =>
  async (dispatch) => {
    const current = workOfMember();
    const [outcome] = await Promise.allSettled([send()]);
    const isLost = outcome.status === "rejected" && mayHaveArrived(outcome.reason);
    const isLast = current.underWay.size === 1;
    const box =
      current.isOfMember() && (isLost || (isLast && current.isBoxOld))
        ? await tryRead("The box could not be read again", () => dispatch(readBox()))
        : undefined;
    if (outcome.status === "fulfilled") return box ? { ...outcome.value, box } : outcome.value;
    if (isLost && box && isDone(box)) return { box };
    if (current.isBoxOld || box) void dispatch(refreshQuote());
    throw outcome.reason;
  };

/** Changes a line of the box. */
export const changeLine =
  (command: LineCommand): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSameMember = signedInMember.mark();
    const current = workOfMember();
    if (current.underWay.size) current.isBoxOld = true;
    current.begun += 1;

    const run = async () => {
      let refusal: string | undefined;
      const onFailure: OnFailure = (message, status) => {
        refusal = message;
        command.onFailure?.(message, status);
      };
      const sent = await sendCommand(() => dispatch(sendOnce(command)), { onFailure, isSameMember });
      if (!sent || !isSameMember()) return refusal;
      void dispatch(refreshQuote());
      dispatch(setBox(sent.answer?.box));
      command.onSuccess?.(sent.answer);
    };
    const running = run();
    current.underWay.add(running);
    await countChange(running.finally(() => current.underWay.delete(running)));
  };

const boxHasChanged = "Your box has changed. Please check its total, then ship it.";
const priceIsNew = "Please check the total of your box, then ship it.";

/** What lies in a box, and what is paid with a credit or a coupon. */
export const contentsOf = (box: BoxRecord | null) =>
  (box?.items ?? [])
    .map(
      ({ product, creditApplied, useCoupon }) =>
        `${product.id} ${Boolean(creditApplied)} ${Boolean(useCoupon)}`,
    )
    .sort()
    .join();

/**
 * Before a shipment, since nobody gets or pays for what the cart did not show: waits for the commands under way and
 * reads the box once more, which another device may have changed. Fails when a command was refused, or when the box
 * holds or costs something else than the cart has shown.
 */
export const settleBox = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const price = () => getState().quote.shipment?.lines?.total?.price;
  const total = () => getState().box?.total ?? 0;
  const shown = { contents: contentsOf(getState().box), total: total(), price: price() };
  const { underWay } = workOfMember();
  let refusal: string | undefined;
  while (underWay.size) {
    const refusals = await Promise.all(underWay);
    refusal = refusals.find(Boolean) ?? refusal;
  }
  // Another address has another tax, and a credit that has gone pays for no book.
  await settleChanges();
  const held = getState().box;
  // The box has left already, which the shipment finds out. Until then the cart doesn't give way to the next one.
  const isNext = (box: BoxRecord) =>
    box?.id !== held?.id && !box?.items?.some(({ isSelection }) => isSelection);
  const box = await dispatch(readBox(isNext));
  if (refusal) throw new Error(refusal);
  if (isNext(box)) return;
  const isOther = contentsOf(box) !== shown.contents;
  if (isOther || box?.total !== held?.total) void dispatch(refreshQuote());
  await dispatch(settleQuote());
  const isPriceOther = shown.price ? price() !== shown.price : total() !== shown.total;
  const isPriceNew = total() > 0 && !shown.price && Boolean(price());
  if (!isOther && !isPriceOther && !isPriceNew) return;
  await outlastDoubleTap();
  throw new Error(isOther || isPriceOther ? boxHasChanged : priceIsNew);
};
