import { StyleSheet, View } from "react-native";
import { useDHCardReactions } from "@/providers/DHCardReactionsProvider";
import { ButtonAddReaction } from "./ButtonAddReaction";
import { ReactionItemWithCount } from "./ReactionItemWithCount";

/** What members feel about a card, and the way to join them. */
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
  // The last one needs no space beside it.
  row: { flexDirection: "row", flexWrap: "wrap", marginTop: 16, marginRight: -8 },
});
