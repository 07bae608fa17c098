/*
 * Renders nothing, whatever shipping status or confetti flag it is given.
 */
import type { ShippingStatus } from "@/types";

type BoxOverviewProps = { shippingStatus?: ShippingStatus; showShipConfetti: boolean };

export const BoxOverview = (_props: BoxOverviewProps) => null;
