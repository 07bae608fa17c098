import { accountHistoryApi } from "@/api/accountHistoryApi";
import { signedInMember } from "@/services/account/signedInMember";
import { readNewest } from "@/services/clubReads";
import { tryRead } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setNewOrderHistory } from "@/store/actions";

/** Cancels an older read that is still under way: its response could lack the newest order. */
export const askForOrders = () => readNewest("orderHistory", accountHistoryApi.getOrderHistory);

/** Rejects when the read fails. */
export const getOrderHistory = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isSameMember = signedInMember.mark();
  const history = await askForOrders();
  // The club may answer null for a member who has ordered nothing yet.
  if (isSameMember()) dispatch(setNewOrderHistory(history ?? {}));
};

/** Reads the member's orders again after a new one. If that fails, the stored orders stay. */
export const readOrderHistory = (): AppThunk<Promise<void>> => (dispatch) =>
  tryRead("Error refetching order history", () => dispatch(getOrderHistory()));
