/*
 * Lists votes that have been sent, in the same rows as the open ballot but with nothing to edit.
 * Each card loads its book by id and shows it through BallotBook. The caller decides whether a
 * card may lead to the book's page.
 */
import { Pressable, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useProductDetail } from "@/providers/catalogueLoaders";
import type { YrvnVote } from "@/types";
import { H4 } from "@/ui/elements/text";
import { BallotBook } from "./BallotBook";
import { cardLook } from "./cardLook";

type VotedCardProps = { id?: number; actionable?: boolean };

/** A book that has the member's vote. */
const VotedCard = ({ id = 0, actionable = false }: VotedCardProps) => {
  const { navigate } = useAppNavigation();
  // Loaded here, not in BallotBook, because the link needs the id and title too. Until they
  // arrive, even an actionable card is a plain view.
  const entry = useProductDetail(id);
  const book = <BallotBook entry={entry} hasShadow={actionable} />;
  if (!actionable || !entry.data) return <View style={cardLook.card}>{book}</View>;

  const { pdpId, title } = entry.data;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`BookGridItem, ${title}`}
      onPress={() => navigate("pdp", { itemId: pdpId, pageTitle: title, origin: "YRVN 2023" })}
      style={cardLook.card}
    >
      {book}
    </Pressable>
  );
};

type VotedRankBlockProps = {
  /**
   * Order matters: the number shown is the position plus one, not the vote's own rank, so the
   * first entry reads "1." whatever its rank.
   */
  data: YrvnVote[];
  /** Whether the books link to their pages. */
  actionable?: boolean;
};

/** The votes as they were sent. */
export const VotedRankBlock = ({ data, actionable = false }: VotedRankBlockProps) => (
  <View style={cardLook.rows}>
    {data.map(({ pdpId }, position) => (
      <View key={`${position}-${pdpId}`} style={cardLook.row}>
        <H4 custom={cardLook.number}>{`${position + 1}.`}</H4>
        <VotedCard id={pdpId} actionable={actionable} />
      </View>
    ))}
  </View>
);
