import { StyleSheet, View } from "react-native";
import { useYrvn } from "@/providers/YrvnProvider";
import { hasVoted } from "@/services/award/ballot";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { CastVoteBlock } from "./ballot/CastVoteBlock";
import { YrvnVoteAction } from "./ballot/YrvnVoteAction";
import { PlumetBlock } from "./canon/PlumetBlock";
import { NomineesBlock } from "./nominees/NomineesBlock";

type VotingOpenContentProps = {
  votingOpen: boolean;
  canUserVote2024: boolean;
  /** Shows the vote button in the page; `showYrvnFixedAction` shows it at the screen's bottom edge. */
  showInlineAction?: boolean;
  showYrvnFixedAction?: boolean;
};

/** The ballot and the nominees, while votes are cast and while they are counted. */
export const VotingOpenContent = ({
  votingOpen,
  canUserVote2024,
  showInlineAction = false,
  showYrvnFixedAction = false,
}: VotingOpenContentProps) => {
  const isDone = hasVoted(useYrvn().yrvnVotes);
  return (
    <>
      <View style={look.section}>
        {canUserVote2024 && <CastVoteBlock votingOpen={votingOpen} />}
        {showInlineAction && <YrvnVoteAction inline />}
        <NomineesBlock isEligibleToVote={canUserVote2024} votingOpen={votingOpen} />
      </View>
      <PlumetBlock />
      {showYrvnFixedAction && !isDone && <View style={look.underButton} />}
    </>
  );
};

const look = StyleSheet.create({
  section: { paddingTop: 32, backgroundColor: ColorPalette.offWhite1 },
  underButton: { height: 100 },
});
