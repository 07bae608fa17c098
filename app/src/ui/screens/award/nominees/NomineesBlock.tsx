/*
 * Lays out the nominees in a grid under a heading that depends on the member and the phase. The
 * books come from a catalogue category and are put in an order worked out from the account. Each
 * cell shows a skeleton until its book has loaded, and then an item that handles taps and ranks
 * itself.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useCategoryThumbnails } from "@/providers/catalogueLoaders";
import { useYrvn } from "@/providers/YrvnProvider";
import { hasVoted } from "@/services/award/ballot";
import { randomizeArrayByAccount } from "@/services/award/randomizeArrayByAccount";
import { CategorySectionHeader } from "@/ui/components/product/CategorySectionHeader";
import { ListBlockSkeleton } from "@/ui/components/product/ListBlockSkeleton";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { H2 } from "@/ui/elements/text";
import { NomineesBlockItem } from "./NomineesBlockItem";

type NomineesBlockProps = { isEligibleToVote: boolean; votingOpen: boolean };

/**
 * Handed to the ordering together with the account id, so a change here can change the order
 * members see.
 */
const ORDER_BASE = 298;

/** The year's nominees, which members who may vote pick from. */
export const NomineesBlock = ({ isEligibleToVote, votingOpen }: NomineesBlockProps) => {
  const { account } = useAccount();
  // Having voted counts separately from eligibility. An eligible member reads "Vote for up to 3
  // nominees" while voting is open and "The 2024 nominees" after voting or once it has closed.
  // Only someone who is neither eligible nor has voted gets the larger "Meet" heading.
  const isDone = hasVoted(useYrvn().yrvnVotes);
  const { data } = useCategoryThumbnails("yrvn-nominees-2024", "hardcovers");
  // Before the list arrives this is empty, so the heading stands over an empty grid.
  const nominees = randomizeArrayByAccount(data ?? [], ORDER_BASE, account?.id);

  return (
    <View style={look.block}>
      {isEligibleToVote || isDone ? (
        <CategorySectionHeader
          header={votingOpen && !isDone ? "Vote for up to 3 nominees" : "The 2024 nominees"}
        />
      ) : (
        <H2 center headingLevel={2} left={20} right={20}>
          Meet the 2024 nominees.
        </H2>
      )}
      <View style={look.grid}>
        {nominees.map(({ pending, data: thumbnail }, position) => (
          <View key={thumbnail?.pdpId ?? `place-${position}`} style={look.cell}>
            {pending ? (
              <ListBlockSkeleton stacked size={JacketSizes.Mini} />
            ) : (
              <NomineesBlockItem
                thumbnail={thumbnail}
                isEligibleToVote={isEligibleToVote}
                votingOpen={votingOpen}
              />
            )}
          </View>
        ))}
      </View>
    </View>
  );
};

/**
 * A quarter of the width gives four books to a row, so six nominees would fill one row and half of
 * the next.
 */
const look = StyleSheet.create({
  block: { gap: 24 },
  grid: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 12 },
  cell: { width: "25%", alignItems: "center", marginBottom: 32 },
});
