import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectEntryPoint } from "@/store/slices/entryPoint";
import { useUi } from "@/store/useUi";
import type { Account } from "@/types";
import { forMember } from "@/ui/components/entry/forMember";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { useTopWhenReopened } from "@/ui/containers/frames/useTopWhenReopened";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { BirthdayBanner } from "./BirthdayBanner";
import { HeaderActionBlock } from "./HeaderActionBlock";
import { MemberBlock } from "./MemberBlock";
import { NewMemberBlock } from "./NewMemberBlock";
import { NonMemberBlock } from "./TierComparisonBlock";

const Landing = ({ account }: { account: Account }) => {
  const { canJoin } = useAccount();
  const entryPoint = useAppSelector(selectEntryPoint);
  const { hasPromoBanner, showPromoBanner } = useUi();
  const atTopAgain = useTopWhenReopened();
  const tier = account.loyaltyStats?.loyaltyTier;
  return (
    <View style={look.page}>
      <ScrollViewWithAnimatedPosition
        {...atTopAgain}
        contentContainerStyle={[look.content, !canJoin && look.belowHeader]}
      >
        <HeaderActionBlock account={account} />
        {tier === "New Member" ? (
          <NewMemberBlock account={account} />
        ) : tier === "Friend" || tier === "BFF" ? (
          <MemberBlock account={account} entryPoint={entryPoint} />
        ) : (
          <NonMemberBlock />
        )}
      </ScrollViewWithAnimatedPosition>
      <PromoBanner />
      {/* Both banners stand in the same place: this one waits until the other has been closed. */}
      {!(hasPromoBanner && showPromoBanner) && <BirthdayBanner />}
    </View>
  );
};

/** The loyalty programme's home: where a member stands, and what the next tier brings. */
export const RelationshipStatusLandingComponent = forMember(({ account }) => (
  <ErrorBoundary>
    <Landing account={account} />
  </ErrorBoundary>
));

const look = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 40, paddingBottom: 120 },
  belowHeader: { paddingTop: 32 },
});
