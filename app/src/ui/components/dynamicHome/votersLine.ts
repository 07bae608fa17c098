/** How many have voted. Polls with up to 100 votes don't show the number. */
export const votersLine = (totalVotesCount: number | string, hasVoted: boolean) => {
  const isKnown = Number(totalVotesCount) > 100;
  if (hasVoted) {
    return isKnown
      ? `You + ${Number(totalVotesCount) - 1} members voted!`
      : "You are one of the first 100 members to vote! Check back soon for more results.";
  }
  return isKnown ? `${totalVotesCount} members voted!` : "";
};
