import type { YrvnVote, YrvnVotes } from "@/types";

const RANKS = [1, 2, 3];

/** The first choice comes first, and empty slots last. */
const ballotOf = (books: number[]): YrvnVote[] =>
  RANKS.map((voteRank) => ({ pdpId: books[voteRank - 1] ?? 0, voteRank }));

export const emptyBallot = ballotOf([]);

export const picksOf = (ballot: YrvnVote[]) => ballot.filter(({ pdpId }) => pdpId);

const booksOf = (ballot: YrvnVote[]) => picksOf(ballot).map(({ pdpId }) => pdpId);

/** With three picks, a further one takes the place of the third. */
export const withPick = (ballot: YrvnVote[], pdpId: number) =>
  ballotOf([...booksOf(ballot).slice(0, RANKS.length - 1), pdpId]);

export const withoutPick = (ballot: YrvnVote[], pdpId: number) =>
  ballotOf(booksOf(ballot).filter((book) => book !== pdpId));

/** The pick at a position changes places with the one after it. */
export const withNextAhead = (ballot: YrvnVote[], position: number) => {
  const books = booksOf(ballot);
  return ballotOf([
    ...books.slice(0, position),
    ...books.slice(position, position + 2).reverse(),
    ...books.slice(position + 2),
  ]);
};

export const hasVoted = ({ votes }: YrvnVotes) => Array.isArray(votes) && votes.length > 0;
