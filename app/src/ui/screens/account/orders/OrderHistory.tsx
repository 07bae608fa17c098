/*
 * Shows one of three views, depending on the list from `useOrderHistory`: a spinner before it is
 * loaded, a message when it is empty, or a `CycleOrder` for each month.
 */
import { StyleSheet, View } from "react-native";
import { ListWithAnimatedPosition } from "@/ui/containers/frames/ListWithAnimatedPosition";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P1 } from "@/ui/elements/text";
import { CycleOrder } from "./CycleOrder";
import { useOrderHistory } from "./useOrderHistory";

/** "My orders": a card for each month, the newest first. */
export const OrderHistory = () => {
  const history = useOrderHistory({ isVital: true });

  // Both a missing and an empty list come in here, and the inner check tells them apart. As the
  // request itself plays no part, a list that is already loaded stays visible during a refresh.
  if (!history?.length) {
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
