/*
 * Lays out the club membership from top to bottom: the notice for a membership that needs action,
 * the rules, the earned offer with the plan cards, and a note for members. The policy decides
 * which of them appear, and `PlanCards` picks one of three blocks for the plans.
 */
import { StyleSheet, View } from "react-native";
import { useRegion } from "@/providers/RegionProvider";
import { hasCanceled } from "@/services/account/accountRules";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import type { Account } from "@/types";
import { Checklist } from "@/ui/elements/listItems/Checklist";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { MembershipCtaBlock } from "./MembershipCtaBlock";
import { PlansBlock } from "./PlansBlock";
import { PlansBlockFor3MCreditCommit } from "./PlansBlockFor3MCreditCommit";
import { PlansBlockForSaveOffer } from "./PlansBlockForSaveOffer";
import { RafSkipRenewalOfferStatusMessage } from "./RafSkipRenewalOfferStatusMessage";

type RdvnMembershipDetailsProps = { account: Account; top?: number; bottom?: number };

/**
 * The plan page passes a smaller `top` of 24 when tabs stand above this block.
 */
export const RdvnMembershipDetails = ({ account, top = 32, bottom = 80 }: RdvnMembershipDetailsProps) => {
  const { countryHeader } = useRegion();
  const { featuresbyFeatureName } = useAppFeatures();
  const { policy } = account;
  // The account's country decides whether the audiobook rule applies; the region's country stands
  // in when the account has none.
  const takesEitherFormat = showAppFeature(
    featuresbyFeatureName["Audiobooks 2-credit plan"],
    account.countryCode ?? countryHeader,
  );
  // A policy with `mustRenew` loses the promise to cancel at any time.
  const rules = [
    ...(takesEitherFormat ? ["All credits can be used for either hardcovers or audiobooks."] : []),
    "Skip any month in any plan.",
    ...(policy?.mustRenew ? [] : ["Cancel anytime."]),
  ];

  // The rules are hidden after a cancellation and in the grace period, when there is no running
  // plan for them to describe.
  return (
    <View style={[look.column, { paddingTop: top, paddingBottom: bottom }]}>
      <MembershipCtaBlock account={account} />
      {!hasCanceled(policy) && policy?.subType !== "Grace Period" && <Checklist data={rules} />}
      <View style={look.plans}>
        <RafSkipRenewalOfferStatusMessage />
        <PlanCards account={account} />
      </View>
      {policy?.type === "Member" && (
        <P3 center custom={look.note}>
          Unfortunately you cannot update your plan in the app.
        </P3>
      )}
    </View>
  );
};

/**
 * The save offer is tested first, so it wins over a commitment of 3 cycles when an account has
 * both. Any other offer status falls through to the check of the commitment, and then to the
 * ordinary block.
 */
const PlanCards = ({ account }: { account: Account }) => {
  const offer = account.mustRenewSaveOfferStatus;
  if (offer === "Claimed" || offer === "Redeemed") {
    return <PlansBlockForSaveOffer account={account} isRedeemed={offer === "Redeemed"} />;
  }
  return account.policy?.creditCommitCycles === 3 ? (
    <PlansBlockFor3MCreditCommit account={account} />
  ) : (
    <PlansBlock account={account} />
  );
};

const look = StyleSheet.create({
  column: { gap: 32, paddingHorizontal: 20 },
  plans: { gap: 16, paddingTop: 12 },
  note: { color: ColorPalette.gray5 },
});
