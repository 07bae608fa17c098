import { type ReactNode, useContext, useState } from "react";
import { yrvnApi } from "@/api/yrvnApi";
import { useAccount } from "@/providers/AccountProvider";
import { createMemberState, useMemberState } from "@/providers/memberState";
import { picksOf } from "@/services/award/ballot";
import { logger } from "@/services/logger";
import { useClubRead } from "@/services/useClubRead";
import { filledIn } from "./award/filledIn";
import { AWARD_YEAR, useAnnouncements } from "./award/useAnnouncements";
import { useBallot } from "./award/useBallot";
import { firstVote, YrvnContext } from "./award/yrvnContext";

export { YrvnContext };

const VOTE_YEAR = 2025;

/** The annual award: the member's ballot and votes, the finalists, and the one that BFFs get for free. */
export const YrvnProvider = ({ children }: { children?: ReactNode }) => {
  const accountId = useAccount()?.account?.id;
  const [award] = useState(() => createMemberState(firstVote));
  const state = useMemberState(award);
  const { markAsSent, ...ballot } = useBallot(accountId);
  const announcements = useAnnouncements();

  const getYrvnVotes = async () => {
    const read = award.begin("votes");
    const answer = await yrvnApi.getYrvn(VOTE_YEAR);
    read.set({ yrvnVotes: filledIn({}, answer) });
  };
  const readVotes = () => getYrvnVotes().catch((error) => logger.warn("The votes could not be read", error));

  useClubRead("votes", getYrvnVotes, { isWanted: Boolean(accountId) });

  const castVote = async () => {
    if (award.get().isPending) return;
    const { yrvnBallot } = ballot;
    const vote = award.begin();
    vote.set({ isPending: true });
    try {
      await yrvnApi.castYrvnVote(yrvnBallot, VOTE_YEAR);
      markAsSent(yrvnBallot);
      // Shows the vote without reading it again: that read may fail, and the member would vote twice.
      vote.set({ yrvnVotes: { votes: picksOf(yrvnBallot) }, showVoteSuccess: true });
    } catch (error) {
      logger.warn("The vote could not be sent", error);
    }
    vote.set({ isPending: false });
    // After a failure too: the vote may count although its response was lost.
    if (vote.isCurrent()) void readVotes();
  };

  return (
    <YrvnContext.Provider
      value={{
        ...state,
        ...ballot,
        ...announcements,
        getYrvnVotes,
        castVote,
        setMessage: (message) => award.set({ message }),
        setShowVoteSuccess: (showVoteSuccess) => award.set({ showVoteSuccess }),
      }}
    >
      {children}
    </YrvnContext.Provider>
  );
};

export const useYrvn = () => useContext(YrvnContext);

/** The award. Reads the finalists if there are none yet, with one request per `display`. */
export const useFinalists = (display?: string) => {
  const yrvn = useYrvn();
  const isMissing = yrvn.winnerSortedFinalists.length === 0;
  const read = useClubRead(["finalists", display], () => yrvn.getYrvnFinalists(AWARD_YEAR), {
    isWanted: isMissing,
  });
  return {
    ...yrvn,
    areFinalistsKnown: !isMissing || read.isHere,
    areFinalistsLost: isMissing && read.hasFailed,
    readFinalists: read.readAgain,
  };
};
