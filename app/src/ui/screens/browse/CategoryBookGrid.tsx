/*
 * Shows the first books of one category under a heading, with a link onward. `CategoryBookGrid`
 * waits for the variant of an experiment and hands it to `Grid`, which reads the category's record
 * for the heading and the link, and its thumbnails for the books. The format filter in
 * `MerchExp118Context` decides which books are accepted and how a press is logged.
 */
import { useContext } from "react";
import { View } from "react-native";
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useCategory, useCategoryThumbnails } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { logEvent } from "@/services/analytics/analyticsService";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppSelector } from "@/store";
import { selectCurrentCycle } from "@/store/slices/store";
import { CategorySectionHeader } from "@/ui/components/product/CategorySectionHeader";
import { Link } from "@/ui/elements/navigation/Link";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { monthNumber } from "./currentSelections";
import { SortedGridView } from "./SortedGridView";
import { TooltipBanner } from "./TooltipBanner";

type CategoryBookGridProps = {
  category: string;
  displayName?: string;
  amountToShow?: number;
  withViewAll?: boolean;
};

const Grid = ({
  category,
  displayName,
  amountToShow,
  withViewAll = false,
  exp131,
}: CategoryBookGridProps & { exp131: number }) => {
  const { categoryFilter, merchType, showExp118, filteredByAudiobooks } = useContext(MerchExp118Context);
  const { navigate } = useAppNavigation();
  const account = useAccount()?.account;
  const month = useAppSelector(selectCurrentCycle);
  const audiobooks3 = useAppFeatures().featuresbyFeatureName["Audiobooks 3.0"];
  const record = useCategory(category, categoryFilter).data;
  const { pending, data } = useCategoryThumbnails(category, categoryFilter, true, {
    limit: amountToShow,
    // Suppressed books are left out in either format. While audiobooks are filtered, a book must
    // also have one: `{ audiobook: { id: 9 } }` passes, a book without `audiobook` does not.
    accepts: ({ audiobook, tessaronSuppress }) =>
      !tessaronSuppress && (!filteredByAudiobooks || Boolean(audiobook)),
  });
  if (pending) return <Spinner size="large" />;

  // The current month is recognised by its url or by its name: with the label "May", a category
  // called "May selections" counts. This sends the link to all months instead of the category's
  // own page, and sets aside a route from the server.
  const isCurrent = record?.url === "current-features" || record?.name === `${month?.label} selections`;
  // The origin for the log. In the experiment it carries the format, such as `all_audiobooks`;
  // otherwise it is one of two fixed names.
  const place = showExp118 ? `all_${merchType}` : filteredByAudiobooks ? "audiobooks" : "all_books";
  const openAll = () => {
    // Without a record, the category that was asked for serves as the group, so the link still has
    // a target.
    const groupId = record?.url ?? category;
    logEvent("click_view_all", { category_url: groupId, origin: place });
    navigate(isCurrent ? "allMonths" : "addonsDetail", { groupId, groupType: "category" });
  };
  const { appPath, text } = record?.viewAll ?? {};
  // A route from the server comes first and needs no `withViewAll`. Next comes the app's own link,
  // if the caller asked for it. Otherwise the heading has no link.
  const link =
    appPath && !isCurrent ? (
      // The server names the route. `navigate` ignores a name that the app doesn't know.
      <Link size={16} onPress={() => navigate(appPath as RouteName)}>
        {text}
      </Link>
    ) : withViewAll ? (
      <Link size={16} onPress={openAll}>
        {isCurrent ? "View all months" : "View all"}
      </Link>
    ) : null;

  // All four conditions must hold. The name is compared with the month's description: if that is
  // "June", only "June audio" gets the banner.
  const earnsHearbits =
    exp131 === 1 &&
    filteredByAudiobooks &&
    record?.name === `${month?.description} audio` &&
    showAppFeature(audiobooks3, account?.countryCode);
  return (
    <View>
      <CategorySectionHeader header={displayName ?? record?.name} navLink={link} />
      {earnsHearbits && <TooltipBanner month={monthNumber(month)} />}
      <SortedGridView thumbnails={data ?? []} showGenre />
    </View>
  );
};

/** The first books of a category, with the way to all of them. */
export const CategoryBookGrid = (props: CategoryBookGridProps) => (
  <VariantLoader experimentId={131}>
    <Variant>{({ variant }) => <Grid {...props} exp131={variant} />}</Variant>
  </VariantLoader>
);
