import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { Account } from "@/types";
import { ActionFocusedStatusCard } from "@/ui/components/shared/ActionFocusedStatusCard";
import { useRejoin } from "../useRejoin";
import { membershipStatus } from "./planFacts";

/** Nothing for a member in good standing. */
export const MembershipCtaBlock = ({ account }: { account: Account }) => {
  const { navigate } = useAppNavigation();
  const rejoin = useRejoin();
  const status = membershipStatus(account);
  if (!status) return null;

  const updateCard = () => {
    navigate("RejoinStack", { screen: "ccFailRejoin", params: { showHeader: true } });
  };
  return (
    <ActionFocusedStatusCard
      hed={status.hed}
      dek={status.dek}
      primaryCTA={status.cta}
      primaryAction={status.leadsTo === "rejoin" ? rejoin : updateCard}
    />
  );
};
