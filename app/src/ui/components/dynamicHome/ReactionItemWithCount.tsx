/*
 * Shows one reaction to a card as a chip with its picture and count. A press hands the whole item
 * to the function from `useReact`; the chip counts nothing itself, so its number and colours
 * change when the parent passes a new item.
 */
import { StyleSheet, TouchableOpacity } from "react-native";
import { useReact } from "@/providers/DHCardReactionsProvider";
import type { ReactionItem } from "@/types";
import { P4 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ReactionImage } from "./ReactionImage";

type ReactionItemWithCountProps = {
  /** A count in words is shown as it is. */
  reactionItem: Omit<ReactionItem, "count"> & { count: number | string };
  cardId: number;
};

/** How many members reacted to a card in this way, and whether this one is among them. */
export const ReactionItemWithCount = ({ reactionItem, cardId }: ReactionItemWithCountProps) => {
  // The second argument tells the two callers apart: this chip passes false, `ReactionItem` in the
  // menu passes true.
  const react = useReact(cardId);
  // A count of 1234 is shown as "1,234", while the accessibility label gets the plain "1234".
  const { reactionName, count, isSelected } = reactionItem;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${reactionName}-${count}`}
      aria-pressed={isSelected}
      hitSlop={{ top: 8, bottom: 8, left: 4, right: 4 }}
      onPress={() => react(reactionItem, false)}
      style={[look.chip, isSelected && look.selected]}
    >
      <ReactionImage reaction={reactionItem} size={20} />
      <P4 left={4} custom={isSelected && look.selectedCount}>
        {typeof count === "number" ? count.toLocaleString("en-US") : count}
      </P4>
    </TouchableOpacity>
  );
};

/**
 * The margins match the chip's `hitSlop`: 4 at the right of one chip and 4 at the left of the next
 * fill the 8 between them, and 8 below and 8 above fill the 16 between rows. Smaller margins would
 * make neighbouring touch areas overlap.
 */
const look = StyleSheet.create({
  chip: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 24,
    marginRight: 8,
    marginBottom: 16,
    paddingLeft: 3,
    paddingRight: 5,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 12,
    backgroundColor: ColorPalette.offWhite1,
  },
  selected: { backgroundColor: ColorPalette.primary1, borderColor: ColorPalette.primary5 },
  selectedCount: { color: ColorPalette.primary7 },
});
