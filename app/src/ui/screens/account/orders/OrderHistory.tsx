import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { accountHistoryApi } from "@/api/accountHistoryApi";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import { useAppDispatch, useAppSelector } from "@/store";
import { setNewOrderHistory } from "@/store/actions";
import { ListWithAnimatedPosition } from "@/ui/containers/frames/ListWithAnimatedPosition";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P1 } from "@/ui/elements/text";
import { CycleOrder } from "./CycleOrder";

/** "My orders": a card for each month, the newest first. */
export const OrderHistory = () => {
  const dispatch = useAppDispatch();
  const history = useAppSelector(({ accountHistory }) => accountHistory.newOrderHistory);
  const isEmpty = !history?.length;

  useEffect(() => {
    if (!isEmpty) return;
    const isSameMember = signedInMember.mark();
    accountHistoryApi
      .getOrderHistory()
      .then((orders) => isSameMember() && dispatch(setNewOrderHistory(orders)))
      .catch((error) => logger.error("The order history did not load", error));
  }, [dispatch, isEmpty]);

  if (isEmpty) {
    return (
      <View style={look.middle}>
        {history ? <P1 center>You have no orders yet.</P1> : <Spinner size="large" />}
      </View>
    );
  }
  return (
    <ListWithAnimatedPosition
      data={history}
      keyExtractor={([cycleId, { label }]) => `${label}${cycleId}`}
      renderItem={({ item, index }) => <CycleOrder item={item} index={index} />}
      showDividerOnScroll
    />
  );
};

const look = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center", padding: 20 },
});
