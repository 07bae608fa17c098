import { accountHistoryApi } from "@/api/accountHistoryApi";
import { signedInMember } from "@/services/account/signedInMember";
import { tryRead } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setNewOrderHistory } from "@/store/actions";

const reads = { begun: 0, shown: 0 };

/** Reads the member's orders again, after each new one. A failure leaves those that are known. */
export const readOrderHistory = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isSameMember = signedInMember.mark();
  const own = ++reads.begun;
  const history = await tryRead("Error refetching order history", accountHistoryApi.getOrderHistory);
  // A slow answer from before an order must not take it away again.
  if (!history || !isSameMember() || own < reads.shown) return;
  reads.shown = own;
  dispatch(setNewOrderHistory(history));
};
