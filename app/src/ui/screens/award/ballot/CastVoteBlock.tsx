/*
 * Shows the block in which a member votes. The votes held by YrvnProvider decide its shape: until
 * some are sent, RankBlock stands here, and once `hasVoted` says yes, VotedRankBlock lists them
 * under a changed heading. The block also starts the read of the sent votes itself, through the
 * provider's `getYrvnVotes`.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useYrvn } from "@/providers/YrvnProvider";
import { hasVoted } from "@/services/award/ballot";
import { useClubRead } from "@/services/useClubRead";
import { H2, P1 } from "@/ui/elements/text";
import { Bold } from "../Bold";
import { RankBlock } from "./RankBlock";
import { VotedRankBlock } from "./VotedRankBlock";
import { YrvnVoteSuccessModal } from "./YrvnVoteSuccessModal";

const headingOf = (isOpen: boolean, isDone: boolean) => {
  // Sent votes win over the phase, so this heading stays after voting has closed.
  if (isDone) return "Your votes are in.";
  return isOpen ? "Cast your vote." : "Voting has closed.";
};

type CastVoteBlockHeaderProps = { votingOpen: boolean; hasVoted: boolean };

/**
 * The prop is renamed because `hasVoted` is also the imported function.
 */
const CastVoteBlockHeader = ({ votingOpen, hasVoted: isDone }: CastVoteBlockHeaderProps) => {
  // The invitation needs an open vote and an unsent ballot; a sent ballot and a closed vote both
  // get the month of the results.
  const [lead, day] =
    votingOpen && !isDone
      ? ["Rank up to 3 nominees. Vote by", "January 10"]
      : ["Results will be announced in", "February"];
  return (
    <View style={look.header}>
      <H2 center headingLevel={2} testID="yrvn-vote-block-hed">
        {headingOf(votingOpen, isDone)}
      </H2>
      <P1 center testID="yrvn-vote-block-dek">
        {`${lead} `}
        <Bold>{day}</Bold>.
      </P1>
    </View>
  );
};

/** The member's ballot, or the votes that they have sent. */
export const CastVoteBlock = ({ votingOpen }: { votingOpen: boolean }) => {
  const { account } = useAccount();
  const { yrvnVotes, getYrvnVotes } = useYrvn();
  const isDone = hasVoted(yrvnVotes);

  // Read again with each record of the account.
  useClubRead("sentVotes", getYrvnVotes, { asOf: account });

  return (
    <View style={look.block}>
      <CastVoteBlockHeader votingOpen={votingOpen} hasVoted={isDone} />
      {isDone ? (
        <VotedRankBlock data={yrvnVotes.votes ?? []} actionable />
      ) : (
        <RankBlock votingOpen={votingOpen} />
      )}
      <YrvnVoteSuccessModal />
    </View>
  );
};

const look = StyleSheet.create({
  block: { gap: 24, paddingBottom: 32, paddingHorizontal: 20 },
  header: { gap: 8 },
});
