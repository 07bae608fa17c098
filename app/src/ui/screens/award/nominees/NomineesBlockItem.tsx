/*
 * Shows a nominee's jacket with its rank and decides what a tap does. While the member can vote, a
 * tap adds the book to the ballot, or scrolls to the ballot if the book is already on it.
 * Otherwise it opens the book's page. Ballot, votes and message are shared through the YRVN
 * provider, so a pick here also changes the ballot rows and the vote button.
 */
import { useEffect, useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useYrvn } from "@/providers/YrvnProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { hasVoted, picksOf } from "@/services/award/ballot";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import type { Pdp } from "@/types";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { H5Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { places, useAwardScroll } from "../useAwardScroll";

type NomineesBlockItemProps = { isEligibleToVote: boolean; votingOpen: boolean; thumbnail?: Pdp | null };

/** How long the jacket shows a new rank before the page scrolls to the ballot. */
const PICK_SHOWN = 800;

/**
 * Takes the rank from the ballot only while this member can vote: a ballot that is left on the device may be another
 * member's, or from a vote that has ended.
 */
const useRank = (pdpId: number | undefined, canPick: boolean) => {
  const { yrvnVotes, yrvnBallot } = useYrvn();
  const votes = canPick ? yrvnBallot : yrvnVotes.votes;
  // 0 means unranked, which the checks below rely on: it hides the badge and drops out of the
  // accessibility label. A second choice gives badge 2 and "choice 2".
  return votes?.find((vote) => vote.pdpId === pdpId)?.voteRank ?? 0;
};

/** A nominee, with the rank that the member has given it. */
export const NomineesBlockItem = ({ isEligibleToVote, votingOpen, thumbnail }: NomineesBlockItemProps) => {
  const { yrvnBallot, yrvnVotes, addToYrvnBallot, setMessage } = useYrvn();
  const { navigate } = useAppNavigation();
  const scrollTo = useAwardScroll();
  // The one condition behind both the source of the rank and the effect of a tap, so the two can't
  // disagree.
  const canPick = isEligibleToVote && votingOpen && !hasVoted(yrvnVotes);
  const rank = useRank(thumbnail?.pdpId, canPick);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a pending scroll when the item goes away.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Comes after the hooks, as their number must not change once the thumbnail arrives.
  if (!thumbnail) return null;
  const { pdpId, title, products } = thumbnail;

  const add = () => {
    // Counts the ballot as rendered, before this pick is added, so the event marks the first pick
    // of an empty ballot.
    if (picksOf(yrvnBallot).length === 0) void logEvent(`clicked_first_nominee_${pdpId}`);
    addToYrvnBallot(pdpId);
    // Keeps at most one delayed scroll waiting for this item. On the first pick there is no timer
    // yet, and clearing undefined does nothing.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => scrollTo(places.newPick), PICK_SHOWN);
  };
  const showPdp = () => {
    // An eligible member gets here only after voting or while voting is closed.
    if (isEligibleToVote) void logEvent("clicked_nominee_book_jacket_post-vote");
    navigate("pdp", { itemId: pdpId, pageTitle: title, origin: "YRVN 2023" });
  };
  const tapAction = () => {
    // Clears any warning first. The vote button takes a shown message as a sign that the member
    // has been warned, so a ballot of one or two picks that changes after the warning is warned
    // about again.
    setMessage({ message: "" });
    if (!canPick) showPdp();
    else if (rank) scrollTo(places.ballot);
    else add();
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={["BookGridItem", title, rank && `choice ${rank}`].filter(Boolean).join(", ")}
      onPress={tapAction}
    >
      <BookJacket
        imgs={getProductImageArray(products)}
        size={JacketSizes.Mini}
        hasShadow
        activebordered={rank > 0}
      />
      {rank > 0 && (
        <View style={look.badge}>
          <H5Alt custom={look.rank}>{rank}</H5Alt>
        </View>
      )}
    </Pressable>
  );
};

const look = StyleSheet.create({
  badge: {
    position: "absolute",
    top: -8,
    left: -12,
    alignItems: "center",
    justifyContent: "center",
    width: 32,
    height: 32,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: ColorPalette.primary5,
    backgroundColor: ColorPalette.white,
  },
  rank: { color: ColorPalette.primary5 },
});
