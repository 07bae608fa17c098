import { type BoxAnswer, boxApi } from "@/api/boxApi";
import { signedInMember } from "@/services/account/signedInMember";
import { mayHaveArrived, type OnFailure, sendCommand, tryRead } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setBox } from "@/store/actions";
import type { BoxRecord } from "@/types";
import { refreshQuote, settleQuote } from "./quote";

const noWork = () => ({
  isOfMember: signedInMember.mark(),
  /** The commands without an answer, each yielding the words of its refusal. */
  underWay: new Set<Promise<string | undefined>>(),
  begun: 0,
  /** The box held may not be the club's: an answer got lost, or answers may have overtaken each other. */
  isBoxOld: false,
});
let work = noWork();

const workOfMember = () => {
  if (!work.isOfMember()) work = noWork();
  return work;
};

/** What is read while another command begins may be older than that one's answer, and is not held. */
const readBox = (): AppThunk<Promise<BoxRecord>> => async (dispatch) => {
  const current = workOfMember();
  const { begun } = current;
  current.isBoxOld = true;
  const box = await boxApi.get();
  if (current.isOfMember() && begun === current.begun) {
    current.isBoxOld = false;
    dispatch(setBox(box));
  }
  return box;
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
    await running.finally(() => current.underWay.delete(running));
  };

const boxHasChanged = "Your box has changed. Please check its total, then ship it.";

/**
 * Before a shipment, since nobody is charged for what the cart did not show: waits for the commands under way,
 * and fails when one was refused or when the box costs something else by then.
 */
export const settleBox = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const price = () => getState().quote.shipment?.lines?.total?.price;
  const total = () => getState().box?.total ?? 0;
  const shown = { total: total(), price: price() };
  const current = workOfMember();
  let refusal: string | undefined;
  while (current.underWay.size) {
    const refusals = await Promise.all(current.underWay);
    refusal = refusals.find(Boolean) ?? refusal;
  }
  if (current.isBoxOld) {
    await dispatch(readBox());
    void dispatch(refreshQuote());
  }
  await dispatch(settleQuote());
  if (refusal) throw new Error(refusal);
  const isSamePrice = !shown.price || price() === shown.price;
  if (total() !== shown.total || !isSamePrice) throw new Error(boxHasChanged);
};
