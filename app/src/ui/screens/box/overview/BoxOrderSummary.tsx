/*
 * Draws the receipt of the current month's box. The outer component reads the order, the cycle and
 * the shipping status from the store and hands them to an inner one that only lays them out. The
 * product list comes from the order history, while the address, number, amounts and card come from
 * the shipping status. Either source may be absent, so the sections that rest on the shipping
 * status drop out one by one when their part is missing.
 */
import type { StackHeaderProps } from "@react-navigation/stack";
import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { addressLines } from "@/services/account/addressLines";
import { amountText } from "@/services/catalogue/prices";
import { formatDate } from "@/services/formatDate";
import { useAppSelector } from "@/store";
import { selectCurrentCycleOrders } from "@/store/slices/accountHistory";
import { selectShippingStatus } from "@/store/slices/shippingStatus";
import { selectCurrentCycle } from "@/store/slices/store";
import type { Cycle, OrderTransaction, ShippingStatus } from "@/types";
import { CurrentPaymentMethodBlock } from "@/ui/components/billing/CurrentPaymentMethodBlock";
import { BoxDetail } from "@/ui/components/orders/BoxDetail";
import { Amount, Fee } from "@/ui/components/orders/OrderAmounts";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { AppHeaderNavigation } from "@/ui/elements/navigation/AppHeaderNavigation";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H2, H6, Label2, P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Defined outside the component, so the navigator gets the same function each time.
 */
const header = (props: StackHeaderProps) => <AppHeaderNavigation {...props} />;

/**
 * An amount without text is passed on as it is, so that no lone "$" stands beside its label.
 */
const dollars = (amount?: number | null) => {
  const text = amountText(amount);
  return text && `$${text}`;
};

/**
 * Each prop may be missing, and the cycle and the status may also be null. The component has to
 * draw in all these cases.
 */
type BoxOrderSummaryComponentProps = {
  currentBox?: OrderTransaction;
  currentCycle?: Cycle | null;
  shippingStatus?: ShippingStatus | null;
};

/** The receipt of the month's box. */
export const BoxOrderSummary = () => (
  <BoxOrderSummaryComponent
    currentBox={useAppSelector(selectCurrentCycleOrders)?.box}
    currentCycle={useAppSelector(selectCurrentCycle)}
    shippingStatus={useAppSelector(selectShippingStatus)}
  />
);

/**
 * Takes plain props and reads nothing from the store itself.
 */
const BoxOrderSummaryComponent = ({
  currentBox,
  currentCycle,
  shippingStatus,
}: BoxOrderSummaryComponentProps) => {
  const { setOptions } = useAppNavigation();
  const { shippingAddress, orderDetail } = shippingStatus ?? {};
  // The empty defaults keep the destructuring from throwing before a status is there. All five
  // values are then undefined, and what remains of the receipt is the cycle's heading, if it has a
  // description, and the list of products.
  const { orderId, transactionDate, summary, additionalFees, payment } = orderDetail ?? {};
  // The line with the date is left out if this comes back empty.
  const placedOn = formatDate(transactionDate, "mmm dd, yyyy");

  // biome-ignore lint/correctness/useExhaustiveDependencies: set once for the screen
  useEffect(() => {
    // Options can't be set while rendering, so this waits for the first commit. It also turns the
    // header on, whatever the navigator's own setting for the screen is.
    setOptions({ title: "Order summary", header, headerShown: true });
  }, []);

  // A fee of 0 is printed as "$0", since the loose comparison with null catches only null and
  // undefined. Fees are printed as they come, without the formatting that `dollars` gives the
  // other amounts. The payment section needs both an id and the last four digits; its ternary ends
  // in null, so an empty string never lands outside a text element.
  return (
    <ScrollViewWithAnimatedPosition showDividerOnScroll>
      <PageSection top={20}>
        <View style={look.heading}>
          {currentCycle?.description && (
            <H2 center accessibilityRole="header">
              {currentCycle.description} box
            </H2>
          )}
          {orderId && <P1Alt center>Order #{orderId}</P1Alt>}
          {placedOn && <P1Alt center>Placed On {placedOn}</P1Alt>}
        </View>
        {shippingAddress && (
          <Block>
            <Label2>Shipping Address</Label2>
            <View>
              {addressLines(shippingAddress).map((line) => (
                <P1Alt key={line} custom={look.gray}>
                  {line}
                </P1Alt>
              ))}
            </View>
          </Block>
        )}
        <Block>
          <Label2 bottom={12}>Box summary</Label2>
          <BoxDetail alt products={currentBox?.products} />
        </Block>
        {summary && (
          <Block>
            <Amount label="Subtotal:">{dollars(summary.subtotal)}</Amount>
            {additionalFees?.map((fee) => (
              <Fee key={fee.feeName} {...fee}>
                {fee.amount == null ? "" : `$${fee.amount}`}
              </Fee>
            ))}
            <Amount label="Tax:">{dollars(summary.tax)}</Amount>
            <Amount isTotal label="Total:">
              {dollars(summary.total)}
            </Amount>
          </Block>
        )}
        {payment?.id && payment.method?.last4 ? (
          <Block>
            <H6 accessibilityRole="header">PAYMENT METHOD</H6>
            <View style={look.card}>
              <P1Alt>{"Credit card: "}</P1Alt>
              <CurrentPaymentMethodBlock {...payment.method} />
            </View>
          </Block>
        ) : null}
      </PageSection>
    </ScrollViewWithAnimatedPosition>
  );
};

/**
 * The top border separates each section from the one above, so a section that drops out takes its
 * line with it.
 */
const Block = ({ children }: { children: ReactNode }) => <View style={look.block}>{children}</View>;

/**
 * Stands below the components that use it, which works because they read it only when they render.
 */
const look = StyleSheet.create({
  heading: { gap: 8, paddingBottom: 24 },
  block: { gap: 8, paddingVertical: 24, borderTopWidth: 1, borderTopColor: ColorPalette.gray2 },
  gray: { color: ColorPalette.gray5 },
  card: { flexDirection: "row", alignItems: "center", gap: 8 },
});
