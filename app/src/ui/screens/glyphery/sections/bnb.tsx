/*
 * Shows the header of the best new books for a chosen month, with the picking period open or
 * closed.
 */
import { MonthString } from "@/services/monthNames";
import { Header } from "@/ui/screens/selections/Header";
import { choice, demo, flag, type Section } from "../demo";

const BestNewBooksHeaders = demo({
  value: "header",
  label: "Header",
  name: "Header",
  path: "components/best_new_books",
  about: "The current month, and the message of the best new books.",
  rows: [
    { currentMonthLabel: choice("Current Month", MonthString, "March") },
    { isPickingPeriodOpen: flag("Picking period is open") },
  ],
  // The next label is the entry that follows the chosen month in `MonthString`, so the order of
  // that list matters.
  Live: (month) => (
    <Header
      {...month}
      nextCycleLabel={MonthString[MonthString.indexOf(month.currentMonthLabel) + 1]}
      isAudiobooks3FeatureActive
    />
  ),
});

export const bnb: Section = { title: "BNB", demos: [BestNewBooksHeaders] };
