/*
 * Reduces a shipping answer to one status and one date, where delivery outranks shipment.
 */
import type { ShippingStatus } from "@/types";

export interface Delivery {
  status: string;
  date?: string;
}

/** How far a shipped box has come. */
export const deliveryOf = ({ statusHistory, date }: ShippingStatus): Delivery => {
  // Without a history the box is pending and keeps its own date.
  const { delivered, shipped } = statusHistory ?? {};
  return {
    status: delivered ? "Delivered" : shipped ? "Shipped" : "Pending Shipment",
    date: delivered?.actionDate ?? shipped?.actionDate ?? date,
  };
};
