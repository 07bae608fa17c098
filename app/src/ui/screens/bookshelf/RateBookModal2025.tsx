import { ownFile } from "@/navigation/ownFile";
import { RateSheet } from "./RateSheet";

const Steps = ownFile(
  async () => (await import("@/ui/components/reading_challenge/rc2025/RateSteps2025")).RateSteps2025,
);

export const RateBookModal2025 = () => (
  <RateSheet>
    <Steps />
  </RateSheet>
);
