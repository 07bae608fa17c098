/*
 * Draws the home feed as a scrolling list of cards, with a banner below it for some members.
 * `useFeed` supplies the content, the failure flag and the retry; the content then feeds the
 * header, the tracking permission and the router whose `goTo` goes to the cards. The outer
 * component takes the features from the store and the variant of experiment 158 from the loader,
 * and passes both down.
 */
import { useEffect, useRef } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useAccount } from "@/providers/AccountProvider";
import { useAppFeature101 } from "@/providers/AppFeature101Provider";
import { DHCardReactionsProvider } from "@/providers/DHCardReactionsProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import { findFeature, isFeatureOnForAccount } from "@/services/features/showAppFeature";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import type { AppFeature, TempData } from "@/types";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { LoadingContent } from "@/ui/components/shared/LoadingContent";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { ToTopButton } from "@/ui/elements/navigation/ToTopButton";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { HiddenTitle } from "@/ui/elements/text/HiddenTitle";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BirthdayModalTrigger } from "./BirthdayModalTrigger";
import { FeedCard } from "./feed/FeedCard";
import { useCardRouter } from "./feed/useCardRouter";
import { useFeed } from "./feed/useFeed";
import { useFeedHeader } from "./feed/useFeedHeader";
import { useTrackingPermission } from "./feed/useTrackingPermission";

type DynamicHomeProps = {
  /** Only the member's home passes these two: only there answering the month asks for the tracking permission. */
  tempData?: TempData | null;
  setTempData?: (tempData: TempData) => void;
  appFeatures: AppFeature[];
  exp158: number;
};

const DynamicHome = ({ tempData, setTempData, appFeatures, exp158 }: DynamicHomeProps) => {
  const account = useAccount()?.account;
  const { showRafSkipRenewalOfferFeature101, hasEarnedRafSkipRenewalOffer } = useAppFeature101();
  const scroller = useRef<ScrollView>(null);
  const isStill = useReducedMotion();
  const { content, hasFailed, refresh, allReactions } = useFeed();
  // The content is missing during the first load, hence the optional id. This hook and those below
  // must stay above the early returns, since React needs the same hooks on every render.
  const goTo = useCardRouter(content?.homepageId, exp158);
  // The feed's own greeting needs both the status "ACTIVE" and a text that isn't empty. In other
  // cases, and while the feed is loading, the title is "Welcome back!".
  useFeedHeader((content?.welcomeMsgStatus === "ACTIVE" && content.welcomeMsg) || "Welcome back!");
  useTrackingPermission(Boolean(content), tempData, setTempData);
  // Runs once for each mount, and so again when another account remounts the feed. `void` keeps
  // the call's result from being taken for a cleanup.
  useEffect(() => void analyticsService.trackScreenView("SeesDynamicHome"), []);

  if (!content) return <LoadingContent hasFailed={hasFailed} onRetry={refresh} />;
  // A feed that has loaded without cards draws nothing at all, not even the banner. It is no
  // failure, so no retry is offered.
  if (!content.cards?.length) return null;

  const multipleCTAs = findFeature(appFeatures, "Multiple CTAs");
  const { type, name } = account?.policy ?? {};
  // A "Rejoin" policy named "Cancelling Grace Period" gives false, and the banner then depends on
  // the offer alone. With another name, or none, it gives true.
  const isRejoining =
    type === "Rejoin" && name !== "Cancelling Grace Period" && name !== "Cancelling CC Recycle";
  const hasBanner = isRejoining || (showRafSkipRenewalOfferFeature101 && hasEarnedRafSkipRenewalOffer);

  const scrollToTop = () => {
    // With no mounted scroller nothing moves, and no click is logged either.
    if (!scroller.current) return;
    // Jumps without animation when the member prefers reduced motion.
    scroller.current.scrollTo({ y: 0, animated: !isStill });
    void logEvent("clicked_DH_retun_to_top");
  };

  // The index in the key keeps cards with the same type and id apart, at the price of remounting a
  // card that changes its position. The boundary around each card confines a rendering error to
  // that card. The banner stands outside the scroller, so it stays in place while the cards move.
  return (
    <View style={look.page}>
      <HiddenTitle>Home</HiddenTitle>
      <BirthdayModalTrigger />
      <ScrollViewWithAnimatedPosition customRef={scroller} contentContainerStyle={look.cards}>
        <DHCardReactionsProvider reactionTemplates={content.reactions ?? []} allReactions={allReactions}>
          {content.cards.map((card, index) => (
            <ErrorBoundary key={`${index}-${card.type}-${card.id}`} forComponent>
              <FeedCard
                card={card}
                homePageId={content.homepageId}
                goTo={goTo}
                showMultipleCTAs={isFeatureOnForAccount(multipleCTAs, account)}
              />
            </ErrorBoundary>
          ))}
        </DHCardReactionsProvider>
        <ToTopButton action={scrollToTop} />
      </ScrollViewWithAnimatedPosition>
      {hasBanner && <PromoBanner />}
    </View>
  );
};

/** The home feed. It begins anew with each account, so that nobody reads what the member before has written. */
export const DynamicHomeExp = (props: Pick<DynamicHomeProps, "tempData" | "setTempData">) => {
  // Only the id makes the key: a new record of the same account, for example after a skip, keeps
  // the mounted feed and its state.
  const accountId = useAccount()?.account?.id;
  const appFeatures = useAppSelector(selectAppFeatures);
  return (
    <VariantLoader experimentId={158}>
      <Variant>
        {({ variant }) => (
          <DynamicHome key={accountId} {...props} appFeatures={appFeatures} exp158={variant} />
        )}
      </Variant>
    </VariantLoader>
  );
};

const look = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  cards: { padding: 16, paddingBottom: 40 },
});
