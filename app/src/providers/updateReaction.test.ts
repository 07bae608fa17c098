import type { ReactionItem } from "@/types";
import { updateReaction } from "./updateReaction";

const heart = { reactionId: 1, reactionName: "heart", iOSImg: "a.svg", androidImg: "a.svg" };
const tear = { ...heart, reactionId: 2, reactionName: "tear" };
const item = (count: number | string, isSelected: boolean) =>
  ({ ...heart, count, isSelected }) as ReactionItem;

it.each([
  ["the menu joins others", item(5, false), true, [[6, true]]],
  ["the menu takes an own one back", item(5, true), true, [[4, false]]],
  ["a chip is joined", item("5", false), false, [[6, true]]],
  ["a chip that nobody wants is gone", item(1, true), false, []],
  ["the menu adds what is missing", undefined, true, [[1, true]]],
  ["a chip that is gone stays gone", undefined, false, undefined],
])("%s", (_, held, isFromMenu, expected) => {
  const other = [{ ...tear, count: 2, isSelected: false }];
  const all = updateReaction(held ? { 7: [held], 8: other } : { 8: other }, heart, 7, isFromMenu);
  expect(all[7]?.map(({ count, isSelected }) => [count, isSelected])).toEqual(expected);
  expect(all[8]).toBe(other);
});
