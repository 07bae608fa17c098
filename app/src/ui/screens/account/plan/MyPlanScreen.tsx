import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import type { Account } from "@/types";
import { forMember } from "@/ui/components/entry/forMember";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Tabs } from "@/ui/elements/navigation/Tabs";
import { useOrderHistory } from "../orders/useOrderHistory";
import { LitMagMembershipDetails } from "./LitMagMembershipDetails";
import { RdvnMembershipDetails } from "./RdvnMembershipDetails";

const tabs = [{ title: "RDVN" }, { title: "QUILLET" }];

const PlanPage = ({ account }: { account: Account }) => {
  const { isLitMagSubscriber } = useAccount();
  const [activeTab, setActiveTab] = useState(0);
  useFocusEffect(useCallback(() => () => setActiveTab(0), []));
  // Prefetched for "My orders".
  useOrderHistory();
  return (
    // Focusable, since most members see no control on this page: the keyboard couldn't scroll it otherwise.
    <ScrollViewWithAnimatedPosition showDividerOnScroll tabIndex={0}>
      {isLitMagSubscriber && <Tabs activeTab={activeTab} action={setActiveTab} tabs={tabs} />}
      {isLitMagSubscriber && activeTab === 1 ? (
        <LitMagMembershipDetails account={account} />
      ) : (
        <RdvnMembershipDetails account={account} top={isLitMagSubscriber ? 24 : 32} />
      )}
    </ScrollViewWithAnimatedPosition>
  );
};

/** "My plan": the status of the club membership and of the magazine subscription. */
export const MyPlanScreen = forMember(PlanPage);
