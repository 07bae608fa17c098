/*
 * Sets a label beside the card that `savedCard` finds in the payment record. If it finds none, the
 * spread adds no props and the label stands alone.
 */
import { StyleSheet, View } from "react-native";
import { savedCard } from "@/services/account/savedCard";
import type { PaymentMethodRecord } from "@/types";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { CurrentPaymentMethodBlock } from "./CurrentPaymentMethodBlock";

/** The saved card that is going to pay, whichever processor keeps it. */
export const DefaultPaymentBlock = ({ paymentMethod }: { paymentMethod?: PaymentMethodRecord | null }) => (
  <View style={look.row}>
    <P1>Payment method</P1>
    <CurrentPaymentMethodBlock {...savedCard(paymentMethod)} align="right" />
  </View>
);

/**
 * Wrapping lets the card move below the label if large text leaves too little room for both.
 */
const look = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: ColorPalette.gray2,
  },
});
