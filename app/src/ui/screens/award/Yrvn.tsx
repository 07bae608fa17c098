/*
 * Picks the award page's header and content from the status of one feature flag and from what the
 * account may do. While voting is open, an account that can't vote gets content of its own; in
 * Phase1 voters and others share the ballot page, closed; the remaining statuses wait for the
 * finalists' record. The vote button is either fixed under the scroll view or inline, and
 * `AwardPageContext` hands `scrollTo` to what is drawn inside it. Without an account the login
 * form takes the page's place.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { useFinalists } from "@/providers/YrvnProvider";
import { checkIfAccountCanVote, checkIfAccountIsAlmostFriend } from "@/services/account/accountRules";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import type { Account } from "@/types";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { useCoveredFoot } from "@/ui/containers/frames/FootRoom";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { YrvnVoteAction } from "./ballot/YrvnVoteAction";
import { NonEligibleVotingContent } from "./canon/NonEligibleVotingContent";
import { FinalistsPhase, WinnersPhase } from "./phases/phases";
import { useAwardPage } from "./useAwardPage";
import { AwardPageContext } from "./useAwardScroll";
import { VotingOpenContent } from "./VotingOpenContent";
import { YrvnHeader, YrvnHeroHeader } from "./YrvnHeader";

const AwardPage = ({ account }: { account: Account }) => {
  // Only the status counts: the award is the same on every device and in every country.
  const yrvnPhase = useAppFeatures().featuresbyFeatureName["YRVN 2024"]?.status;
  const { yrvnFinalists, areFinalistsKnown, areFinalistsLost, readFinalists } = useFinalists(yrvnPhase);
  const hasPlaylist = Boolean(usePlayer().currentPlaylist);
  // The larger need wins: with a playlist and 90 covered, max(100, 106) gives 106; with neither,
  // max(40, 16) gives 40.
  const footRoom = Math.max(hasPlaylist ? 100 : 40, useCoveredFoot() + 16);
  const { scrollTo, scrollView } = useAwardPage();

  const canUserVote2024 = checkIfAccountCanVote(account);
  const isOpen = yrvnPhase === "Active";
  // A playlist moves the button into the page, so the fixed and the inline one are never asked for
  // together.
  const showYrvnFixedAction = isOpen && canUserVote2024 && !hasPlaylist;

  const header = () => {
    if (yrvnPhase === "Phase2") return <YrvnHeroHeader data={yrvnFinalists.finalistsPageCopy} />;
    if (yrvnPhase === "Phase3") return <YrvnHeroHeader data={yrvnFinalists.winnerPageCopy} />;
    return (
      <YrvnHeader
        yrvnPhase={yrvnPhase}
        canUserVote2024={canUserVote2024}
        isUserAlmostFriend={checkIfAccountIsAlmostFriend(account)}
      />
    );
  };
  const content = () => {
    // Must come before the next test, which would otherwise catch this case too.
    if (isOpen && !canUserVote2024) return <NonEligibleVotingContent votingOpen />;
    if (isOpen || yrvnPhase === "Phase1") {
      return (
        <VotingOpenContent
          votingOpen={isOpen}
          canUserVote2024={canUserVote2024}
          showInlineAction={isOpen && hasPlaylist}
          showYrvnFixedAction={showYrvnFixedAction}
        />
      );
    }
    // A failed read is tested first; with the order turned round, it could leave the spinner up
    // with no way to retry.
    if (areFinalistsLost) return <ComponentErrorBlock top={40} refresh={readFinalists} />;
    if (!areFinalistsKnown) return <Spinner size="large" top={40} />;
    // Phase3, Inactive, a missing status and an unknown one all end at the winners.
    return yrvnPhase === "Phase2" ? <FinalistsPhase /> : <WinnersPhase />;
  };
  return (
    <AwardPageContext value={scrollTo}>
      <View style={look.page}>
        <ScrollView {...scrollView} contentContainerStyle={{ paddingBottom: footRoom }}>
          {header()}
          {content()}
        </ScrollView>
        {showYrvnFixedAction && <YrvnVoteAction />}
        {isOpen && !canUserVote2024 && account.policy?.type === "Rejoin" && <PromoBanner />}
      </View>
    </AwardPageContext>
  );
};

/** Yearvane, the members' annual award, from the vote to the winner. */
export const Yrvn = () => {
  const { account } = useAccount();
  // An account without an `id` counts as logged out, so AwardPage can rely on having one.
  return account?.id ? <AwardPage account={account} /> : <LoginForm />;
};

const look = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
});
