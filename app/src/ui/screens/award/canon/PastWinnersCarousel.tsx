/*
 * Shows earlier winners in a horizontal row, with a year tag under each book. Loading has two
 * stages: first the list itself, then each book in it. Nothing is drawn during the first, and
 * during the second a skeleton holds the place of each book that is still on its way.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useCategoryThumbnails } from "@/providers/catalogueLoaders";
import type { Badge } from "@/types";
import { ListBlock } from "@/ui/components/product/ListBlock";
import { ListBlockSkeleton } from "@/ui/components/product/ListBlockSkeleton";
import { BookTag } from "@/ui/elements/product/BookTag";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";

/** The year of a winner, from a badge with a value such as "2023 Yearvane". Empty without such a badge. */
export const getYrvnYear = (badges?: Badge[] | null) => {
  // Matches on the badge's name and takes the first hit, so other badges on the book don't matter.
  const value = badges?.find(({ displayName }) => displayName === "Yearvane")?.value;
  // "2023 Yearvane" splits into "2023" and "Yearvane", and the first part is kept. String() lets a
  // plain number through as well.
  return String(value ?? "").split(" ")[0];
};

/** The winners of earlier years, each with its year. */
export const PastWinnersCarousel = () => {
  const { pending, data } = useCategoryThumbnails("yrvn-winners", "hardcovers");
  // This flag is for the list as a whole. The one inside the map belongs to a single book.
  if (pending) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.row}>
      {data?.map(({ pending: isLoading, data: thumbnail }, position) => (
        <View key={thumbnail?.pdpId ?? `place-${position}`} style={look.book}>
          {isLoading ? (
            <ListBlockSkeleton stacked size={JacketSizes.Small} />
          ) : (
            <>
              <ListBlock
                thumbnail={thumbnail}
                size={JacketSizes.Small}
                stacked
                itemWidth={130}
                hideAudioIcon
                origin="YRVN Winners"
              />
              <BookTag badge={{ type: "yrvn", displayName: `${getYrvnYear(thumbnail?.badges)} YRVN` }} />
            </>
          )}
        </View>
      ))}
    </ScrollView>
  );
};

const look = StyleSheet.create({
  row: { paddingHorizontal: 10 },
  book: { gap: 12, paddingBottom: 8 },
});
