/*
 * Draws the page of the month's books, with hardcovers and audiobooks on separate tabs. The
 * exported component loads the variant of experiment 181 and gives it to `Selections`, which
 * gathers the account, the store's cycle data and the reads of both categories. `selectionLists`
 * turns those reads into the list, the exclusive and the count for the open tab. The tab and the
 * header's settings both go through the route's params, so `useMerchTab` and `useScreenHeader`
 * each have to cope with those params being reset. The skip block depends on the account and the
 * picking period, not on whether the books have loaded.
 */
import { NavigationRouteContext, useFocusEffect } from "@react-navigation/native";
import { useCallback, useContext, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useCategoryPDPs } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { useUIContext } from "@/providers/UIProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useClubRead } from "@/services/useClubRead";
import { useFollow } from "@/services/useFollow";
import { useAppDispatch, useAppSelector } from "@/store";
import { getOrderHistory } from "@/store/operations/orderHistory";
import { YrvnHeaderCallout } from "@/ui/components/award/YrvnHeaderCallout";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { useScrollRequests } from "@/ui/containers/frames/useScrollRequests";
import { Tabs } from "@/ui/elements/navigation/Tabs";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { BnbHeaderAndDek } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { CurrentSelections } from "./CurrentSelections";
import { Header } from "./Header";
import { MemberFavesBlock } from "./MemberFavesBlock";
import { RdvnExclusiveBlock } from "./RdvnExclusiveBlock";
import { SkipBlock } from "./SkipBlock";
import { getExp181EarlyReleaseLoggedInFlags, type MerchType, selectionLists } from "./selectionLists";

type BestNewBooksProps = {
  /** Opens the home's survey after a skip; absent when the selections are a page of their own. */
  showSkipSurveyModal?: () => void;
};

/**
 * The order is fixed: `selectTab` takes index 1 for audiobooks, and `activeTab` is computed the
 * same way.
 */
const tabs = [{ title: "Hardcovers" }, { title: "Audiobooks" }];

/** The tab follows the route, so that a link or another screen can choose it. */
const useMerchTab = () => {
  // Local state holds the open tab and the `merchType` param mirrors it. A tap writes both, while
  // a link changes only the param and the effect below carries that into the state.
  const { setParams } = useAppNavigation();
  const { setScrollToPosition } = useUIContext();
  // Outside a screen the context has no route, and the page then starts on hardcovers.
  const params = useContext(NavigationRouteContext)?.params as { merchType?: string } | undefined;
  const merchType = params?.merchType;
  // Anything but the exact word "audiobooks" falls back to hardcovers, a missing param included.
  const asked: MerchType = merchType === "audiobooks" ? "audiobooks" : "hardcovers";
  const [tab, setTab] = useState(asked);

  // A missing param leaves the tab alone. If the member is on audiobooks and the params are reset,
  // `asked` turns to "hardcovers" but `merchType` is undefined, so the page stays on audiobooks.
  useEffect(() => {
    if (merchType) setTab(asked);
  }, [merchType, asked]);

  // The param has to be written along with the state. If it still said "hardcovers" after a tap on
  // audiobooks, a later link to hardcovers would change nothing and the effect above would not
  // run.
  const selectTab = (index: number) => {
    const next = index === 1 ? "audiobooks" : "hardcovers";
    setTab(next);
    setParams({ merchType: next });
    setScrollToPosition(1);
  };
  return { tab, selectTab };
};

/**
 * Sets the title, and chooses through the route's params whether the header shows the menu button.
 * Once `chooseButton` has set both params, `isChosen` is true, so the effect's next run does
 * nothing and the two don't chase each other.
 */
const useScreenHeader = (title: string) => {
  const { navigation, setOptions, setParams } = useAppNavigation();
  const route = useContext(NavigationRouteContext);
  const params = route?.params as Record<string, boolean | undefined> | undefined;
  const { showMenu, showTitleOnScroll } = params ?? {};
  // `false` is left from the home feed, which may have used this route before.
  const isChosen = showMenu !== undefined && showTitleOnScroll !== false;

  // The title names the month, which may load after the page.
  useFollow([title], () => setOptions({ title }));

  // Navigating to the page while it is open resets its params. A deep link at the start does so before
  // `isChosen` has ever been true, so the effect must follow `params` too.
  const chooseButton = useEffectEvent(() => {
    // Finds this route in the stack and takes the name of the one below it. In a stack of home,
    // addons and this page the index is 2, the name below is "addons" and the menu is not shown.
    // For the first route the lookup goes to index -1, which gives undefined, and the menu is
    // shown.
    const routes = navigation.getState()?.routes ?? [];
    const below = routes[routes.findIndex(({ key }) => key === route?.key) - 1]?.name;
    setParams({
      showMenu: !["darire", "addonsDetail", "addons"].includes(below ?? ""),
      showTitleOnScroll: true,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: checks each new `params`
  useEffect(() => {
    // A stack that is just mounting would overwrite params that its first screen sets now.
    if (!isChosen) queueMicrotask(() => chooseButton());
  }, [isChosen, params]);
};

/**
 * Makes all the page's choices in one place and hands the results down as props. `exp181` is the
 * variant number, from which `flags` is derived.
 */
const Selections = ({ exp181, showSkipSurveyModal }: BestNewBooksProps & { exp181: number }) => {
  const { account, canJoin, isMember, isCourtesy, isGiftMember } = useAccount();
  const dispatch = useAppDispatch();
  // Until the cycle has loaded, the title and the heading read "Current books".
  const currentMonthLabel = useAppSelector((state) => state.store?.currentCycle?.label) ?? "Current";
  const nextCycleLabel = useAppSelector((state) => state.store?.nextCycle?.label);
  const isPickingPeriodOpen = useAppSelector((state) => Boolean(state.store?.isPickingPeriodOpen));
  const { showFeatureForRegion } = useAppFeatures();
  const { updateFilteredBy } = useContext(MerchExp118Context);
  const { tab, selectTab } = useMerchTab();
  const scroller = useScrollRequests();
  useScreenHeader(`${currentMonthLabel} books`);
  // Clears the book filter each time the page gains focus. Without `useCallback` the effect would
  // be a new function on each render and would run again while the page stays in focus.
  useFocusEffect(useCallback(() => updateFilteredBy(new Set()), [updateFilteredBy]));

  // The order history is wanted only once the account has an id.
  useClubRead("ordersBeforePicking", () => dispatch(getOrderHistory()), { isWanted: Boolean(account?.id) });

  const flags = getExp181EarlyReleaseLoggedInFlags({ exp181Variant: exp181, canJoin });
  // Both categories are read whichever tab is open, because `hasOtherTab` needs to know about the
  // books on the tab that is not shown.
  const hardcovers = useCategoryPDPs("current-features", "hardcovers");
  const audiobooks = useCategoryPDPs("current-audio-features", "audiobooks");
  const { pdpList, exclusive, count, hasOtherTab } = selectionLists(
    { hardcovers, audiobooks },
    tab,
    flags.seesRdvnEarlyExclusives,
  );

  // The tabs' click event is named before the tap, so it carries the tab that isn't open: on
  // audiobooks the name is "pressed_hardcovers_tab_bnb_page".
  const isAudiobook = tab === "audiobooks";
  const hasAudioTab = showFeatureForRegion("Audiobooks 3.0");
  // The tier alone is not enough for the faves. A Friend who is a member but has neither a gift
  // membership nor a renewal plan gets none.
  const tier = account?.loyaltyStats?.loyaltyTier;
  const getsFaves =
    (tier === "Friend" || tier === "BFF") && isMember && (isGiftMember || Boolean(account?.renewalPlan));

  // Outside the picking period, or for someone who is neither a member nor a courtesy account,
  // this is `false`, which React draws as nothing. The faves tray inside it appears only on the
  // hardcovers tab and only without the updated skip block.
  const skipBlock = isPickingPeriodOpen && (isMember || isCourtesy) && (
    <SkipBlock
      hasCycleResponse={Boolean(account?.cycleActions?.hasCycleResponse)}
      seesUpdatedSkipBlock={flags.seesUpdatedSkipBlock}
      showFavesBlock={!isAudiobook && getsFaves && !flags.seesUpdatedSkipBlock}
      showSkipSurveyModal={showSkipSurveyModal}
    />
  );

  // With books on the other tab, the tab row stays as the way back to them.
  const hasPage = count > 0 || (hasAudioTab && hasOtherTab);
  // Matters only while the open tab has no books: a pending read shows the spinner, even if it
  // also holds an error, and a failed one shows the error block. A read that ended well with no
  // books shows neither.
  const shownRead = isAudiobook ? audiobooks : hardcovers;
  // The sticky index 1 counts the scroll view's direct children, so the wrapper around the header
  // must stay even when it is empty. Without it, index 1 would be the books and not the tab row.
  return (
    <View style={look.page}>
      {/* The same children in every state: a remount when the books arrive would close the skip block's sheet. */}
      <ScrollViewWithAnimatedPosition
        customRef={scroller}
        stickyHeaderIndices={[1]}
        contentContainerStyle={look.content}
      >
        <View>
          {hasPage && (
            <>
              <YrvnHeaderCallout account={account} />
              <Header
                currentMonthLabel={currentMonthLabel}
                nextCycleLabel={nextCycleLabel}
                isPickingPeriodOpen={isPickingPeriodOpen}
                isAudiobooks3FeatureActive={hasAudioTab}
              />
            </>
          )}
        </View>
        <View>
          {hasPage && hasAudioTab && (
            <Tabs
              activeTab={isAudiobook ? 1 : 0}
              action={selectTab}
              tabs={tabs}
              logClickData={{
                eventName: `pressed_${isAudiobook ? "hardcovers" : "audiobooks"}_tab_bnb_page`,
              }}
            />
          )}
        </View>
        {/* Not flattened: Android would draw the raised card of a book that still loads over the tabs. */}
        <View collapsable={false}>
          {count === 0 && Boolean(shownRead.pending || shownRead.error) && (
            <View style={look.noBooks}>
              {shownRead.pending ? <Spinner size="large" /> : <ComponentErrorBlock />}
            </View>
          )}
          {count > 0 && (
            <>
              <BnbHeaderAndDek
                hed={`${count} ${isAudiobook ? "audio" : "hardcover"} selections`}
                dek={
                  flags.seesUpdatedHeaders
                    ? "A shortlist of the best new fiction we’ve come across."
                    : undefined
                }
              />
              <CurrentSelections pdpList={pdpList} isAudiobook={isAudiobook} />
              <RdvnExclusiveBlock pdp={exclusive} />
              {getsFaves && flags.seesUpdatedMemberFaves && !isAudiobook && <MemberFavesBlock />}
            </>
          )}
        </View>
        <View>{skipBlock}</View>
      </ScrollViewWithAnimatedPosition>
      {hasPage && <PromoBanner />}
    </View>
  );
};

/** The month's selections. */
export const BestNewBooks = (props: BestNewBooksProps) => (
  <ErrorBoundary>
    <VariantLoader experimentId={181}>
      <Variant>{({ variant }) => <Selections {...props} exp181={variant} />}</Variant>
    </VariantLoader>
  </ErrorBoundary>
);

const look = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  content: { paddingBottom: 40 },
  noBooks: { alignItems: "center", paddingVertical: 60 },
});
