import { Header } from "@/ui/screens/selections/Header";
import { choice, demo, flag, type Section } from "../demo";

const months = [
  "January",
  "February",
  "March",
  "April",
  "May",
  "June",
  "July",
  "August",
  "September",
  "October",
  "November",
  "December",
] as const;

const BestNewBooksHeaders = demo({
  value: "header",
  label: "Header",
  name: "Header",
  path: "components/best_new_books",
  about: "The current month, and the message of the best new books.",
  rows: [
    { currentMonthLabel: choice("Current Month", months, "March") },
    { isPickingPeriodOpen: flag("Picking period is open") },
  ],
  Live: (month) => (
    <Header
      {...month}
      nextCycleLabel={months[months.indexOf(month.currentMonthLabel) + 1]}
      isAudiobooks3FeatureActive
    />
  ),
});

export const bnb: Section = { title: "BNB", demos: [BestNewBooksHeaders] };
