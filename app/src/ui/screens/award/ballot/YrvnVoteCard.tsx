/*
 * Shows one ballot slot, either as an invitation to pick or as a picked book with a link to remove
 * it. The two forms are separate components, so a slot that gains or loses its book swaps one for
 * the other, and book details are requested for real picks only. Removal writes to the shared
 * ballot, from which the parent then renders the slots anew.
 */
import { Pressable, View } from "react-native";
import { useProductDetail } from "@/providers/catalogueLoaders";
import { useYrvn } from "@/providers/YrvnProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { withoutPick } from "@/services/award/ballot";
import { Link } from "@/ui/elements/navigation/Link";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { IconTypes } from "@/ui/elements/product/placeholderIconTypes";
import { H5 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { places, useAwardScroll } from "../useAwardScroll";
import { BallotBook } from "./BallotBook";
import { cardLook } from "./cardLook";

type YrvnVoteCardProps = {
  index: number;
  /** 0 is an empty slot. */
  pdpId?: number;
  /** The slot that takes the next pick. */
  isActive?: boolean;
};

/**
 * Looked up by the zero-based slot index, so index 1 reads "Pick your second choice". A ballot
 * with more slots would need more words here.
 */
const choices = ["first", "second", "third"];

/** A slot of the ballot. */
export const YrvnVoteCard = ({ index, pdpId = 0, isActive = false }: YrvnVoteCardProps) =>
  pdpId ? <PickedSlot pdpId={pdpId} /> : <EmptySlot index={index} isActive={isActive} />;

const EmptySlot = ({ index, isActive }: { index: number; isActive: boolean }) => {
  const scrollTo = useAwardScroll();
  // Built once, as the active and the waiting slot differ in look and frame but not in structure.
  const content = (
    <>
      <HardcoverPlaceholder
        size={JacketSizes.Mini}
        iconType={isActive ? IconTypes.Browse : IconTypes.Blank}
        noShadow={!isActive}
      />
      <H5
        testID="yrvn-vote-card-placeholder"
        custom={{ flexShrink: 1, color: isActive ? ColorPalette.black : ColorPalette.gray5 }}
      >
        {`Pick your ${choices[index]} choice`}
      </H5>
    </>
  );
  // Only the slot that takes the next pick can be pressed, and it scrolls to the nominees. The
  // later ones are plain views, as picks can't skip a slot.
  return isActive ? (
    <Pressable
      accessibilityRole="button"
      onPress={() => scrollTo(places.nominees)}
      style={[cardLook.card, cardLook.active]}
    >
      {content}
    </Pressable>
  ) : (
    <View style={cardLook.card}>{content}</View>
  );
};

const PickedSlot = ({ pdpId }: { pdpId: number }) => {
  const { yrvnBallot, setYrvnBallot } = useYrvn();
  const entry = useProductDetail(pdpId);
  // Undefined until the book has loaded. The Remove link then gets no label of its own, rather
  // than one with a gap for the title.
  const title = entry.data?.title;

  // Removes by book id, not by slot, so the card needn't know its own position.
  const removeVote = () => {
    void logEvent(`click_yrvn_submit_vote_${pdpId}`);
    setYrvnBallot(withoutPick(yrvnBallot, pdpId));
  };
  return (
    <View style={cardLook.card}>
      <BallotBook entry={entry}>
        <Link
          size={14}
          onPress={removeVote}
          accessibilityLabel={title && `Remove ${title}`}
          testID="yrvn-vote-card-remove"
        >
          Remove
        </Link>
      </BallotBook>
    </View>
  );
};
