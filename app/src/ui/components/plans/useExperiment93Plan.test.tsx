/*
 * Checks who is offered the experiment's plan, through a small component that prints the plan's
 * name or a fallback. Each case changes one thing about a member who qualifies, or the variant, so
 * a failure points at a single condition.
 */
import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account } from "@/types";
import { useExperiment93Plan } from "./useExperiment93Plan";

const planSet = (name: string) => ({ tracks: { 1: [{ id: 12, name }] } });
/**
 * Cycle 81 is the lowest that qualifies; the case with 80 falls just below it.
 */
const member: Account = { id: 1, policy: { type: "Member", subType: "Credit" }, enrollCycle: { id: 81 } };

const Offer = ({ account, variant }: { account: Account; variant: number }) => (
  <Text>{useExperiment93Plan(account, variant)?.name ?? "The usual plan"}</Text>
);

test.each<[string, number, Partial<Account>, string]>([
  ["the first variant", 1, {}, "First"],
  ["the second", 2, {}, "Second"],
  ["the third", 3, {}, "The usual plan"],
  ["nobody’s variant", 0, {}, "The usual plan"],
  ["a member of old", 1, { enrollCycle: { id: 80 } }, "The usual plan"],
  ["a gift member", 1, { policy: { type: "Member", subType: "Gift" } }, "The usual plan"],
  [
    "a referred member",
    1,
    { lastPlan: { id: 1, name: "RAF Monthly" } as Account["lastPlan"] },
    "The usual plan",
  ],
])("%s", async (_, variant, more, offered) => {
  // Both sets are answered in every case, so "The usual plan" can't come from a missing answer.
  fakeClub({
    "GET plan/planSet/exp93%20var1": planSet("First"),
    "GET plan/planSet/exp93%20var2": planSet("Second"),
  });
  renderInApp(<Offer account={{ ...member, ...more }} variant={variant} />);
  // Lets the pending read settle before the text is checked.
  await act(async () => {});
  screen.getByText(offered);
});
