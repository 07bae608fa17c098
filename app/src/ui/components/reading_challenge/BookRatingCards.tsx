import { FlatList, View } from "react-native";
import type { BookshelfReview } from "@/types";
import { BookRatingCard } from "./BookRatingCard";

interface Props {
  books: BookshelfReview[];
  /** The badge on whose page the cards stand. */
  containerBadgeName?: string;
}

/** A horizontal list as wide as the screen. */
export const BookRatingCards = ({ books, containerBadgeName }: Props) => (
  <FlatList
    horizontal
    data={books}
    keyExtractor={({ pdpId }) => String(pdpId)}
    renderItem={({ item, index }) => (
      <BookRatingCard
        item={item}
        index={index}
        right={index < books.length - 1 ? 12 : 0}
        containerBadgeName={containerBadgeName}
      />
    )}
    ListFooterComponent={<View style={{ width: 20 }} />}
    showsHorizontalScrollIndicator={false}
  />
);
