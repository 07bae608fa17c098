/*
 * Lays out a picture, a name of at most two lines and a price in one row. A missing or empty
 * `subtotal` leaves the price out.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { H5Alt, P1Alt } from "@/ui/elements/text";

type PlanSubtotalProps = { imgComponent?: ReactNode; hed?: string; subtotal?: string };

/** A plan with its price, as a line of an order. */
export const PlanSubtotal = ({ imgComponent, hed, subtotal }: PlanSubtotalProps) => (
  <View style={look.row}>
    {imgComponent}
    <H5Alt custom={look.hed} truncationOptions={{ numberOfLines: 2 }}>
      {hed}
    </H5Alt>
    {subtotal ? <P1Alt>{subtotal}</P1Alt> : null}
  </View>
);

/**
 * The name takes all the spare width, which pushes the price to the right edge.
 */
const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, width: "100%" },
  hed: { flex: 1 },
});
