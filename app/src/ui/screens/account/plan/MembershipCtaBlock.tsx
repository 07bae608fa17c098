import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAppSelector } from "@/store";
import { selectIsLoyaltyEntry } from "@/store/slices/entryPoint";
import type { Account } from "@/types";
import { ActionFocusedStatusCard } from "@/ui/components/shared/ActionFocusedStatusCard";
import { membershipStatus } from "./planFacts";

/** Nothing for a member in good standing. */
export const MembershipCtaBlock = ({ account }: { account: Account }) => {
  const { navigate } = useAppNavigation();
  const isLoyaltyEntry = useAppSelector(selectIsLoyaltyEntry);
  const status = membershipStatus(account);
  if (!status) return null;

  const act = () => {
    if (status.leadsTo === "ccFailRejoin") {
      navigate("RejoinStack", { screen: "ccFailRejoin", params: { showHeader: true } });
    } else if (isLoyaltyEntry) {
      navigate("BFFRejoinStack", { screen: "bffRejoinShipping" });
    } else {
      navigate("RejoinStack", { screen: "rejoin" });
    }
  };
  return (
    <ActionFocusedStatusCard hed={status.hed} dek={status.dek} primaryCTA={status.cta} primaryAction={act} />
  );
};
