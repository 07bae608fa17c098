/*
 * Lays out the page of one loaded audiobook for a signed-in member. The record, the member's
 * coupons and three experiment variants decide which blocks appear. A selection, and in most
 * variants a free audiobook, leaves its id in the store as the marker, and the tray at the bottom
 * reads that marker back. The scroll position returns to the top when the page gets another
 * record.
 */
import { useRef, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { findFeature, showAppFeature } from "@/services/features/showAppFeature";
import { useFollow } from "@/services/useFollow";
import { useUi } from "@/store/useUi";
import type { AudioPdpPurchaseStatus, Pdp, PdpRouteParams } from "@/types";
import { AudiobookEarningsBlock } from "@/ui/components/audio-books/AudiobookEarningsBlock";
import { BooksInSeries } from "@/ui/components/product/BooksInSeries";
import { Abstract } from "@/ui/components/product/details/Abstract";
import { AdpBookDetails } from "@/ui/components/product/details/AdpBookDetails";
import { AudiobookJacketBlock } from "@/ui/components/product/details/AudiobookJacketBlock";
import { ContentWarning } from "@/ui/components/product/details/ContentWarning";
import { Description } from "@/ui/components/product/details/Description";
import { Informers } from "@/ui/components/product/details/Informers";
import { LiteraryIndicators } from "@/ui/components/product/details/LiteraryIndicators";
import { Synopsis } from "@/ui/components/product/details/Synopsis";
import { PdpMiniTray } from "@/ui/components/product/PdpMiniTray";
import { useMiniTrayMarker } from "@/ui/components/product/useMiniTrayMarker";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type AudiobookDetailProps = {
  pdp: Pdp;
  params?: PdpRouteParams;
  /**
   * At 0 the description stays visible; any other number hides it for a selection.
   */
  exp183: number;
  /**
   * At 1 a free audiobook sets no marker for the tray. A selection sets one in any case.
   */
  exp158: number;
  /**
   * At 0 the literary indicators are left out, even if the record has them.
   */
  exp110: number;
};

export const AudiobookDetail = ({ pdp, params, exp183, exp158, exp110 }: AudiobookDetailProps) => {
  const { account } = useAccount();
  const { appFeatures, showMiniTray, setShowMiniTray } = useUi();
  const [isPurchaseConfirm, setIsPurchaseConfirm] = useState(false);
  const scrollView = useRef<ScrollView>(null);
  // Jumps by default, but a caller can ask for an animated move with the second argument.
  const scrollToPosition = (y = 0, animated = false) => scrollView.current?.scrollTo({ x: 0, y, animated });

  const isSelection = Boolean(pdp.audiobook?.isAudioBookSelection);
  // The type alone counts, so a coupon that has been used still qualifies. Without an account or
  // coupons this is undefined.
  const hasCoupon = account?.coupons?.some(({ type }) => type === "Free Audiobook");
  // Both are needed: an audiobook marked as free counts as an ordinary one for a member without
  // the coupon, and the earnings block stays.
  const isFree = Boolean(hasCoupon && pdp.audiobook?.isFreeAudiobook);
  // One edition that isn't an audiobook is enough, and an edition without attributes counts as
  // such. An empty or absent list hides the description.
  const isPrinted = pdp.bookPdps?.some(({ attributes }) => attributes?.pdpType !== "audiobook");
  const litIndicator = exp110 !== 0 ? pdp.literaryIndicator?.value : undefined;
  const feature = findFeature(appFeatures, "Audiobooks 3.0");
  // The tray has stricter conditions than the marker: a free audiobook may set the marker, but the
  // tray needs a selection and the feature switched on for the account's country.
  const hasTray = isSelection && showAppFeature(feature, account?.countryCode);

  // For a free audiobook with id 5, variant 0 of `exp158` gives 5 and variant 1 gives undefined.
  // If it is also a selection, both give 5.
  useMiniTrayMarker(isSelection || (isFree && exp158 !== 1) ? pdp.pdpId : undefined, setShowMiniTray);
  // Another record can arrive while the scroll view stays mounted, which would otherwise leave the
  // new page scrolled halfway down.
  useFollow([pdp], () => scrollToPosition());

  // Reacts to "purchaseConfirm" alone; any other status leaves the flag as it is.
  const updateIsPurchased = (status: AudioPdpPurchaseStatus) => {
    if (status === "purchaseConfirm") setIsPurchaseConfirm(true);
  };
  // The tray below takes its id from the marker in the store: "5" becomes 5, while `false` becomes
  // 0 and is passed as null.
  return (
    <View style={styles.page}>
      <ScrollViewWithAnimatedPosition customRef={scrollView} contentContainerStyle={styles.content}>
        <AudiobookJacketBlock pdp={pdp} />
        <PageSection left={0} right={0} top={16} bottom={32}>
          <AdpBookDetails
            pdp={pdp}
            updateIsPurchased={updateIsPurchased}
            isPurchaseConfirm={isPurchaseConfirm}
          />
          {!isFree && (
            <AudiobookEarningsBlock
              totalEarningsCount={account?.loyaltyStats?.earnings}
              top={32}
              bottom={0}
            />
          )}
        </PageSection>
        <Abstract abstract={pdp.abstract} />
        {litIndicator ? <LiteraryIndicators litIndicator={litIndicator} /> : null}
        <Informers informers={pdp.informers} border={litIndicator ? "" : "top"} />
        {isPrinted && (
          <Description pdp={pdp} isHidden={exp183 !== 0 && isSelection} scrollToPosition={scrollToPosition} />
        )}
        <Synopsis synopsis={pdp.synopsis} scrollToPosition={scrollToPosition} />
        <ContentWarning pdp={pdp} appFeatures={appFeatures} />
        <BooksInSeries pdp={pdp} format="audiobook" />
      </ScrollViewWithAnimatedPosition>
      {hasTray && (
        <PdpMiniTray
          route={{ params }}
          currentPdpId={Number(showMiniTray) || null}
          isAudioSelectionCategory
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  content: { paddingBottom: 80 },
});
