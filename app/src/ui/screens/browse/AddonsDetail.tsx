/*
 * Turns the route's group into a page of books. `AddonsDetail` only derives a key from the route,
 * and `Books` does the work: it loads the category under the shared format filter, picks a
 * Readicon out of it if the route asks for one, and passes the book ids to the grid. The page's
 * title and route parameters are updated once the names are known. Sorting and filtering live in a
 * provider inside `Books`, shared by the grid and the pill, and end with it.
 */
import { useContext, useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useCategory } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { useShelfRead } from "@/providers/readingChallenge/useShelfRead";
import { SortFilterProvider } from "@/providers/SortFilterProvider";
import { AUDIOBOOKS } from "@/services/catalogue/sortAndFilter";
import { useFollow } from "@/services/useFollow";
import type { Category, ReadiconGroup } from "@/types";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P1 } from "@/ui/elements/text";
import { CategoryGridView } from "./CategoryGridView";
import { DetailHeader } from "./DetailHeader";
import { SortFilterPill } from "./SortFilterPill";
import { useHasAudiobooks } from "./useHasAudiobooks";
import { useReportedPosition } from "./useReportedPosition";

/** The Readicons lie in the first group of their menu. */
const findReadicon = (menu: Category | null, name: string | undefined) => {
  // A menu that is still loading gives `undefined`, just like an unknown name. `Books` can tell
  // the two apart only because it waits for `pending` first.
  const groups = (menu?.children ?? []) as unknown[] as ReadiconGroup[];
  return groups[0]?.children?.find((readicon) => readicon.name === name);
};

/** The title of a category. "V2" is part of an internal name, which members don't see. */
const displayed = (name?: string) => (name === "Popular right now V2" ? "Popular right now" : name);

/** All books of a category, a genre, a tag or a Readicon. Each opens at its top and without filters. */
export const AddonsDetail = () => {
  const { groupId, detailData } = useRouteParams("addonsDetail");
  // A new key makes React mount `Books` afresh, which resets `isFilterSet` and the filters. Going
  // from "mystery" to "romance" changes the key; adding `pageTitle` to the parameters does not.
  return <Books key={`${groupId} ${detailData?.detailName}`} />;
};

const Books = () => {
  const { groupId = "", groupType, detailData } = useRouteParams("addonsDetail");
  const { setOptions, setParams } = useAppNavigation();
  const { categoryFilter, updateFilteredBy } = useContext(MerchExp118Context);
  const { bookshelf } = useReadingChallenge2024();
  const isSignedIn = Boolean(useAccount()?.account?.id);
  const shouldShowAudioBooks = useHasAudiobooks();
  const reportPosition = useReportedPosition();

  const isFreeAudiobookCategory = groupId === "free-audiobooks";
  // Free audiobooks are loaded with the audiobook filter. It is shared, so the catalogue shows audiobooks afterwards.
  const [isFilterSet, setIsFilterSet] = useState(!isFreeAudiobookCategory);
  // As an effect event this sees the current `updateFilteredBy` without being a dependency, so a
  // new function from the provider doesn't set the filter again.
  const showAudiobooks = useEffectEvent(() => {
    updateFilteredBy(new Set([AUDIOBOOKS]));
    setIsFilterSet(true);
  });
  useEffect(() => {
    if (isFreeAudiobookCategory) showAudiobooks();
  }, [isFreeAudiobookCategory]);

  useShelfRead(groupId, isSignedIn);

  const { pending, data: category } = useCategory(groupId, categoryFilter);
  const isReadicon = groupType === "readicone";
  // For a Readicon, `category` is the whole menu, and the books are those of the entry found in
  // it.
  const readicon = isReadicon ? findReadicon(category, detailData?.detailName) : undefined;
  const title = displayed(readicon?.name ?? category?.name);
  const loadedName = readicon ? undefined : category?.name;

  // Both names are undefined until the category has arrived, so the checks keep the header from
  // being overwritten with nothing. A Readicon that was found sets the title but no `pageTitle`,
  // since `category.name` would be the name of its menu.
  useFollow([title, loadedName], () => {
    if (title) setOptions({ title });
    if (loadedName) setParams({ groupId, groupType, pageTitle: loadedName });
  });

  // All hooks stand above this line, because their order must not depend on loading. Without
  // `isFilterSet`, the free audiobooks could show a list that was read before the filter was set.
  if (pending || !isFilterSet) return <Spinner size="large" top={60} />;
  if (!category) return <P1>Addons loading Error</P1>;
  // For a missing Readicon the grid gets `undefined` instead of an empty list, so that it leaves
  // the message to the header.
  const isMissing = isReadicon && !readicon;
  return (
    <View style={{ flex: 1 }}>
      <SortFilterProvider>
        <CategoryGridView
          pdpIdList={isMissing ? undefined : (readicon?.children ?? category.children ?? [])}
          bookshelf={bookshelf}
          isFreeAudiobookCategory={isFreeAudiobookCategory}
          setScrollPosition={reportPosition}
          header={
            <DetailHeader
              title={title}
              copy={category.copy}
              readicon={readicon}
              isMissing={isMissing}
              isFreeAudiobookCategory={isFreeAudiobookCategory}
              hasSort={!shouldShowAudioBooks}
            />
          }
        />
        {!isFreeAudiobookCategory && (
          <SortFilterPill shouldShowAudioBooks={shouldShowAudioBooks} groupId={groupId} />
        )}
      </SortFilterProvider>
      <PromoBanner />
    </View>
  );
};
