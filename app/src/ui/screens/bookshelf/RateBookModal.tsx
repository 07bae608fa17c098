import { ownFile } from "@/navigation/ownFile";
import { RateSheet } from "./RateSheet";

const Steps = ownFile(async () => (await import("@/ui/screens/challenge/area")).RateSteps2024);

/** The rating sheet in the years before 2025. */
export const RateBookModal = () => (
  <RateSheet>
    <Steps />
  </RateSheet>
);
