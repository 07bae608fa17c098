import { accountApi } from "@/api/accountApi";
import { accountHistoryApi } from "@/api/accountHistoryApi";
import type { ApiError } from "@/api/apiClient";
import { type BoxAnswer, boxApi } from "@/api/boxApi";
import { messageApi } from "@/api/messageApi";
import { trancheApi } from "@/api/trancheApi";
import { wishlistApi } from "@/api/wishlistApi";
import { readAccount } from "@/services/account/readAccount";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import { mayHaveArrived, type OnFailure, sendCommand, tryRead } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setBox, setBoxStatus, setNewOrderHistory, setShippingStatus, setWishlist } from "@/store/actions";
import type { Account, CycleActions } from "@/types";
import { readBox, refreshBox } from "./boxLine";
import { askForOrders, readOrderHistory } from "./orderHistory";
import { getShipmentQuoteFromAccountHistory, refreshQuote } from "./quote";

type SetAccount = (patch: Partial<Account>) => void;
type IsSameMember = () => boolean;
type Step = <Value>(work: Promise<Value>) => Promise<Value>;

const memberHasLeft = new Error("The member has signed out");

/** Runs an operation that awaits through `step`. It ends there, without an error, if the member has signed out. */
const whileMemberStays = async (
  operation: (step: Step, isSameMember: IsSameMember) => Promise<void>,
): Promise<void> => {
  const isSameMember = signedInMember.mark();
  const step: Step = async (work) => {
    const value = await work;
    if (!isSameMember()) throw memberHasLeft;
    return value;
  };
  try {
    await operation(step, isSameMember);
  } catch (error) {
    if (error !== memberHasLeft) throw error;
  }
};

const line = "A read after a change of the month failed";

/** Reads account fields that the responses to `ship`, `skip` and `unskip` leave out. A failed read omits its field. */
const readRenewal = async () => ({
  ...(await tryRead(line, async () => ({ renewalDate: await trancheApi.getRenewalDate() }))),
  ...(await tryRead(line, async () => ({ anchorResponse: await accountHistoryApi.getAnchorResponse() }))),
});
const readMessages = () => tryRead(line, async () => ({ messages: await accountApi.getMessagesByMember() }));

const readBoxStatus = async () => (await tryRead(line, messageApi.getBoxStatus)) ?? null;

const changeMonth =
  (
    command: () => Promise<BoxAnswer>,
    setAccount: SetAccount,
    onSuccess?: () => void,
    onFailure?: OnFailure,
  ): AppThunk<Promise<void>> =>
  (dispatch) =>
    whileMemberStays(async (step, isSameMember) => {
      const sent = await step(sendCommand(command, { onFailure, isSameMember }));
      if (!sent) return;
      const { answer } = sent;
      await dispatch(readOrderHistory());
      const renewal = await readRenewal();
      setAccount({ ...answer?.account, ...renewal, ...(await step(readMessages())) });
      dispatch(setBoxStatus(await step(readBoxStatus())));
      const box = await step(tryRead(line, () => dispatch(refreshBox())));
      if (!box && answer?.box) dispatch(setBox(answer.box));
      onSuccess?.();
    });

// The `account` that callers pass is never sent: the token identifies the member. It serves to read the account again.

/** Sends a command. If its response gets lost, reads from the account whether the club has carried it out. */
const sendAndFindOut = async (
  command: () => Promise<BoxAnswer>,
  accountId: number | undefined,
  isDone: (cycleActions: CycleActions) => unknown,
): Promise<BoxAnswer> => {
  try {
    return await command();
  } catch (error) {
    if (!accountId || !mayHaveArrived(error)) throw error;
    const account = await readAccount(accountId);
    if (account?.cycleActions && isDone(account.cycleActions)) return { account };
    throw error;
  }
};

export const skipThisMonth = (
  account: Account | undefined,
  setAccount: SetAccount,
  onSuccess?: () => void,
  onFailure?: OnFailure,
) => {
  const skip = () =>
    sendAndFindOut(boxApi.skip, account?.id, ({ cycleResponseIsSkip }) => cycleResponseIsSkip);
  return changeMonth(skip, setAccount, onSuccess, onFailure);
};

export const unskipThisMonth = (
  account: Account | undefined,
  setAccount: SetAccount,
  onSuccess?: () => void,
  onFailure?: OnFailure,
) => {
  const unskip = () =>
    sendAndFindOut(boxApi.unskip, account?.id, ({ cycleResponseIsSkip }) => !cycleResponseIsSkip);
  return changeMonth(unskip, setAccount, onSuccess, onFailure);
};

const lostConnection =
  "We lost the connection while shipping your box. Please check your connection and try again.";

/**
 * Ships the box. After a failure it reads from the account whether the box has shipped all the same: the response may
 * have got lost, or another device may have shipped it.
 */
export const shipOnce = async (
  accountId: number | undefined,
  setAccount: SetAccount,
  isPostEnroll = false,
): Promise<BoxAnswer> => {
  const isSameMember = signedInMember.mark();
  try {
    return await boxApi.ship(isPostEnroll);
  } catch (error) {
    const { message, status } = error as ApiError;
    if (!accountId || message === "payment" || status === 403) throw error;
    const account = await readAccount(accountId);
    const { cycleResponseIsShipment, shipmentTransactionDetails } = account?.cycleActions ?? {};
    if (cycleResponseIsShipment) return { account, box: { id: shipmentTransactionDetails?.id } };
    if (account && isSameMember()) setAccount(account);
    throw status ? error : new Error(lostConnection, { cause: error });
  }
};

export const ship =
  (
    account: Account | undefined,
    setAccount: SetAccount,
    onSuccess?: () => void,
    onFailure?: OnFailure,
  ): AppThunk<Promise<void>> =>
  (dispatch) =>
    whileMemberStays(async (step, isSameMember) => {
      const command = sendCommand(() => shipOnce(account?.id, setAccount), {
        onFailure: (message, status) => {
          logger.warn("TCL: ship -> e", message);
          onFailure?.(message, status);
        },
        isSameMember,
      });
      const sent = await step(command);
      if (!sent) return;
      const { answer } = sent;
      const renewal = await readRenewal();
      const history = await tryRead(line, askForOrders);
      const shipped = { ...answer?.account, ...renewal, ...(await readMessages()) };
      // After a failed read this empties the status, which is still that of the box before.
      dispatch(setShippingStatus(await step(tryRead(line, boxApi.getShippingStatus))));
      if (history) dispatch(setNewOrderHistory(history));
      setAccount(shipped);
      dispatch(setBoxStatus(await step(readBoxStatus())));
      const shippedId = answer?.box?.id;
      if (shippedId) dispatch(getShipmentQuoteFromAccountHistory(shippedId)).catch(() => {});
      const box = await step(tryRead(line, () => dispatch(readBox())));
      // The box in the response is the one that has just shipped; the next one starts empty.
      if (!box) dispatch(setBox({ items: [], books: [] }));
      // Books that already wait in the next box have a price of their own.
      else if (box.items?.length) void dispatch(refreshQuote());
      const wishlist = await step(tryRead(line, wishlistApi.getWishlist));
      if (wishlist) dispatch(setWishlist(wishlist));
      onSuccess?.();
      await tryRead(line, messageApi.getAccountStatus);
    });
