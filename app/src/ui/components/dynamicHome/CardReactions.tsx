import { StyleSheet, View } from "react-native";
import { useDHCardReactions } from "@/providers/DHCardReactionsProvider";
import { ButtonAddReaction } from "./ButtonAddReaction";
import { ReactionItemWithCount } from "./ReactionItemWithCount";

/** A card's reactions with their counts, and the button that adds one. */
export const CardReactions = ({ cardId }: { cardId: number }) => {
  const { allReactions } = useDHCardReactions();
  return (
    <View style={look.row}>
      <ButtonAddReaction cardId={cardId} />
      {allReactions[cardId]?.map((reactionItem) => (
        <ReactionItemWithCount key={reactionItem.reactionId} reactionItem={reactionItem} cardId={cardId} />
      ))}
    </View>
  );
};

const look = StyleSheet.create({
  // Cancels the right margin of the last reaction in a row.
  row: { flexDirection: "row", flexWrap: "wrap", marginTop: 16, marginRight: -8 },
});
