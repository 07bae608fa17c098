/*
 * Taps the heart on card 7 and compares that card's reactions with the pairs of count and
 * selection in the table's last column. Card 8 holds a tear, which no tap may touch.
 */
import type { ReactionItem } from "@/types";
import { updateReaction } from "./updateReaction";

const heart = { reactionId: 1, reactionName: "heart", iOSImg: "a.svg", androidImg: "a.svg" };
const tear = { ...heart, reactionId: 2, reactionName: "tear" };
/**
 * The count may be text: a tap on "5" must give the number 6, not "51".
 */
const item = (count: number | string, isSelected: boolean) =>
  ({ ...heart, count, isSelected }) as ReactionItem;

it.each([
  ["the menu adds the member to a reaction", item(5, false), true, [[6, true]]],
  ["the menu removes the member's own reaction", item(5, true), true, [[4, false]]],
  ["a chip adds the member to its reaction", item("5", false), false, [[6, true]]],
  ["a chip disappears with its last member", item(1, true), false, []],
  ["the menu adds a reaction that nobody has chosen yet", undefined, true, [[1, true]]],
  ["a tap on a chip that has disappeared changes nothing", undefined, false, undefined],
])("%s", (_, held, isFromMenu, expected) => {
  const other = [{ ...tear, count: 2, isSelected: false }];
  // Without a held reaction, card 7 has no entry at all, so an ignored tap leaves `undefined`,
  // whereas a chip that loses its last member leaves an empty list.
  const all = updateReaction(held ? { 7: [held], 8: other } : { 8: other }, heart, 7, isFromMenu);
  expect(all[7]?.map(({ count, isSelected }) => [count, isSelected])).toEqual(expected);
  expect(all[8]).toBe(other);
});
