/*
 * Lists a plan's credits, its price in the member's country and a total for the renewal page. The
 * plan handed in wins over the one derived from the account, and with neither the summary renders
 * nothing. Tax is shown as "TBD" and isn't part of the sum, so the total repeats the plan's price.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { countryPlanPrice } from "@/services/catalogue/prices";
import type { Plan } from "@/types";
import { H5, Label2, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { renewalPlanOf } from "./renewalPlan";

type OrderSummaryProps = {
  top?: number;
  /** By default the member's renewal plan. */
  plan?: Plan;
};

/** The price of a membership that is renewed with a new card. */
export const OrderSummaryExp159 = ({ top = 30, plan: given }: OrderSummaryProps) => {
  const { account } = useAccount();
  // The fallback also covers a caller that passes `plan` while it is still undefined, as
  // `EditBilling` may do.
  const plan = given ?? renewalPlanOf(account);
  if (!plan) return null;
  const price = `$${countryPlanPrice(plan, account?.countryCode)}`;
  return (
    <View style={[look.summary, { marginTop: top }]}>
      <Label2 headingLevel={2}>Order Summary</Label2>
      <Row>
        <P1>{`${plan.credits} credit plan`}</P1>
        <P1>{price}</P1>
      </Row>
      <Row isRuled>
        <P1>Estimated tax</P1>
        <P1>TBD</P1>
      </Row>
      <Row>
        <H5>Today’s total</H5>
        <H5>{price}</H5>
      </Row>
    </View>
  );
};

/**
 * `isRuled` draws the line below a row, which here sets the total apart from the amounts above it.
 */
const Row = ({ isRuled = false, children }: { isRuled?: boolean; children: ReactNode }) => (
  <View style={[look.row, isRuled && look.ruled]}>{children}</View>
);

const look = StyleSheet.create({
  summary: {
    gap: 12,
    marginHorizontal: 20,
    paddingTop: 20,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 20 },
  ruled: { paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2 },
});
