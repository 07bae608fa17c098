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
  /** The pending commands. Each resolves to the server's message if the command is rejected. */
  underWay: new Set<Promise<string | undefined>>(),
  /** Counts the commands and reads, so that a read can tell whether another has started since. */
  begun: 0,
  /** The stored box may differ from the club's: a response got lost, or two may have come in the wrong order. */
  isBoxOld: false,
});
let work = noWork();

const workOfMember = () => {
  if (!work.isOfMember()) work = noWork();
  return work;
};

/**
 * Reads the box, and yields it. Doesn't store it if another command or read has started since, whose response is newer,
 * nor if `isForLater` is true of it.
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

/** Reads the box and its price again, after something other than a command on the box may have changed them. */
export const refreshBox = (): AppThunk<Promise<BoxRecord>> => (dispatch) => {
  void dispatch(refreshQuote());
  return dispatch(readBox());
};

export interface LineCommand {
  send: () => Promise<BoxAnswer>;
  /** Whether a box shows that the command was carried out; asked when its response got lost. */
  isDone: (box: BoxRecord) => boolean;
  onSuccess?: (answer: BoxAnswer) => void;
  onFailure?: OnFailure;
}

/** Sends the command. Reads the box after it if the response got lost, or if two may have come in the wrong order. */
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

/** Sends a command on one line of the box and stores the box that comes back. Several may be under way at once. */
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
 * Called before a shipment, so that members get and pay for nothing but what the cart has shown. Waits for the commands
 * under way and reads the box again, which another device may have changed. Rejects when a command was refused, or when
 * the contents or the price differ from the cart's.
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
  // A new address may change the tax, and an audiobook may take the credit that would have paid for a book.
  await settleChanges();
  const held = getState().box;
  // The club answers with the next box if another device has shipped this one. The shipment finds that out by itself;
  // until then the cart keeps showing this one.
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
