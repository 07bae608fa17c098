import { P1 } from "@/ui/elements/text";
import { NextMonth } from "./NextMonth";

/** Shown in place of the month's order after the member has picked an audiobook. */
export const AudioBookCycleResponse = ({ nextCycleLabel }: { nextCycleLabel?: string }) => (
  <NextMonth label={nextCycleLabel}>
    <P1 center>You picked an audiobook this month!</P1>
    <P1 center>Come back next month to ship a box or buy another audiobook today.</P1>
  </NextMonth>
);
