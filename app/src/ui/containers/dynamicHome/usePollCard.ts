import { useState } from "react";
import { dynamicHomeApi } from "@/api/dynamicHomeApi";
import { logger } from "@/services/logger";
import type { DHPoll, PollTally } from "@/types";
import { cardFailure } from "@/ui/components/dynamicHome/cardFailure";

const withTally = (poll: DHPoll, { answers, userResponseAnswerId, totalVotesCount }: PollTally): DHPoll => ({
  ...poll,
  userResponseAnswerId,
  totalVotesCount,
  answers: poll.answers.map((held) => {
    const counted = answers.find(({ id }) => Number(id) === Number(held.id));
    return { ...held, voteCount: counted?.voteCount, votePercentage: counted?.votePercentage };
  }),
});

/**
 * The card's own copy of its poll, which a newer feed doesn't change. The feed's version is used only after a failed
 * vote, if the club has counted it: then just the response got lost.
 */
export const usePollCard = (given: DHPoll) => {
  const [poll, setPoll] = useState(given);
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState<string>();

  const submitPoll = (pollId: number, pollAnswerId: number) => {
    setIsLoading(true);
    setError("");
    const show = (tally: PollTally) => {
      setIsLoading(false);
      setPoll((held) => withTally(held, tally));
    };
    const fail = () => {
      setIsLoading(false);
      setError(cardFailure);
    };
    dynamicHomeApi
      .setPollResponse({ pollId, pollAnswerId }, show, fail)
      .catch((error) => logger.warn("TCL: setPollResponse -> e", error));
  };

  if (error && typeof given.userResponseAnswerId === "number") return { poll: given, submitPoll, isLoading };
  return { poll, submitPoll, isLoading, error };
};
