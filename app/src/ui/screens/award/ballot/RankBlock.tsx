/*
 * Draws the ballot as rows, each with a rank number, a slot card and two arrow buttons. The ballot
 * lives in the shared YRVN provider: an arrow press hands it a reordered ballot, and the rows
 * follow from that on the next render. Nothing is kept locally, so the cards, which edit the same
 * ballot, stay in step.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { useYrvn } from "@/providers/YrvnProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { picksOf, withNextAhead } from "@/services/award/ballot";
import { PointerIcon } from "@/ui/elements/icons/PointerIcon";
import { H4 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { cardLook } from "./cardLook";
import { YrvnVoteCard } from "./YrvnVoteCard";

type MoveProps = { direction: "up" | "down"; choice: number; isEnabled: boolean; onPress: () => void };

/**
 * A disabled arrow keeps its space and only turns paler, so the rows don't shift as picks come and
 * go.
 */
const Move = ({ direction, choice, isEnabled, onPress }: MoveProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`Move choice ${choice} ${direction}`}
    disabled={!isEnabled}
    onPress={onPress}
    style={look.move}
  >
    <PointerIcon
      size={24}
      direction={direction}
      color={isEnabled ? ColorPalette.gray5 : ColorPalette.gray3}
    />
  </Pressable>
);

/** The ballot's three slots, in which picks can change places. */
export const RankBlock = ({ votingOpen }: { votingOpen: boolean }) => {
  const { yrvnBallot, setYrvnBallot } = useYrvn();
  // Stays below the hook, which has to run on every render.
  if (!votingOpen) return null;
  // Also the index of the first empty slot, as picks fill the ballot from the front. With 2 picks,
  // slot 2 is active, up works for position 1 and down for position 0. With 3 picks no slot is
  // active.
  const picked = picksOf(yrvnBallot).length;

  // Moving a pick up is the same swap as moving the one before it down, hence the index one lower:
  // position 2 goes up by a call with 1.
  const moveUp = (position: number) => {
    setYrvnBallot(withNextAhead(yrvnBallot, position - 1));
    void logEvent("clicked_yrvn_vote_reranked_up");
  };
  const moveDown = (position: number) => {
    setYrvnBallot(withNextAhead(yrvnBallot, position));
    void logEvent("clicked_yrvn_vote_reranked_down");
  };
  return (
    <View style={cardLook.rows}>
      {yrvnBallot.map(({ pdpId, voteRank }, position) => (
        <View key={voteRank} style={cardLook.row}>
          <H4 custom={cardLook.number}>{`${voteRank}.`}</H4>
          <YrvnVoteCard index={position} pdpId={pdpId} isActive={position === picked} />
          <View>
            <Move
              direction="up"
              choice={voteRank}
              isEnabled={position > 0 && position < picked}
              onPress={() => moveUp(position)}
            />
            <Move
              direction="down"
              choice={voteRank}
              isEnabled={position < picked - 1}
              onPress={() => moveDown(position)}
            />
          </View>
        </View>
      ))}
    </View>
  );
};

const look = StyleSheet.create({
  move: { alignItems: "center", justifyContent: "center", width: 32, height: 44 },
});
