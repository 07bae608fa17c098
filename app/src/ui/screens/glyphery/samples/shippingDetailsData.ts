/*
 * Holds one sample of shipping data for each state of a box that the demo can show. The states
 * differ in their header and in which of the other blocks they have; a block that doesn't apply is
 * left out. The shipping details demo imports the whole module as a namespace and finds a sample
 * by the name of its export, so renaming an export breaks that lookup.
 */
import { settings } from "@/settings";
import type { ShippingData } from "@/ui/components/shared/ShippingDetails";

/**
 * These blocks are shared by reference between the states, so an edit here shows in all the states
 * that use them.
 */
const shippingWindowData = { hed: "Estimated shipping window:", dek: "June 11th - June 12th" };
const shippingAddressData = { dek: "12 Harbour Lane\nSaltmere, ME 04101" };
const trackPackageData = { cta: "Track package" };
/**
 * Takes the place of `trackPackageData` where tracking doesn't help, so the same slot shows other
 * words.
 */
const aboutTrouble = { cta: "Tell me more" };

export const processingNoIssue: ShippingData = {
  headerData: { hed: "Save the date.", dek: "We’ll let you know when it ships." },
  shippingWindowData,
  shippingAddressData,
};

/**
 * Has no shipping window, unlike the state above.
 */
export const heldAtWH: ShippingData = {
  headerData: { hed: "We received your order.", dek: "We’ll let you know when it ships." },
  shippingAddressData,
};

export const dlBoAnnounced: ShippingData = {
  headerData: {
    hed: "Hot commodity.",
    dek: "Your box is slightly delayed because your books are in high demand.",
  },
  shippingWindowData,
  shippingAddressData,
};

export const inTransitOrShipped: ShippingData = {
  headerData: { hed: "En route." },
  shippingWindowData,
  trackPackageData,
};

export const outForDelivery: ShippingData = {
  headerData: { hed: "Any minute now.", dek: "Your box is delivering today!" },
  trackPackageData,
};

export const delivered: ShippingData = {
  headerData: { hed: "You've got mail.", dek: "Your box was delivered on June 11th." },
  trackPackageData,
};

export const expectedDeliveryDateUpdated: ShippingData = {
  headerData: { hed: "Running a little late.", dek: "New estimated delivery is June 14th." },
  trackPackageData,
};

export const stuckInOutForDeliveryAfter48hrs: ShippingData = {
  headerData: { hed: "Running a little late.", dek: "New estimated delivery is" },
  trackPackageData,
};

/**
 * The address is put into the text once, when the module loads.
 */
export const expectedDeliveryDateLaterThanEstimated: ShippingData = {
  headerData: {
    hed: "Running a little late.",
    dek: `If you don’t receive your box within 3-5 business days please email ${settings.appHelpEmail}.`,
  },
  trackPackageData: aboutTrouble,
};

export const undeliverable: ShippingData = {
  headerData: {
    hed: "Uh oh! Your box wasn’t delivered.",
    dek: "This happens if your address is not correct, or if the package was refused.",
  },
  trackPackageData: aboutTrouble,
};
