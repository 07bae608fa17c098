/*
 * Checks that ballots close gaps and keep ranks 1 to 3, and that the nominees' order follows from
 * the account id.
 */
import { emptyBallot, withNextAhead, withoutPick, withPick } from "./ballot";
import { randomizeArrayByAccount } from "./randomizeArrayByAccount";

const ballot = (...books: number[]) => books.reduce(withPick, emptyBallot);

test.each([
  ["the first of three is removed", withoutPick(ballot(5, 6, 7), 5), [6, 7, 0]],
  ["a book that isn't there is removed", withoutPick(ballot(5), 9), [5, 0, 0]],
  ["the second moves up", withNextAhead(ballot(5, 6, 7), 0), [6, 5, 7]],
  ["the second moves down", withNextAhead(ballot(5, 6, 7), 1), [5, 7, 6]],
])("%s", (_what, result, books) => {
  // Empty slots hold 0 and keep their rank.
  expect(result).toEqual(books.map((pdpId, index) => ({ pdpId, voteRank: index + 1 })));
});

// Without an account the sort values are 1, 298, 23267, 52181, 17669 and 22402, so E and F move
// ahead of C.
test.each([
  [undefined, "ABCDEF", "ABEFCD"],
  [12345, "ABCDE", "BCEDA"],
])("account %s sees the nominees in an order of its own", (accountId, nominees, order) => {
  const shown = randomizeArrayByAccount([...nominees], 298, accountId);
  expect(shown.join("")).toBe(order);
});
