/*
 * Turns a raw shipping status into the sections that the shared details view can show. The header
 * is passed on in every case, while the delivery window, address and tracking link are added only
 * when the status calls for them. A section left out of `shippingData` is simply absent.
 */
import { addressLines } from "@/services/account/addressLines";
import type { Address, ShippingStatus } from "@/types";
import { type ShippingData, ShippingDetails } from "@/ui/components/shared/ShippingDetails";

type ShippingStatusBlockProps = { shippingStatus?: ShippingStatus; openTrackPackage: () => void };

const atWarehouse = ["Received", "Delayed"];
const onItsWay = ["Shipped", "Out for Delivery", "Delivered", "Returned"];

const label = (address: Address) => {
  // Only the second address line is used here. The streets are rebuilt below so that each gets its
  // own row: "18 Orchard Street" and "Apt 2" become "18 Orchard Street," above "Apt 2", with the
  // town beneath.
  const [, town] = addressLines(address);
  const streets = [address.street1, address.street2].filter(Boolean).join(",\n");
  return [streets, town].filter(Boolean).join("\n");
};

/** The shipping status of the month's parcel. */
export const ShippingStatusBlock = ({ shippingStatus = {}, openTrackPackage }: ShippingStatusBlockProps) => {
  const { header, subHead, shippingAddress } = shippingStatus;
  const currentStatus = shippingStatus.currentStatus ?? "";
  // History keys are in lower case, so "Shipped" looks up `shipped`. An unknown or empty status
  // finds no entry, and both ends of the window stay undefined.
  const { from, to } = shippingStatus.statusHistory?.[currentStatus.toLowerCase()]?.resourceWindow ?? {};
  const arrival = currentStatus === "Shipped" ? "delivery" : "shipping";

  const shippingData: ShippingData = { headerData: { hed: header, dek: subHead } };
  // Both ends are required, or the text would contain "undefined".
  if (shippingStatus.showShippingWindow && from && to) {
    shippingData.shippingWindowData = { hed: `Estimated ${arrival} window:`, dek: `${from} - ${to}` };
  }
  // The address is shown only for a parcel that is "Received" or "Delayed".
  if (shippingAddress && atWarehouse.includes(currentStatus)) {
    shippingData.shippingAddressData = { dek: label(shippingAddress) };
  }
  // A status outside `onItsWay`, such as "Received", still gets the link if the flag is set, but
  // it reads "Tell me more".
  if (currentStatus && shippingStatus.showTrackLink) {
    shippingData.trackPackageData = {
      cta: onItsWay.includes(currentStatus) ? "Track package" : "Tell me more",
    };
  }
  return <ShippingDetails shippingData={shippingData} openTrackPackage={openTrackPackage} />;
};
