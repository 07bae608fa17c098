/*
 * Builds the magazine page from the magazine fields of `account` and one club read, the month of
 * the last shipment. A cancellation returns early with a single message, so neither the rules nor
 * the plan card appear. Otherwise the rules and the plan card show, and a failed card puts a
 * notice above them whose button opens the rejoin page for the magazine.
 */
import { StyleSheet, View } from "react-native";
import { litMagApi } from "@/api/litMagApi";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { LitMagPolicyType } from "@/services/account/accountRules";
import { getLitMagPricePerIssue } from "@/services/catalogue/litMagRules";
import { formatDate } from "@/services/formatDate";
import { useClubRead } from "@/services/useClubRead";
import type { Account } from "@/types";
import { OfferPlanSelector } from "@/ui/components/plans/OfferPlanSelector";
import { ActionFocusedStatusCard } from "@/ui/components/shared/ActionFocusedStatusCard";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Checklist } from "@/ui/elements/listItems/Checklist";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const rules = [
  "6 issues of QUILLET per year.",
  "Receive the next issue every other month, automatically added to your box.",
  "If you skip a month, we’ll ship it solo.",
];

/** The magazine's subscription. */
export const LitMagMembershipDetails = ({ account }: { account: Account }) => {
  const { litMagPolicy, litMagRenewalPlan, litMagRenewalDate } = account;
  const { navigate } = useAppNavigation();
  // Hooks must run in the same order on each render, so this read stands before the early return.
  // Until it has an answer, the cancellation message leaves out the sentence about the last issue.
  const finalMonth = useClubRead("lastIssue", litMagApi.getFinalLitMagShipmentCycle).answer?.label;
  // Without a renewal plan both values are undefined: the price line stays empty and the
  // description counts 0 issues.
  const { price, issues } = litMagRenewalPlan ?? {};

  if (litMagPolicy?.type === LitMagPolicyType.Cancellation) {
    return (
      <View style={look.column}>
        <StatusMessage>
          {`You’ve canceled your QUILLET subscription.${finalMonth ? ` Your last issue will ship in ${finalMonth}.` : ""}`}
        </StatusMessage>
      </View>
    );
  }
  // A price of 99 for 6 issues gives "$16.5/issue". The date is formatted in UTC, so the device's
  // time zone can't move it to another day.
  return (
    <View style={look.column}>
      {litMagPolicy?.type === LitMagPolicyType.CCFail && (
        <ActionFocusedStatusCard
          hed="Your subscription failed to renew."
          dek="Please update your card to continue."
          primaryCTA="Update payment method"
          primaryAction={() =>
            navigate("RejoinStack", { screen: "ccFailLitMagRejoin", params: { showHeader: true } })
          }
        />
      )}
      <Checklist data={rules} />
      <OfferPlanSelector
        topperHed="Current plan"
        color={ColorPalette.gray2}
        renewalDate={formatDate(litMagRenewalDate as string | null, "UTC:mm/dd/yyyy")}
        pricePerCreditLine={price && issues ? `$${getLitMagPricePerIssue(price, issues)}/issue` : ""}
        planDesc={`${issues ?? 0} issues of QUILLET per year`}
        bottom={0}
      />
    </View>
  );
};

const look = StyleSheet.create({
  column: { gap: 24, paddingTop: 24, paddingBottom: 80, paddingHorizontal: 20 },
});
