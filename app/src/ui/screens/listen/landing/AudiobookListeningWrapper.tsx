/*
 * Turns a category into a carousel of covers: the category gives child ids, a loader gives the
 * product of each id, and books already in the library drop out before the rest become jackets.
 */
import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useLibraryIds } from "@/providers/audiobooks/useLibraryIds";
import { useCategory, useProductDetailLoader } from "@/providers/recordLoaders";
import { isPreviouslyPurchased } from "@/services/audio/audiobookLists";
import type { CategoryFilter } from "@/types";
import { GenericCarousel } from "@/ui/components/carousels/GenericCarousel";
import { ListenJacket } from "./ListenJacket";

type AudiobookListeningWrapperProps = {
  categoryUrl: string;
  categoryFilter?: CategoryFilter;
  header?: ReactElement | null;
  customStyle?: StyleProp<ViewStyle>;
};

/** The audiobooks of a category that the member doesn't own yet. */
export const AudiobookListeningWrapper = ({
  categoryUrl,
  categoryFilter = "audiobooks",
  header = null,
  customStyle,
}: AudiobookListeningWrapperProps) => {
  const library = useLibraryIds();
  const category = useCategory(categoryUrl, categoryFilter);
  // Gives a function, so it can be called for each id in the loop below, where a hook could not
  // be.
  const askProduct = useProductDetailLoader();
  const ids = category.data?.children ?? [];
  // A product without data or audiobook has no id to look up and passes the filter; ListenJacket
  // then draws nothing for it.
  const products = ids
    .map((id) => askProduct(id))
    .filter(({ data }) => !data?.audiobook || !isPreviouslyPurchased(library, data.audiobook.id));
  return (
    <GenericCarousel
      carouselSize="medium"
      header={header}
      customStyle={customStyle}
      data={products.map(({ data }, index) => <ListenJacket key={index} pdp={data} />)}
    />
  );
};
