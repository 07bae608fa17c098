import { useAccount } from "@/providers/AccountProvider";
import type { Account } from "@/types";
import { P1 } from "@/ui/elements/text";

export type BNBMessageProps = {
  currentMonthLabel: string;
  nextCycleLabel?: string;
  isPickingPeriodOpen: boolean;
  isAudiobooks3FeatureActive: boolean;
};

const messageFor = (account: Account | undefined, month: BNBMessageProps) => {
  const type = account?.policy?.type;
  if (type !== "Member" && type !== "Rejoin" && type !== "Courtesy") return "New month. New reads.";

  const { hasCycleResponse, cycleResponseIsSkip, cycleResponseIsShipment } = account?.cycleActions ?? {};
  const current = month.currentMonthLabel;
  const next = month.nextCycleLabel || "next month";
  if (hasCycleResponse) {
    if (cycleResponseIsSkip) {
      return `You skipped this month. The next selection period will begin ${next} 1.`;
    }
    return cycleResponseIsShipment ? `You’ve shipped your ${current} box.` : "New month. New reads.";
  }
  if (!month.isPickingPeriodOpen) {
    return ` Add any of these books to your ${next} box as an add-on. Check back on ${next} 1st for next month’s best books.`;
  }
  return month.isAudiobooks3FeatureActive
    ? "Choose a hardcover or audiobook selection as your Readvane."
    : "New month. New reads. Add your favorite(s) to your box now.";
};

/** Where the member stands this month. */
export const BNBMessage = (month: BNBMessageProps) => {
  const { account } = useAccount();
  return (
    <P1 center isKnockedout>
      {messageFor(account, month)}
    </P1>
  );
};
