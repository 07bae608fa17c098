import { useWayBack } from "@/navigation/useWayBack";
import type { Account } from "@/types";
import { ActionFocusedStatusCard } from "@/ui/components/shared/ActionFocusedStatusCard";
import { membershipStatus } from "./membershipStatus";

/** The notice for a membership that has ended, is paused or can't renew. Other members see nothing. */
export const MembershipCtaBlock = ({ account }: { account: Account }) => {
  const { rejoin, updateCard } = useWayBack();
  const status = membershipStatus(account);
  if (!status) return null;
  return (
    <ActionFocusedStatusCard
      hed={status.hed}
      dek={status.dek}
      primaryCTA={status.cta}
      primaryAction={status.leadsTo === "rejoin" ? rejoin : updateCard}
    />
  );
};
