import { accountApi } from "@/api/accountApi";
import { accountHistoryApi } from "@/api/accountHistoryApi";
import type { ApiError } from "@/api/apiClient";
import { type BoxAnswer, boxApi } from "@/api/boxApi";
import { messageApi } from "@/api/messageApi";
import { trancheApi } from "@/api/trancheApi";
import { wishlistApi } from "@/api/wishlistApi";
import { logger } from "@/services/logger";
import type { AppThunk } from "@/store";
import { setBox, setBoxStatus, setNewOrderHistory, setShippingStatus, setWishlist } from "@/store/actions";
import type { Account, CycleActions, OrderHistory } from "@/types";
import { memberCheck, type OnFailure, refreshQuote, reread, sendCommand } from "./boxCommand";
import { getShipmentQuoteFromAccountHistory } from "./quote";

type SetAccount = (patch: Partial<Account>) => void;
type IsSameMember = () => Promise<boolean>;

const readRenewal = async (isSameMember: IsSameMember, account: Partial<Account>) => {
  await reread(isSameMember, trancheApi.getRenewalDate, (renewalDate) => {
    account.renewalDate = renewalDate;
  });
  await reread(isSameMember, accountHistoryApi.getAnchorResponse, (anchorResponse) => {
    account.anchorResponse = anchorResponse;
  });
};

const readMessages = (isSameMember: IsSameMember, account: Partial<Account>) =>
  reread(isSameMember, accountApi.getMessagesByMember, (messages) => {
    account.messages = messages;
  });

const readBoxStatus =
  (isSameMember: IsSameMember): AppThunk<Promise<void>> =>
  (dispatch) =>
    reread(
      isSameMember,
      messageApi.getBoxStatus,
      (status) => dispatch(setBoxStatus(status)),
      () => dispatch(setBoxStatus(null)),
    );

const readAccount = (accountId: number) =>
  accountApi.login({ accountId }).then(
    ({ account }) => account,
    () => undefined,
  );

const changeMonth =
  (
    command: () => Promise<BoxAnswer>,
    setAccount: SetAccount,
    onSuccess?: () => void,
    onFailure?: OnFailure,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const sent = await sendCommand(command, onFailure);
    if (!sent) return;
    const { answer, isSameMember } = sent;
    const account: Partial<Account> = { ...answer?.account };
    await reread(isSameMember, accountHistoryApi.getOrderHistory, (history) =>
      dispatch(setNewOrderHistory(history)),
    );
    await readRenewal(isSameMember, account);
    await readMessages(isSameMember, account);
    if (!(await isSameMember())) return;
    setAccount(account);
    await dispatch(readBoxStatus(isSameMember));
    dispatch(refreshQuote());
    await reread(
      isSameMember,
      boxApi.get,
      (box) => dispatch(setBox(box)),
      () => answer?.box && dispatch(setBox(answer.box)),
    );
    onSuccess?.();
  };

// The account of the callers is not sent: the server knows who asks.

/** A refusal is an answer. Without any, the command may have arrived all the same; then the account knows. */
const sendOnce = async (
  command: () => Promise<BoxAnswer>,
  accountId: number | undefined,
  isDone: (cycleActions: CycleActions) => unknown,
): Promise<BoxAnswer> => {
  try {
    return await command();
  } catch (error) {
    if (!accountId || (error as ApiError).status) throw error;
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
  const skip = () => sendOnce(boxApi.skip, account?.id, ({ cycleResponseIsSkip }) => cycleResponseIsSkip);
  return changeMonth(skip, setAccount, onSuccess, onFailure);
};

export const unskipThisMonth = (
  account: Account | undefined,
  setAccount: SetAccount,
  onSuccess?: () => void,
  onFailure?: OnFailure,
) => {
  const unskip = () =>
    sendOnce(boxApi.unskip, account?.id, ({ cycleResponseIsSkip }) => !cycleResponseIsSkip);
  return changeMonth(unskip, setAccount, onSuccess, onFailure);
};

const lostConnection =
  "We lost the connection while shipping your box. Please check your connection and try again.";

/**
 * Ships the box, and finds out what became of it when the answer does not tell: the command may have arrived
 * although its answer got lost, or the box may have shipped from another device. Then the account knows.
 */
export const shipOnce = async (
  accountId: number | undefined,
  setAccount: SetAccount,
  isPostEnroll = false,
): Promise<BoxAnswer> => {
  const isSameMember = memberCheck();
  try {
    return await boxApi.ship(isPostEnroll);
  } catch (error) {
    const { message, status } = error as ApiError;
    if (!accountId || message === "payment" || status === 403) throw error;
    const account = await readAccount(accountId);
    const { cycleResponseIsShipment, shipmentTransactionDetails } = account?.cycleActions ?? {};
    if (cycleResponseIsShipment) return { account, box: { id: shipmentTransactionDetails?.id } };
    if (account && (await isSameMember())) setAccount(account);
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
  async (dispatch) => {
    const sent = await sendCommand(
      () => shipOnce(account?.id, setAccount),
      (message, status) => {
        logger.warn("TCL: ship -> e", message);
        onFailure?.(message, status);
      },
    );
    if (!sent) return;
    const { answer, isSameMember } = sent;
    const shipped: Partial<Account> = { ...answer?.account };
    let history: OrderHistory | undefined;
    await readRenewal(isSameMember, shipped);
    await reread(isSameMember, accountHistoryApi.getOrderHistory, (read) => {
      history = read;
    });
    await readMessages(isSameMember, shipped);
    await reread(isSameMember, boxApi.getShippingStatus, (status) => dispatch(setShippingStatus(status)));
    if (!(await isSameMember())) return;
    if (history) dispatch(setNewOrderHistory(history));
    setAccount(shipped);
    await dispatch(readBoxStatus(isSameMember));
    const shippedId = answer?.box?.id;
    if (shippedId) dispatch(getShipmentQuoteFromAccountHistory(shippedId)).catch(() => {});
    await reread(
      isSameMember,
      boxApi.get,
      (box) => dispatch(setBox(box)),
      // The answer's box has left; the next one starts empty.
      () => dispatch(setBox({ items: [], books: [] })),
    );
    await reread(isSameMember, wishlistApi.getWishlist, (ids) => dispatch(setWishlist(ids)));
    onSuccess?.();
    await reread(isSameMember, messageApi.getAccountStatus, () => {});
  };
