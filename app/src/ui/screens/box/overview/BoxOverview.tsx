/*
 * Chooses the page for a month that is settled: a skipped month, an audiobook month, or the
 * shipping status with the summary below it. The account and the cycles come from shared state,
 * while the shipping status and the news of a fresh shipment come from the parent. A shipment made
 * during this visit leads to either confetti or the offer to renew a gift membership, not both.
 * The package tracker opens over these pages from the status block.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppSelector } from "@/store";
import { selectCurrentCycle, selectNextCycle } from "@/store/slices/store";
import type { Cycle, ShippingStatus } from "@/types";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { ConfettiBlock } from "@/ui/elements/shared/confetti/ConfettiBlock";
import { P1 } from "@/ui/elements/text";
import { AudioBookCycleResponse } from "./AudioBookCycleResponse";
import { BoxSummaryBlock } from "./BoxSummaryBlock";
import { GiftRenewalModal } from "./GiftRenewalModal";
import { LitMagSampleOptInModalTrigger } from "./LitMagSampleOptInModalTrigger";
import { NextMonth } from "./NextMonth";
import { ShippingStatusBlock } from "./ShippingStatusBlock";
import { TrackPackage } from "./TrackPackage";

type BoxOverviewProps = {
  shippingStatus?: ShippingStatus;
  /** The member has shipped the box during this visit. */
  showShipConfetti: boolean;
  /** The congratulations on a new tier are open. The offer of a renewal plan waits until they have closed. */
  isGreeting?: boolean;
};

/** What became of the month's box, and what comes next. */
export const BoxOverview = ({ shippingStatus, showShipConfetti, isGreeting = false }: BoxOverviewProps) => {
  const { account } = useAccount();
  const { showFeatureForRegion } = useAppFeatures();
  const currentCycle = useAppSelector(selectCurrentCycle);
  const nextCycle = useAppSelector(selectNextCycle);
  // Set by the status block and cleared by the tracker, which is mounted only while this is true
  // and so starts afresh each time.
  const [isTracking, setIsTracking] = useState(false);

  const { policy, credits = 0, renewalPlan, loyaltyStats, cycleActions } = account ?? {};
  // Due at 6 credits or fewer, with missing credits counted as 0; a member with 7 credits or with
  // a renewal plan is left alone. The value both holds back the confetti and opens the modal,
  // which keeps the two apart.
  const isGiftRenewalDue =
    policy?.type === "Member" && policy.subType === "Gift" && credits <= 6 && !renewalPlan;
  const tier = loyaltyStats?.loyaltyTier;
  // Without the feature in the member's region, an audiobook month falls through to the ordinary
  // page.
  const isAudiobook = cycleActions?.cycleResponseIsAudiobook && showFeatureForRegion("Audiobooks 3.0");

  // A skip is tested first and wins over an audiobook. The greeting delays only the modal: the
  // confetti stays off for a member whose renewal is due, even while the greeting is open. The
  // modal stands outside the choice of page, so it stays mounted whichever page is drawn.
  return (
    <>
      <LitMagSampleOptInModalTrigger />
      <View style={look.screen}>
        {cycleActions?.cycleResponseIsSkip ? (
          <SkippedStatus nextCycle={nextCycle} />
        ) : isAudiobook ? (
          <AudioBookCycleResponse nextCycleLabel={nextCycle?.label} />
        ) : (
          <ScrollViewWithAnimatedPosition showDividerOnScroll contentContainerStyle={look.page}>
            {showShipConfetti && !isGiftRenewalDue && (
              <ConfettiBlock
                name={tier === "Friend" || tier === "BFF" ? "loyalty" : "standard"}
                isBff={tier === "BFF"}
                time={120}
              />
            )}
            <ShippingStatusBlock
              shippingStatus={shippingStatus}
              openTrackPackage={() => setIsTracking(true)}
            />
            <BoxSummaryBlock />
          </ScrollViewWithAnimatedPosition>
        )}
        {isTracking && (
          <TrackPackage
            currentCycle={currentCycle}
            shippingStatus={shippingStatus}
            closeAction={() => setIsTracking(false)}
          />
        )}
      </View>
      <GiftRenewalModal
        account={account}
        showGiftRenewModal={showShipConfetti && isGiftRenewalDue && !isGreeting}
      />
    </>
  );
};

/**
 * Before the next cycle is known, the label is passed on as undefined.
 */
const SkippedStatus = ({ nextCycle }: { nextCycle?: Cycle | null }) => (
  <NextMonth label={nextCycle?.label}>
    <P1 center>You skipped this month — but no hard feelings.</P1>
  </NextMonth>
);

/**
 * `flex: 1` gives the scrolling page a bounded height to scroll in.
 */
const look = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: 32, paddingTop: 40, paddingBottom: 60, paddingHorizontal: 20 },
});
