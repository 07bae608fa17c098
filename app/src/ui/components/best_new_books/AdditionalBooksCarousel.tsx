/*
 * Reads the thumbnails of a category and hands them to a carousel as cards. While the read is
 * pending, or if it yields no card, nothing is drawn, not even the padding.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { useCategoryThumbnails } from "@/providers/catalogueLoaders";
import { GenericCarousel } from "@/ui/components/carousels/GenericCarousel";
import { AdditionalBooksCard } from "@/ui/components/product/AdditionalBooksCard";

type AdditionalBooksCarouselProps = { categoryId?: string; customStyle?: StyleProp<ViewStyle> };

export const AdditionalBooksCarousel = ({
  categoryId = "member-faves",
  customStyle = { paddingVertical: 16 },
}: AdditionalBooksCarouselProps) => {
  const category = useCategoryThumbnails(categoryId);
  // An entry without `data` becomes an empty list, which `flatMap` drops.
  const cards = (category.data ?? []).flatMap(({ data }) =>
    data ? [<AdditionalBooksCard key={`AdditionalBooksCard-${data.pdpId}`} thumbnail={data} />] : [],
  );
  if (category.pending || cards.length === 0) return null;
  return <GenericCarousel data={cards} gap={16} customStyle={customStyle} />;
};
