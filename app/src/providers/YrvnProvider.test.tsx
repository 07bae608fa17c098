/*
 * Tests the award's provider through its hook, against a fake club whose answers each test sets by
 * request path. `setUp` mounts the provider for member 1 and waits for the first read; its helpers
 * then pick books, vote and switch members inside `act`, so effects and state have settled before
 * the next expectation. A new answer has to be in place before the step that sends its request.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { useYrvn, YrvnProvider } from "./YrvnProvider";

const votesPath = "GET yrvn/2025";
const votePath = "POST yrvn/2025";
/**
 * Ranks follow the order of the arguments: `slots(5, 6)` gives book 5 rank 1 and book 6 rank 2. A
 * 0 stands for an empty slot.
 */
const slots = (...books: number[]) => books.map((pdpId, index) => ({ pdpId, voteRank: index + 1 }));

const setUp = async (answers = {}) => {
  // `answers` comes last, so a test can replace either default.
  const club = fakeClub({ [votesPath]: { votes: [] }, [votePath]: {}, ...answers });
  let account: { id: number } | undefined;
  const wrapper = ({ children }: { children?: ReactNode }) => (
    <AccountContext.Provider value={{ account } as unknown as AccountContextValue}>
      <YrvnProvider>{children}</YrvnProvider>
    </AccountContext.Provider>
  );
  // Changes both the account in the context and the signed-in member. The wrapper reads `account`
  // only when it renders, so `as` has to rerender afterwards.
  const signIn = (id?: number) => {
    account = id ? { id } : undefined;
    signedInMember.change(id);
  };
  signIn(1);
  const hook = renderHook(useYrvn, { wrapper });
  const award = () => hook.result.current;
  // Lets the read of the votes that starts on mounting finish.
  await act(async () => {});
  return {
    club,
    award,
    // `award()` is read anew for each book, but all picks run within one `act`, so a pick can't
    // count on a render after the one before.
    pick: (...books: number[]) => act(() => books.forEach((book) => void award().addToYrvnBallot(book))),
    vote: () => act(() => award().castVote()),
    as: async (id?: number) => {
      act(() => signIn(id));
      hook.rerender({});
      await act(async () => {});
    },
  };
};

beforeEach(() => {
  jest.spyOn(logger, "warn").mockImplementation(() => {});
});

test("a fourth pick takes the place of the third, and one vote is sent with all three slots", async () => {
  const answer = later();
  const { award, pick, vote, club } = await setUp({ [votePath]: () => answer.promise });
  expect(award()).toMatchObject({ yrvnBallot: slots(0, 0, 0), yrvnVotes: {}, message: { message: "" } });
  pick(5, 6, 7, 8);
  expect(award().yrvnBallot).toEqual(slots(5, 6, 8));

  // The answer is held back, so this vote is still pending when the next line votes again; that
  // second call returns without a request.
  act(() => void award().castVote());
  await vote();
  expect(award()).toMatchObject({ isPending: true, showVoteSuccess: false });
  // Set before the vote is resolved, because the provider reads the votes again right after it.
  club.answer({ [votesPath]: { votes: slots(5, 6, 8) } });
  await act(async () => answer.resolve({}));
  expect(award()).toMatchObject({
    isPending: false,
    showVoteSuccess: true,
    yrvnVotes: { votes: slots(5, 6, 8) },
  });
  expect(club.log.filter(({ request }) => request === votePath)).toEqual([
    { request: votePath, body: { votes: slots(5, 6, 8) } },
  ]);
});

test("an accepted vote stays when it can't be read again, and a rejected one can be sent again", async () => {
  const { award, pick, vote, club } = await setUp({ [votePath]: new Refusal(422, "Not yet.") });
  pick(5);
  await vote();
  expect(award()).toMatchObject({ isPending: false, showVoteSuccess: false, yrvnVotes: { votes: [] } });
  expect(award().yrvnBallot).toEqual(slots(5, 0, 0));

  // The vote now succeeds but the read after it fails, so the votes shown come from the ballot
  // itself, with its empty slots left out.
  club.answer({ [votePath]: {}, [votesPath]: new Refusal(500, "Out of order.") });
  await vote();
  expect(award()).toMatchObject({ showVoteSuccess: true, yrvnVotes: { votes: slots(5) } });
});

test("a vote whose response was lost is found by the read after it", async () => {
  const { award, pick, vote, club } = await setUp({ [votePath]: new Refusal(504, "Too late.") });
  pick(5);
  // The vote itself still fails with 504; only the read that follows a failure can bring this vote
  // in.
  club.answer({ [votesPath]: { votes: slots(5) } });
  await vote();
  expect(award().yrvnVotes).toEqual({ votes: slots(5) });
});

test("the next member sees no votes and no sent ballot, but does see a ballot that was never sent", async () => {
  const { award, pick, vote, as, club } = await setUp();
  pick(5);
  act(() => award().setMessage({ type: "warn", message: "Only one?" }));
  // Signs out first, then in as member 2. The unsent ballot outlasts both changes, while the
  // message is reset.
  await as();
  await as(2);
  expect(award()).toMatchObject({ yrvnBallot: slots(5, 0, 0), message: { message: "" } });

  club.answer({ [votesPath]: { votes: slots(5) } });
  await vote();
  // Member 3's read is refused, so no answer from the club can fill the state after the switch.
  club.answer({ [votesPath]: new Refusal(500, "Out of order.") });
  await as();
  await as(3);
  expect(award()).toMatchObject({ yrvnBallot: slots(0, 0, 0), yrvnVotes: {}, showVoteSuccess: false });
  // The sent ballot is gone, so this pick takes the first slot.
  pick(9);
  expect(award().yrvnBallot).toEqual(slots(9, 0, 0));
});

test("the winner comes first, the others as the club lists them; a response may lack its books", async () => {
  // The winner stands in the middle, so moving it to the front must keep A before B.
  const books = ["A", "W", "B"].map((img) => ({ img, isWinner: img === "W" }));
  const { award, club } = await setUp({ "GET yrvn/yrvn_finalists/2024": { books, canonHeader: "Before" } });
  await act(() => award().getYrvnFinalists(2024));
  expect(award().winnerSortedFinalists.map(({ img }) => img)).toEqual(["W", "A", "B"]);
  expect(award().yrvnFinalists).toMatchObject({
    books: award().winnerSortedFinalists,
    canonHeader: "Before",
  });
  // The response has no `plumetCopy`; its fields are filled in, so that readers needn't check for
  // it.
  expect(award().yrvnFinalists.plumetCopy.img).toBe("");
  // Without `books`, the second response must empty the list and not leave the three earlier
  // finalists in it.
  club.answer({ "GET yrvn/yrvn_finalists/2024": {} });
  await act(() => award().getYrvnFinalists(2024));
  expect(award().winnerSortedFinalists).toEqual([]);
});
