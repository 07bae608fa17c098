/*
 * Shows the regular plan and the special offer as two cards whose order, headings and colors
 * depend on `isRedeemed`. A claimed offer is still to come, so it stands second and its plan is
 * read from the club; a redeemed one is in effect and stands first.
 */
import { StyleSheet, View } from "react-native";
import { planApi } from "@/api/planApi";
import { useClubRead } from "@/services/useClubRead";
import type { Account } from "@/types";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { PlanItem, tagOf } from "./PlanItem";

/** The plan of an offer that was claimed but not redeemed yet. Once redeemed, it is `account.lastPlan`. */
const useClaimedPlan = (planId = 0) =>
  useClubRead(["plan", planId], () => planApi.get(planId), { isWanted: planId !== 0 }).answer;

type PlansBlockForSaveOfferProps = { account: Account; isRedeemed: boolean };

/** The regular plan and the special one that kept the member, in the order in which they take effect. */
export const PlansBlockForSaveOffer = ({ account, isRedeemed }: PlansBlockForSaveOfferProps) => {
  const { policy, credits = 0, lastPlan, renewalPlan, accountRenewalPlan: regular } = account;
  // Once redeemed, undefined is passed, which becomes the default id 0 and turns the request off.
  // The same happens when the account has no renewal plan id.
  const claimedPlan = useClaimedPlan(isRedeemed ? undefined : renewalPlan?.renewalPlanId);
  const offer = isRedeemed ? lastPlan : claimedPlan;
  // This check comes after the hook, which has to run on every render.
  if (policy?.type !== "Member") return null;

  // Built once and placed below either before or after the regular plan. It stays undefined until
  // the claimed plan has loaded, while the regular card shows at once.
  const offerCard = offer && (
    <PlanItem
      plan={offer}
      tag="Special offer"
      topperHed={isRedeemed ? "Current plan" : "Future months plan"}
      color={isRedeemed ? ColorPalette.primary1 : ColorPalette.gray2}
      bottom={isRedeemed ? 20 : 40}
    />
  );
  // The note needs credits that are left from the last plan: with none left, there is no last
  // credit to wait for.
  return (
    <View>
      {!isRedeemed && credits > 0 && lastPlan && (
        <View style={look.note}>
          <P2Alt center>
            {`Your special offer begins when you use your last credit from your ${lastPlan.credits} credit plan.`}
          </P2Alt>
        </View>
      )}
      {isRedeemed && offerCard}
      {regular && (
        <PlanItem
          plan={regular}
          tag={tagOf(regular)}
          topperHed={isRedeemed ? "Future months plan" : "Current Plan"}
          color={isRedeemed ? ColorPalette.gray2 : ColorPalette.primary1}
          bottom={isRedeemed ? 40 : 20}
        />
      )}
      {!isRedeemed && offerCard}
    </View>
  );
};

const look = StyleSheet.create({
  note: { marginBottom: 16, padding: 10, backgroundColor: ColorPalette.gray1 },
});
