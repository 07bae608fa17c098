/*
 * Chooses an issue, loads it and lays out its page. `LitMagDetail` takes the id from the route or
 * the store and, if it is usable, mounts `KnownPage`, which loads the issue, logs the visit and
 * watches for the scroll to the end. Without a usable id, or when loading ends with nothing,
 * `WayHome` navigates away. `Page` does the drawing in each case and copes with having no issue
 * yet.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import { leaveHistory } from "@/navigation/leaveHistory";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useLitMagDetail } from "@/providers/catalogueLoaders";
import { logEvent } from "@/services/analytics/analyticsService";
import { pageIdOf } from "@/services/catalogue/pageId";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppSelector } from "@/store";
import type { LitMagPdp } from "@/types";
import { AuthorCarouselBlock } from "@/ui/components/carousels/authors/AuthorCarouselBlock";
import { Informers } from "@/ui/components/product/details/Informers";
import { JacketBand } from "@/ui/components/product/details/JacketBand";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { useFloatingAppHeader } from "@/ui/elements/navigation/useFloatingAppHeader";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { IconTypes } from "@/ui/elements/product/placeholderIconTypes";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { EditorialCard, isKnownCard } from "./EditorialCard";
import { LitMagBookDetail } from "./LitMagBookDetail";
import { LitMagSubIntro } from "./LitMagSubIntro";

const INTRO_FEATURE = "Lit mag subscription - in box entry point on PDP";
/** The page's end counts as seen this many points before it. */
const END_MARGIN = 20;

/** The magazine's page: one issue, the current one if the route names none. */
export const LitMagDetail = () => {
  const { itemId } = useRouteParams("litMagPdp");
  const { account } = useAccount();
  const store = useAppSelector((state) => state.store);
  // The route's id wins; the store's is used only when the route has none. An id that `pageIdOf`
  // turns down is not replaced by the store's.
  const id = pageIdOf(itemId ?? store?.litMagPdpId);
  // The key remounts the page when the id changes, so that the visit is logged again and the end
  // of the new issue can be reported.
  if (id) return <KnownPage key={id} id={id} />;
  // Right after a sign-in the current issue is unknown until the club's settings have loaded.
  const isClubAwaited = Boolean(account?.id) && !store?.currentCycle && itemId === undefined;
  return isClubAwaited ? <Page pdp={null} /> : <WayHome />;
};

/** Redirects to the home when there is no issue to show. */
const WayHome = () => {
  const { navigate } = useAppNavigation();
  // As an effect event it can use the current `navigate` without being a dependency, so the
  // redirect runs on mount and not again on later renders.
  const leave = useEffectEvent(() => {
    navigate("MainTabNavigator", { screen: "DaRireStack" });
    leaveHistory("litMagPdp");
  });
  useEffect(() => leave(), []);
  // The empty page fills the screen until the navigation has taken effect.
  return <Page pdp={null} />;
};

const KnownPage = ({ id }: { id: string }) => {
  const { pending, data } = useLitMagDetail(id);
  const { origin } = useRouteParams("litMagPdp");
  // A ref, since nothing on the screen depends on it: setting it causes no render, and the next
  // scroll event sees it at once.
  const isEndSeen = useRef(false);
  const pdpId = Number(id);

  // Logged on mount, before the issue has loaded, so a visit counts even if the load then fails.
  const report = useEffectEvent(() => void logEvent("Viewed_lit_mag_pdp", { pdpId, origin }));
  useEffect(() => report(), []);

  const lookForEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // The visible height plus the offset is the lower edge of what is on the screen. With 1500
    // points of content, the end is seen once that edge reaches 1480. Content shorter than the
    // screen counts at the first scroll event.
    if (isEndSeen.current || layoutMeasurement.height + contentOffset.y < contentSize.height - END_MARGIN) {
      return;
    }
    // Set before logging, so that the scroll events that follow in quick succession find it and
    // stop above.
    isEndSeen.current = true;
    void logEvent("Scrolled_to_the_bottom_of_lit_mag_pdp", { pdpId });
  };
  // The redirect waits until loading is over without data. Testing `data` alone would send readers
  // home while the issue is still on its way.
  return data || pending ? <Page pdp={data} onScroll={lookForEnd} /> : <WayHome />;
};

type PageProps = {
  /** Null while it loads. */
  pdp: LitMagPdp | null;
  /**
   * Left out where there is no issue, so scrolling the empty page reports nothing.
   */
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
};

/**
 * With a null `pdp` this still draws the frame: a blank jacket, an empty title, no cards and no
 * introductory offer. Loading, waiting and leaving therefore share one layout.
 */
const Page = ({ pdp, onScroll }: PageProps) => {
  const { refreshToken } = useRouteParams("litMagPdp");
  const { account, isLitMagNonMember, isIntroOfferQualified } = useAccount();
  const { featuresbyFeatureName } = useAppFeatures();
  useFloatingAppHeader({ title: pdp?.title?.toUpperCase() ?? "", dependency: refreshToken });

  // All three must hold: no magazine subscription, the right to the introductory offer, and the
  // feature being shown for the account's country.
  const isIntroOffered =
    isLitMagNonMember &&
    isIntroOfferQualified &&
    showAppFeature(featuresbyFeatureName[INTRO_FEATURE], account?.countryCode);
  // Cards of an unknown type are dropped before drawing, so a new kind from the club leaves no gap
  // or error. The index goes into the key below because two cards may share a type.
  const cards = pdp?.cards?.filter(isKnownCard) ?? [];
  const issues = pdp?.pastIssuesCarousel;
  return (
    <ErrorBoundary>
      <ScrollViewWithAnimatedPosition customOnScroll={onScroll} contentContainerStyle={look.page}>
        <View>
          <JacketBand isPageTop>
            {pdp?.realifiedPdpImage ? (
              <BookJacket img={pdp.realifiedPdpImage} fileType="png" progressive />
            ) : (
              <HardcoverPlaceholder iconType={IconTypes.Blank} />
            )}
          </JacketBand>
          <LitMagBookDetail pdp={pdp} />
        </View>
        {pdp && isIntroOffered && (
          <View style={look.intro}>
            <LitMagSubIntro litMagPdp={pdp} />
          </View>
        )}
        <Informers informers={pdp?.informers} />
        <View style={look.cards}>
          {cards.map((card, index) => (
            <EditorialCard key={`${index}-${card.type}`} card={card} />
          ))}
        </View>
        {issues?.length ? <AuthorCarouselBlock cards={issues} title="All Issues:" /> : null}
      </ScrollViewWithAnimatedPosition>
    </ErrorBoundary>
  );
};

const look = StyleSheet.create({
  page: { gap: 32, paddingBottom: 80 },
  intro: { paddingHorizontal: 20 },
  cards: { gap: 32 },
});
