/*
 * Demonstrates the details of a shipment, the notice card and the subtotal of a plan. In each, a
 * control yields a short key, and a table in this module turns it into the data or element that
 * the component needs. The keys of the tables and the options of the controls therefore have to
 * stay the same. The demos are exported one by one and not grouped into a section.
 */
import { NoticeCard } from "@/ui/components/shared/NoticeCard";
import { PlanSubtotal } from "@/ui/components/shared/PlanSubtotal";
import { ShippingDetails } from "@/ui/components/shared/ShippingDetails";
import { QuilletStamp } from "@/ui/elements/icons/QuilletStamp";
import { choice, demo, text } from "../demo";
import { RdvnCoin } from "../RdvnCoin";
import * as shippingDetailsData from "../samples/shippingDetailsData";

const path = "ui/components/shared";

/**
 * Labels by status. Apart from `processingNoIssues`, each key is also the name of an export in the
 * samples, and that is how the data is found.
 */
const ShippingDetailsType = {
  processingNoIssues: "Processing - no issues",
  heldAtWH: "Held at WH",
  dlBoAnnounced: "Delayed - backordered",
  inTransitOrShipped: "In transit or shipped",
  outForDelivery: "Out for delivery",
  delivered: "Delivered",
  expectedDeliveryDateUpdated: "Expected delivery date updated",
  stuckInOutForDeliveryAfter48hrs: "Stuck in out for delivery after 48 hours",
  expectedDeliveryDateLaterThanEstimated: "Expected delivery date later than estimated",
  undeliverable: "Undeliverable",
};

/**
 * Turned around because `choice` takes labels as keys: "Held at WH" leads to "heldAtWH". Labels
 * have to be unique, since of two equal ones the later status would replace the earlier. The cast
 * brings back the type of the keys, which `Object.entries` widens to string.
 */
const statuses = Object.fromEntries(
  Object.entries(ShippingDetailsType).map(([status, label]) => [label, status]),
) as Record<string, keyof typeof ShippingDetailsType>;
/**
 * The sample is exported as `processingNoIssue`, so this adds it under the key that the control
 * uses. Without it the first choice would find no data.
 */
const shipments = { ...shippingDetailsData, processingNoIssues: shippingDetailsData.processingNoIssue };

export const ShippingDetailsGlyphery = demo({
  value: "shipping-details",
  label: "Shipping Details",
  name: "ShippingDetails",
  path,
  about:
    "Where a box is and when it arrives, on the page that confirms its purchase, in the app and on the website.",
  inset: 16,
  rows: [{ status: choice("Shipping Data", statuses, "processingNoIssues") }],
  // The callback does nothing, so pressing the link for tracking leads nowhere in the demo.
  Live: ({ status }) => <ShippingDetails shippingData={shipments[status]} openTrackPackage={() => {}} />,
});

/**
 * Made once and used by two demos. Sharing them works because React elements are descriptions that
 * don't change.
 */
const images = { RdvnCoin: <RdvnCoin size={56} />, QuilletStamp: <QuilletStamp size={56} /> };

/**
 * Both entries are a `PlanSubtotal`, and they differ in image and heading.
 */
const lineItems = {
  PlanSubTotal: <PlanSubtotal imgComponent={images.RdvnCoin} hed="Plan Description" subtotal="$0.00" />,
  BoxCheckout: (
    <PlanSubtotal imgComponent={images.QuilletStamp} hed="NOT YET IMPLEMENTED IN GLYPHERY" subtotal="$0.00" />
  ),
};

export const NoticeCardGlyphery = demo({
  value: "notice-card",
  label: "Notice Card",
  name: "NoticeCard",
  path,
  about: "A card with a banner, a line of an order, a text and a button.",
  inset: 16,
  rows: [
    { type: choice("Banner type", ["default", "error"], "default") },
    { bannerHeader: text("banner header", "banner header") },
    { lineItem: choice("Line item component", ["PlanSubTotal", "BoxCheckout"], "PlanSubTotal") },
    {
      bodyCopy: text(
        "body copy",
        "Body text that pertains to the information needed for this card. Should describe what action they need to take.",
      ),
    },
    { cta: text("cta", "CTA") },
  ],
  // `lineItem` is the key of an element, so it is taken out and replaced by `lineItemComponent`;
  // the other controls already have the names of the card's props.
  Live: ({ lineItem, ...card }) => (
    <NoticeCard {...card} lineItemComponent={lineItems[lineItem]} action={() => {}} />
  ),
});

export const PlanSubtotalGlyphery = demo({
  value: "plan-subtotal",
  label: "Plan Subtotal",
  name: "PlanSubtotal",
  path,
  about: "An icon, a plan’s name and what it costs, in one row.",
  rows: [
    { image: choice("Image Component", ["RdvnCoin", "QuilletStamp"], "RdvnCoin") },
    { hed: text("header", "Header text goes here. Max of 2 lines.") },
    { subtotal: text("subtotal", "$0.00") },
  ],
  // Here too the key is swapped for the element, and `hed` and `subtotal` pass through.
  Live: ({ image, ...plan }) => <PlanSubtotal {...plan} imgComponent={images[image]} />,
});
