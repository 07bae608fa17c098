/*
 * Loads a parent category and draws a carousel for each child that has data and isn't shown
 * elsewhere. `MultiCategoryView` puts an error boundary around `Trays`, which waits for the parent
 * and then hands the children's names to `GrowingTrays`. That component calls back `renderTray`,
 * where the single child is looked up, so each tray has its own loading state. The same category
 * filter is used for parent and children.
 */
import { type ReactElement, useContext } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useCategory, useCategoryLoader } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P1 } from "@/ui/elements/text";
import { CarouselSkeleton, CarouselView } from "./CarouselView";
import { GrowingTrays } from "./GrowingTrays";
import { SwagShopBanner } from "./SwagShopBanner";

type MultiCategoryViewProps = {
  /** The category whose children are shown. */
  categoryUrl: string;
  /** With any number but 0, two trays are shown at first, and two more whenever the end of the page is near. */
  amountToShow?: number;
  /**
   * Called as a plain function after the early returns of `Trays`, and not mounted as a component.
   * It must not use hooks, because they would count as hooks of `Trays` and appear only once the
   * parent is loaded.
   */
  ListHeaderComponent?: () => ReactElement | null;
  noViewAll?: boolean;
  /** A child of this name holds the month's selections. */
  currentMonth?: { description?: string };
  customStyles?: StyleProp<ViewStyle>;
  /**
   * Only together with `hasPromoBanner` does this set the space at the foot to 90, which then
   * replaces `bottom` whatever its value.
   */
  showPromoBanner?: boolean;
  hasPromoBanner?: boolean;
  bottom?: number;
};

/** Categories with pages of their own. A guest's book club is named "Read with " and the guest. */
const isShownElsewhere = (name: string) =>
  ["Member faves", "Merch"].includes(name) || name.startsWith("Read with ");

/**
 * Stands in for the whole page while the parent loads, and for a single tray while its child does.
 */
const MultiCategorySkeleton = () => (
  <ErrorBoundary>
    <View style={{ gap: 32 }}>
      <CarouselSkeleton />
      <CarouselSkeleton />
      <CarouselSkeleton />
    </View>
  </ErrorBoundary>
);

const Trays = ({
  categoryUrl,
  amountToShow,
  ListHeaderComponent,
  noViewAll = false,
  currentMonth,
  customStyles,
  showPromoBanner = false,
  hasPromoBanner = false,
  bottom = 80,
}: MultiCategoryViewProps) => {
  const { categoryFilter } = useContext(MerchExp118Context);
  const getCategory = useCategoryLoader();
  const { pending, data: parent } = useCategory(categoryUrl, categoryFilter);
  if (pending) return <MultiCategorySkeleton />;
  // Loading is over at this point, so a missing parent means that there is nothing to wait for.
  if (!parent)
    return (
      <P1 center top={40}>
        Category List Error
      </P1>
    );

  // Only this page mixes jacket sizes: positions 0 and 2 are small, the others medium. It also
  // carries the shop banner, which belongs to the tray at position 2 and is drawn only if that
  // tray is.
  const isAllBooks = categoryUrl === "all-books";
  const renderTray = (name: string, position: number) => {
    const child = getCategory(name, categoryFilter);
    if (child.pending) return <MultiCategorySkeleton />;
    // A child without data or without a name leaves no tray, and neither does one with a page of
    // its own.
    if (!child.data?.name || isShownElsewhere(child.data.name)) return null;
    const { url, name: title } = child.data;
    return (
      <View style={{ paddingBottom: 32 }}>
        <CarouselView
          category={child.data}
          noViewAll={noViewAll}
          isSelections={url === "current-features" || title === currentMonth?.description}
          size={isAllBooks && [0, 2].includes(position) ? JacketSizes.Small : JacketSizes.Medium}
        />
        {isAllBooks && position === 2 && <SwagShopBanner />}
      </View>
    );
  };
  // With `amountToShow` 6 the first batch is 2 trays; with 0 or nothing it is infinite, so no tray
  // is held back. `customStyles` comes after the paddings and can override them.
  return (
    <GrowingTrays
      names={parent.children?.map(String) ?? []}
      first={amountToShow ? 2 : Number.POSITIVE_INFINITY}
      step={2}
      renderTray={renderTray}
      header={ListHeaderComponent?.()}
      waiting={<Spinner size="large" top={20} />}
      contentStyle={[
        { paddingTop: 24, paddingBottom: showPromoBanner && hasPromoBanner ? 90 : bottom },
        customStyles,
      ]}
    />
  );
};

/** One tray for each child of a category. */
export const MultiCategoryView = (props: MultiCategoryViewProps) => (
  <ErrorBoundary>
    <Trays {...props} />
  </ErrorBoundary>
);
