/*
 * Shows the card behind an order under a heading, or one line of text when there is none to show.
 * Both props must be non-empty: a card type without its last four digits counts as no card.
 */
import { StyleSheet, View } from "react-native";
import { CurrentPaymentMethodBlock } from "@/ui/components/billing/CurrentPaymentMethodBlock";
import { H6, P1Alt } from "@/ui/elements/text";

type PaymentMethodProps = { cardType?: string; last4?: string };

/** The card that paid an order. */
export const PaymentMethod = ({ cardType, last4 }: PaymentMethodProps) => (
  <View style={look.block}>
    <H6 accessibilityRole="header">PAYMENT METHOD</H6>
    {cardType && last4 ? (
      <CurrentPaymentMethodBlock cardType={cardType} last4={last4} />
    ) : (
      <P1Alt>No payment method found.</P1Alt>
    )}
  </View>
);

const look = StyleSheet.create({ block: { gap: 8 } });
