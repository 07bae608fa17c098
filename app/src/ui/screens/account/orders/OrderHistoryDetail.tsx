/*
 * Shows one past order, which a row of the history has put into the store. The outer component
 * deals with a missing order and mounts `OrderDetail` for an existing one. That sets the header's
 * title, waits for the delivery status if the order is a box, and stacks the parts of the order in
 * blocks. Other kinds are drawn at once from the stored transaction.
 */
import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { boxApi } from "@/api/boxApi";
import { leaveHistory } from "@/navigation/leaveHistory";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { amountText } from "@/services/catalogue/prices";
import { formatDate } from "@/services/formatDate";
import { useClubRead } from "@/services/useClubRead";
import { useAppSelector } from "@/store";
import { selectCurrentCycle } from "@/store/slices/store";
import type { OrderHistoryDetail as Order } from "@/types";
import { DeliveryStatus } from "@/ui/components/orders/DeliveryStatus";
import { OrderSummary } from "@/ui/components/orders/OrderSummary";
import { orderTitle } from "@/ui/components/orders/orderKinds";
import { PaymentMethod } from "@/ui/components/orders/PaymentMethod";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { H2, P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { deliveryOf } from "./deliveryOf";
import { OrderItems } from "./OrderItems";

/** The order that was chosen in the history. Without one, such as after a reload, the history opens instead. */
export const OrderHistoryDetail = () => {
  const { navigate } = useAppNavigation();
  const order = useAppSelector(({ accountHistory }) => accountHistory.orderHistoryDetail);
  const hasOrder = order !== null;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the order decides
  useEffect(() => {
    // Navigation has to wait for an effect, as it must not happen during a render.
    if (hasOrder) return;
    navigate("orderHistory");
    leaveHistory("orderHistoryDetail");
  }, [hasOrder]);

  // Covers the render before the effect above has moved the member away.
  if (!order) return null;
  // One cycle can hold several orders, so the key joins cycle, kind and order id. A different
  // order then mounts afresh and takes over no state from the one before.
  return <OrderDetail key={`${order.cycleId} ${order.type} ${order.transaction.orderId}`} order={order} />;
};

const OrderDetail = ({ order }: { order: Order }) => {
  const { transaction, type, cycleId } = order;
  const { orderId, transactionDate, summary, payment, status, audiobook, additionalFees } = transaction;
  const { setOptions } = useAppNavigation();
  const currentMonth = useAppSelector(selectCurrentCycle)?.description;
  const isBox = type === "box";
  // Bought and free audiobooks share the delivery block; only their items differ, in `OrderItems`.
  const isAudiobook = type === "audiobookPurchase" || type === "freeAudiobook";
  // The hook is called for every kind, since hooks cannot be conditional, and `isWanted` limits
  // the request to boxes. The status is looked up by cycle and not by order id, so the cycle is
  // part of the key.
  const { answer, isHere } = useClubRead(
    ["delivery", cycleId],
    () => boxApi.getShippingStatusByCycleId(cycleId),
    {
      isWanted: isBox,
      isVital: true,
    },
  );
  const title = orderTitle(order, currentMonth);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the header follows the title
  useEffect(() => {
    setOptions({ title });
  }, [title]);

  // The kind is tested first because other orders ask for no delivery status and have nothing to
  // wait for.
  if (isBox && !isHere) {
    return (
      <View style={look.middle}>
        <Spinner size="large" />
      </View>
    );
  }
  // If the read ended without a status, the empty object yields "Pending Shipment" with no date.
  // For other kinds this is undefined, and spreading it below adds no props.
  const delivery = isBox ? deliveryOf(answer?.status ?? {}) : undefined;
  // The tracking number and link come from the transaction, not from the delivery answer. The
  // payment method appears only for a total above 0, so a free order or one without a summary has
  // no such block.
  return (
    <ScrollViewWithAnimatedPosition showDividerOnScroll contentContainerStyle={look.page}>
      <View style={look.heading}>
        <H2 center headingLevel={1}>
          {title}
        </H2>
        <P1Alt center custom={look.gray}>
          {[`Order #${orderId ?? ""}`, formatDate(transactionDate, "UTC:mmmm dd, yyyy")].join("\n ")}
        </P1Alt>
      </View>
      {isBox || isAudiobook ? (
        <Block>
          <DeliveryStatus
            {...delivery}
            trackingNumber={status?.trackingNumber}
            trackingLink={status?.trackingLink}
            isAudiobook={isAudiobook}
            delayMessage={audiobook?.postOrderDelayedDeliveryMessage}
          />
        </Block>
      ) : null}
      <Block>
        <OrderItems {...order} />
      </Block>
      <Block>
        <OrderSummary
          subtotal={amountText(summary?.subtotal ?? 0)}
          tax={amountText(summary?.tax ?? 0)}
          total={amountText(summary?.total ?? 0)}
          additionalFees={type === "enrollment" ? undefined : additionalFees}
        />
      </Block>
      {(summary?.total ?? 0) > 0 ? (
        <Block>
          <PaymentMethod {...payment?.method} />
        </Block>
      ) : null}
    </ScrollViewWithAnimatedPosition>
  );
};

/**
 * Draws the dividing line above its content, so a block that is left out takes its line with it.
 */
const Block = ({ children }: { children: ReactNode }) => <View style={look.block}>{children}</View>;

const look = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center" },
  page: { paddingHorizontal: 20, paddingBottom: 40 },
  heading: { gap: 8, paddingVertical: 24 },
  gray: { color: ColorPalette.gray5 },
  block: { paddingVertical: 24, borderTopWidth: 1, borderTopColor: ColorPalette.gray2 },
});
