/*
 * Lays out the shipping page of one parcel: the order's particulars, the address, then the events
 * with the newest on top. The status and cycle may both be missing, and each part is drawn only if
 * its data is there. Dates and times are formatted in UTC throughout, so every member reads the
 * same ones. The page holds no state, and the parent closes it by no longer rendering it.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { addressLines } from "@/services/account/addressLines";
import { formatDate } from "@/services/formatDate";
import { openCarrierPage } from "@/services/openCarrierPage";
import type { Cycle, ShippingStatus } from "@/types";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Link } from "@/ui/elements/navigation/Link";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H2, H5Alt, Label2, P1Alt, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type TrackPackageProps = {
  shippingStatus?: ShippingStatus | null;
  currentCycle?: Cycle | null;
  /**
   * Used for the close button and for the platform's close request alike, so both leave the page
   * in the same way.
   */
  closeAction: () => void;
};

/**
 * The history is an object keyed by status, so its values are flattened into one list, which drops
 * empty entries. A missing or unreadable date parses to NaN and counts as 0, which puts that event
 * last. Comparing June 3 as `a` with June 5 as `b` gives a positive number, so June 5 moves ahead.
 * The sort works on the new list and leaves the stored history untouched.
 */
const latestFirst = (events: ShippingStatus["statusHistory"]) =>
  Object.values(events ?? {})
    .flatMap((event) => event ?? [])
    .sort((a, b) => (Date.parse(b.actionDate ?? "") || 0) - (Date.parse(a.actionDate ?? "") || 0));

/** The shipping details of the month's parcel, with its events so far. */
export const TrackPackage = ({ shippingStatus, currentCycle, closeAction }: TrackPackageProps) => {
  // The fallback covers null as well as undefined, where a default parameter would cover only
  // undefined.
  const { orderDetail, trackingNumber, trackingLink, shippingAddress, statusHistory } = shippingStatus ?? {};
  // The "UTC:" prefix keeps the device's time zone out of it: 22:15 UTC on June 3 stays "Jun 03,
  // 2025" everywhere. An empty result hides the whole line.
  const placedOn = formatDate(orderDetail?.transactionDate, "UTC:mmm dd, yyyy");
  // Tracking needs both the number and the link, since the number is the text to press and the
  // link is where it goes. Events are keyed by position because they carry no id of their own.
  return (
    <PageModal
      visible
      title="Shipping detail"
      closeAction={closeAction}
      onRequestClose={closeAction}
      bottom={0}
      left={0}
      right={0}
    >
      <ScrollViewWithAnimatedPosition showDividerOnScroll contentContainerStyle={look.page}>
        <View style={look.header}>
          {currentCycle?.description && (
            <H2 center accessibilityRole="header">
              {currentCycle.description} box
            </H2>
          )}
          {orderDetail?.orderId && <P2Alt center>ORDER #{orderDetail.orderId}</P2Alt>}
          {placedOn && <P2Alt center>Placed On {placedOn}</P2Alt>}
          {trackingNumber && trackingLink && (
            <P2Alt center>
              TRACKING{" "}
              <Link size={12} onPress={() => openCarrierPage(trackingLink)}>
                #{trackingNumber}
              </Link>
            </P2Alt>
          )}
        </View>
        {shippingAddress && (
          <Block label="Shipping Address">
            {addressLines(shippingAddress).map((line) => (
              <P1Alt key={line}>{line}</P1Alt>
            ))}
          </Block>
        )}
        {latestFirst(statusHistory).map(({ actionDate, messageHeader, message }, index) => (
          <Block key={index} label={formatDate(actionDate, "UTC:mmm d, yyyy")}>
            <View style={look.event}>
              <H5Alt custom={look.time}>{formatDate(actionDate, "UTC:h:MM TT")}</H5Alt>
              <View style={look.message}>
                <H5Alt>{messageHeader}</H5Alt>
                <P1Alt>{message}</P1Alt>
              </View>
            </View>
          </Block>
        ))}
      </ScrollViewWithAnimatedPosition>
    </PageModal>
  );
};

/**
 * A ruled section shared by the address and the events. An empty label leaves out the heading and
 * its spacing but keeps the content, so an event without a readable date can still show its
 * message.
 */
const Block = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={look.block}>
    {label ? (
      <Label2 bottom={8} custom={look.label}>
        {label}
      </Label2>
    ) : null}
    {children}
  </View>
);

/**
 * The fixed minimum width of `time` lines up the messages of different events, and `flex` lets a
 * long message wrap in the space that is left.
 */
const look = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 40 },
  header: { gap: 8, paddingVertical: 32 },
  block: { paddingVertical: 20, borderTopWidth: 1, borderTopColor: ColorPalette.gray2 },
  // Labels are in capitals, but dates aren't.
  label: { textTransform: "none" },
  event: { flexDirection: "row", gap: 40 },
  time: { minWidth: 72 },
  message: { flex: 1, gap: 4 },
});
