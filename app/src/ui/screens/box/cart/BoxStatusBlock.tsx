/*
 * Decides which one card describes the displayed month. The next month is settled first; after
 * that the path splits on whether the member can still act, then on whether they have answered or
 * skipped, and last on whether a parcel has a tracking number. The helpers below only build the
 * cards, and null means there is nothing to say.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { formatDate } from "@/services/formatDate";
import { openCarrierPage } from "@/services/openCarrierPage";
import { settings } from "@/settings";
import type { BoxRecord, BoxStatusMessage, Cycle, ShipmentTransactionDetails } from "@/types";
import { Link } from "@/ui/elements/navigation/Link";
import { BoxCard } from "@/ui/elements/shared/BoxCard";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P1 } from "@/ui/elements/text";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { parseHtmlTree } from "@/ui/elements/text/richText";
import { BoxCoupon } from "./BoxCoupon";

type BoxStatusBlockProps = {
  box?: BoxRecord | null;
  /** Always the current or the next one. */
  displayedCycle?: Cycle | null;
  currentCycle?: Cycle | null;
  boxStatus?: BoxStatusMessage | null;
  isPickingPeriodOpen: boolean;
};

/** The status of the displayed month's box. Until the member has answered the month, the offer of a coupon. */
export const BoxStatusBlock = ({
  box,
  displayedCycle,
  currentCycle,
  boxStatus,
  isPickingPeriodOpen,
}: BoxStatusBlockProps) => {
  const { account } = useAccount();
  // Without an account the actions are empty, which reads as a month not yet answered.
  const actions = account?.cycleActions ?? {};
  const shipment = actions.shipmentTransactionDetails;
  // Stays null without a tracking number, so the branches below can fall back on it.
  const shippedCard = shipment?.trackingNumber ? getCompleteMessage(shipment) : null;

  // A next month gets a card only if its box already has a selection; the coupon and shipping
  // states apply to the current month.
  if (displayedCycle?.id !== currentCycle?.id) {
    const hasSelection = box?.items?.some((item) => item.isSelection);
    return hasSelection ? <NextBoxCard label={displayedCycle?.label} /> : null;
  }
  // Members who join late can still ship the month that is closed for everyone else.
  if (isPickingPeriodOpen || actions.canJoinWithShipment) {
    // Asks for birthday coupons too, so one of those is enough for an offer.
    if (!actions.hasCycleResponse) return <BoxCoupon showBirthdayCoupon box={box} />;
    if (actions.cycleResponseIsSkip) return getSkippedMessage(actions.activeSkipped);
    // While the month is open, an answer without tracking counts as pending. Once it is closed,
    // pending needs its own flag.
    return shippedCard ?? getPendingMessage(boxStatus);
  }
  // With the month closed, no answer and a skip lead to the same card; activeSkipped picks the
  // sentence.
  if (!actions.hasCycleResponse || actions.cycleResponseIsSkip)
    return getSkippedMessage(actions.activeSkipped);
  // Answered, but neither flagged as pending nor tracked: the result is null and the block stays
  // empty.
  return actions.cycleResponseIsPendingShipment ? getPendingMessage(boxStatus) : shippedCard;
};

const StatusCard = ({ hed, dek, children }: { hed: ReactNode; dek?: ReactNode; children?: ReactNode }) => (
  <BoxCard>
    <HeaderAndSubheader size="h4" hed={hed} dek={dek} />
    {children}
  </BoxCard>
);

const getSkippedMessage = (isOwnSkip = false) => (
  <View style={look.skipped}>
    <SVGImage uri={`${settings.staticAssetHost}Readicons/Supernatural.svg`} width={60} height={60} />
    <HeaderAndSubheader
      size="h3"
      hed="We missed you!"
      dek={
        isOwnSkip
          ? "You skipped this month—but no hard feelings."
          : "You didn’t get a box this month—but no hard feelings."
      }
    />
  </View>
);

/**
 * Uses the server's text only if both first entries exist; a heading without its text gives the
 * fixed pair, so the two are never mixed.
 */
const getPendingMessage = (boxStatus?: BoxStatusMessage | null) => {
  const hed = boxStatus?.hed?.[0];
  const dek = boxStatus?.dek?.[0];
  return hed && dek ? (
    <StatusCard hed={parseHtmlTree(hed)} dek={parseHtmlTree(dek)} />
  ) : (
    <StatusCard hed="Your box will ship soon." dek="We’ll send you an email once it’s on its way." />
  );
};

/**
 * The day is taken in UTC, so it doesn't shift with the device's zone. Without a day the heading
 * omits the date, and without a link the number is not shown.
 */
const getCompleteMessage = ({ manifestedAt, trackingNumber, trackingLink }: ShipmentTransactionDetails) => {
  const day = formatDate(manifestedAt, "UTC:mmmm dS");
  return (
    <StatusCard hed={day ? `Your box shipped on ${day}.` : "Your box shipped."}>
      {trackingNumber && trackingLink ? (
        <View style={look.tracking}>
          <P1 center>Tracking:</P1>
          <Link size={16} type="inline" onPress={() => openCarrierPage(trackingLink)}>
            {trackingNumber}
          </Link>
        </View>
      ) : null}
    </StatusCard>
  );
};

/**
 * The label goes in front of "1st", so it must be a month's name: "July" gives "July 1st".
 */
const NextBoxCard = ({ label = "" }: { label?: string }) => (
  <StatusCard
    hed={`Your ${label} box is in the works!`}
    dek={`We’ll ship it out on ${label} 1st—get excited.`}
  />
);

const look = StyleSheet.create({
  skipped: { alignItems: "center", gap: 12, padding: 20 },
  tracking: { alignItems: "center", marginTop: 12 },
});
