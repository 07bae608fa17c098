import { useAppFeatures } from "@/services/features/useAppFeatures";
import { P1 } from "@/ui/elements/text";
import { NextMonth } from "./NextMonth";

/** Shown in place of the month's order after the member has picked an audiobook. */
export const AudioBookCycleResponse = ({ nextCycleLabel }: { nextCycleLabel?: string }) => {
  const canBuyAnother = useAppFeatures().showFeatureForRegion("Audiobooks 3.0");
  return (
    <NextMonth label={nextCycleLabel}>
      <P1 center>You picked an audiobook this month!</P1>
      <P1 center>
        {`Come back next month to ship a box${canBuyAnother ? " or buy another audiobook today" : ""}.`}
      </P1>
    </NextMonth>
  );
};
