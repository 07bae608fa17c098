import { accountHistoryApi } from "@/api/accountHistoryApi";
import { signedInMember } from "@/services/account/signedInMember";
import { readNewest } from "@/services/clubReads";
import { tryRead } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setNewOrderHistory } from "@/store/actions";

/** A slow answer from before an order doesn't take the order away again. */
export const askForOrders = () => readNewest("orderHistory", accountHistoryApi.getOrderHistory);

/** Fails towards its caller. */
export const getOrderHistory = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isSameMember = signedInMember.mark();
  const history = await askForOrders();
  // Whoever has ordered nothing yet may have no record at all.
  if (isSameMember()) dispatch(setNewOrderHistory(history ?? {}));
};

/** Reads the member's orders again, after each new one. A failure leaves those that are known. */
export const readOrderHistory = (): AppThunk<Promise<void>> => (dispatch) =>
  tryRead("Error refetching order history", () => dispatch(getOrderHistory()));
