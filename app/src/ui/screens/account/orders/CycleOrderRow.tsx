/*
 * Shows one order as a name with an amount, and opens its details on a press. The order travels
 * through the store and not as a navigation parameter: the row dispatches it and the detail page
 * reads it there. Skipped orders are gray and cannot be opened.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { amountText } from "@/services/catalogue/prices";
import { useAppDispatch } from "@/store";
import { setOrderHistoryDetail } from "@/store/actions";
import type { OrderHistoryDetail } from "@/types";
import { isSkippedOrder, orderRowLabel } from "@/ui/components/orders/orderKinds";
import { ArrowForward } from "@/ui/elements/icons/ArrowForward";
import { ListItem } from "@/ui/elements/listItems/ListItem";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type CycleOrderRowProps = OrderHistoryDetail & { isFirst?: boolean };

/**
 * `isFirst` only affects the border, so it is split off and `order` holds just what goes into the
 * store.
 */
export const CycleOrderRow = ({ isFirst, ...order }: CycleOrderRowProps) => {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { transaction, type } = order;
  const isSkipped = isSkippedOrder(transaction);
  const name = orderRowLabel(type, transaction);
  // A missing summary or total counts as 0, while a skipped order shows a dash whatever its total.
  const amount = isSkipped ? "—" : `$${amountText(transaction.summary?.total ?? 0)}`;

  // The order is stored before navigating, because the detail page sends the member back to the
  // history when it finds none.
  const open = () => {
    dispatch(setOrderHistoryDetail(order));
    navigate("orderHistoryDetail");
  };

  return (
    <ListItem
      boderStyle={isFirst ? "none" : "top"}
      accessibilityLabel={`${name} ${amount}`.trim()}
      onPress={isSkipped ? undefined : open}
    >
      <P1Alt custom={[look.name, isSkipped && look.skipped]}>{name}</P1Alt>
      <View style={look.end}>
        <P1Alt custom={isSkipped && [look.skipped, look.noArrow]}>{amount}</P1Alt>
        {isSkipped ? null : <ArrowForward size={16} />}
      </View>
    </ListItem>
  );
};

const look = StyleSheet.create({
  name: { flexShrink: 1 },
  skipped: { color: ColorPalette.gray5 },
  end: { flexDirection: "row", alignItems: "center", gap: 12 },
  noArrow: { marginRight: 50 },
});
