/*
 * Loads one category under the current format filter and draws it as a carousel of large covers if
 * its `style` is "largeCover", otherwise as a grid of up to six books.
 */
import { useContext } from "react";
import { useCategory } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { useAppSelector } from "@/store";
import { selectCurrentCycle } from "@/store/slices/store";
import { CategoryCarousel } from "@/ui/components/product/CategoryCarousel";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { CategoryBookGrid } from "./CategoryBookGrid";
import { checkCategoryIsCurrentSelections } from "./currentSelections";

/**
 * `displayName` replaces the category's own name in the grid's heading; the carousel doesn't
 * receive it.
 */
type AddonsStyleLoaderProps = { category: string; displayName?: string };

/** A category of the landing, in the form that the server chose for it. */
export const AddonsStyleLoader = ({ category, displayName }: AddonsStyleLoaderProps) => {
  const { categoryFilter } = useContext(MerchExp118Context);
  const month = useAppSelector(selectCurrentCycle);
  const record = useCategory(category, categoryFilter).data;
  // Draws nothing while there is no record, because the form can't be chosen without its `style`.
  // The category is read again below by its url, so the record itself isn't passed on.
  if (!record) return null;
  return (
    <ErrorBoundary>
      {record.style === "largeCover" ? (
        <CategoryCarousel
          category={category}
          size={JacketSizes.Large}
          showGenre
          showBadges
          showViewAll={categoryFilter !== "audiobooks"}
          {...checkCategoryIsCurrentSelections(record.name, categoryFilter, month)}
        />
      ) : (
        <CategoryBookGrid category={category} displayName={displayName} amountToShow={6} withViewAll />
      )}
    </ErrorBoundary>
  );
};
