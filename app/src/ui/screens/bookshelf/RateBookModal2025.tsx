/*
 * Shows the rating sheet with the steps for 2025, loaded on demand.
 */
import { ownFile } from "@/navigation/ownFile";
import { RateSheet } from "./RateSheet";

const Steps = ownFile(async () => (await import("@/ui/screens/challenge/area")).RateSteps2025);

export const RateBookModal2025 = () => (
  <RateSheet>
    <Steps />
  </RateSheet>
);
