import type { AllReactions, ReactionItem, ReactionTemplate } from "@/types";

const flipped = (item: ReactionItem): ReactionItem => ({
  ...item,
  isSelected: !item.isSelected,
  // The club may send the number as text.
  count: Number(item.count) + (item.isSelected ? -1 : 1),
});

/** The reactions after one tap. The menu adds a missing reaction; a tap on a chip that is gone changes nothing. */
export const updateReaction = (
  all: AllReactions,
  reaction: ReactionTemplate,
  cardId: number,
  isFromMenu: boolean,
): AllReactions => {
  const items = all[cardId] ?? [];
  const isThere = items.some(({ reactionId }) => reactionId === reaction.reactionId);
  if (!isThere && !isFromMenu) return all;
  const changed = isThere
    ? items
        .map((item) => (item.reactionId === reaction.reactionId ? flipped(item) : { ...item }))
        .filter(({ count }) => Number(count) !== 0)
    : [...items.map((item) => ({ ...item })), { ...reaction, count: 1, isSelected: true }];
  return { ...all, [cardId]: changed };
};
