import { useCategoryLoader } from "@/providers/catalogueLoaders";
import { withProps } from "@/providers/withProps";

export type WithCategoryProps = { getCategory: ReturnType<typeof useCategoryLoader> };

/** Hands a component the loader of categories as `getCategory`. */
export const withCategory = withProps(
  "WithCategory",
  (): WithCategoryProps => ({
    getCategory: useCategoryLoader(),
  }),
);
