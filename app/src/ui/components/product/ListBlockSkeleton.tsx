/*
 * Draws an audiobook or hardcover placeholder inside the `stacked` or `row` style of the shared
 * book list styles.
 */
import { View } from "react-native";
import { AudiobookPlaceholder } from "@/ui/elements/product/AudiobookPlaceholder";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import type { JacketSize } from "@/ui/elements/product/jacketSizes";
import { bookListItemStyles } from "./bookListItemStyles";

/**
 * `size` has no default here, so leaving it out leaves the choice to the placeholder.
 */
type ListBlockSkeletonProps = { stacked?: boolean; size?: JacketSize; isAudiobook?: boolean };

/** A placeholder for a book in a list that is still loading. */
export const ListBlockSkeleton = ({ stacked = false, size, isAudiobook = false }: ListBlockSkeletonProps) => (
  <View style={stacked ? bookListItemStyles.stacked : bookListItemStyles.row}>
    {isAudiobook ? <AudiobookPlaceholder size={size} /> : <HardcoverPlaceholder size={size} />}
  </View>
);
