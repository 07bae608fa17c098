/*
 * Lists an order's amounts from subtotal through fees and tax to the total. Nothing is added up
 * here: each figure is shown as it was passed in, and a missing one reads $0.00.
 */
import { StyleSheet, View } from "react-native";
import type { AdditionalFee } from "@/types";
import { H6 } from "@/ui/elements/text";
import { Amount, Fee } from "./OrderAmounts";

type OrderSummaryProps = {
  /** Texts with two decimals. */
  subtotal?: string;
  tax?: string;
  total?: string;
  additionalFees?: AdditionalFee[] | null;
};

/**
 * Used for the fees only, whose amounts are converted to numbers first. An amount of "1.5" becomes
 * $1.50, and one that is no number falls back to $0.00. The other figures just get a dollar sign
 * in front.
 */
const dollars = new Intl.NumberFormat("en-US", { style: "currency", currency: "USD" });

export const OrderSummary = ({
  subtotal = "0.00",
  tax = "0.00",
  total = "0.00",
  additionalFees,
}: OrderSummaryProps) => (
  <View style={look.block}>
    <H6 accessibilityRole="header">SUMMARY</H6>
    <Amount label="Subtotal:">{`$${subtotal}`}</Amount>
    {additionalFees?.map((fee) => (
      <Fee key={fee.feeName} {...fee}>
        {dollars.format(Number(fee.amount) || 0)}
      </Fee>
    ))}
    <Amount label="Tax:">{`$${tax}`}</Amount>
    <Amount isTotal label="Total:">{`$${total}`}</Amount>
  </View>
);

const look = StyleSheet.create({ block: { gap: 8 } });
