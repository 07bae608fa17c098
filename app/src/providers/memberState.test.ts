/*
 * Moves the signed-in member back and forth while a state made by `createMemberState` is written
 * to, directly or by tasks begun earlier, and checks who sees what. The signed-in member is shared
 * by all tests, so `setUp` signs member 1 in before it creates a new state.
 */
import { signedInMember } from "@/services/account/signedInMember";
import { createMemberState } from "./memberState";

const first = { votes: 0, prize: "" };

const setUp = () => {
  signedInMember.change(1);
  const award = createMemberState(first);
  const redraw = jest.fn();
  award.subscribe(redraw);
  return { award, redraw };
};

test("a member's state is hidden after the sign-out, returns with them, and is reset for another member", () => {
  const { award, redraw } = setUp();
  award.set({ votes: 3 });
  signedInMember.change(undefined);
  award.set({ votes: 9 });
  expect(award.get()).toBe(first);
  signedInMember.change(1);
  expect(award.get()).toEqual({ votes: 3, prize: "" });
  signedInMember.change(2);
  expect(award.get()).toBe(first);
  signedInMember.change(1);
  expect(award.get()).toBe(first);
  // One call for the first write and one for each of the four changes of member. The write while
  // signed out is dropped and calls nobody.
  expect(redraw).toHaveBeenCalledTimes(5);
});

test("of several reads with the same name only the newest may write, a command always may", () => {
  const { award } = setUp();
  const [older, command, newer] = [award.begin("votes"), award.begin(), award.begin("votes")];
  newer.set({ votes: 2 });
  older.set({ votes: 1 });
  command.set(({ votes }) => ({ prize: `for ${votes}` }));
  expect(award.get()).toEqual({ votes: 2, prize: "for 2" });
  expect([older, command, newer].map((task) => task.isCurrent())).toEqual([false, true, true]);
});

test("a response is never shown to another member, and is kept for its own", () => {
  const { award } = setUp();
  const [read, command] = [award.begin("votes"), award.begin()];
  signedInMember.change(undefined);
  read.set({ votes: 4 });
  expect(command.isCurrent()).toBe(false);
  expect(award.get()).toBe(first);
  signedInMember.change(1);
  // Stored when it arrived, since member 1 still owned the state after signing out.
  expect(award.get().votes).toBe(4);
  signedInMember.change(2);
  command.set({ prize: "a book" });
  expect(award.get()).toBe(first);
});
