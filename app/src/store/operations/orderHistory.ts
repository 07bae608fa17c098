import { accountHistoryApi } from "@/api/accountHistoryApi";
import { signedInMember } from "@/services/account/signedInMember";
import { tryRead } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setNewOrderHistory } from "@/store/actions";

/** Reads the member's orders again, after each new one. A failure leaves those that are known. */
export const readOrderHistory = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isSameMember = signedInMember.mark();
  const history = await tryRead("Error refetching order history", accountHistoryApi.getOrderHistory);
  if (history && isSameMember()) dispatch(setNewOrderHistory(history));
};
