/*
 * Shows past selections by year: a tab for each year, and under it one carousel for each month,
 * loaded a few at a time.
 */
import { useState } from "react";
import { View } from "react-native";
import { CategoryCarousel } from "@/ui/components/product/CategoryCarousel";
import { GrowingTrays } from "@/ui/components/product/GrowingTrays";
import { Tabs } from "@/ui/elements/navigation/Tabs";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { useAllMonths } from "./useAllMonths";

/**
 * Both the first number of trays and the step, so the list grows from 3 to 6 to 9 months.
 */
const monthsAtOnce = 3;

const Months = () => {
  const { categoryMap, yearList, isHere, hasFailed, readAgain } = useAllMonths();
  const [tab, setTab] = useState(0);
  // Used as the key of the trays. A new number mounts them again, which also takes the list back
  // to its first three months.
  const [taps, setTaps] = useState(0);
  const year = yearList[tab] ?? "";
  // Checked before `isHere`, so that a failed load offers another try instead of the spinner.
  if (hasFailed) return <ComponentErrorBlock top={20} refresh={readAgain} />;
  if (!isHere) return <Spinner size="large" top={60} />;
  const open = (index: number) => {
    setTab(index);
    setTaps(taps + 1);
  };
  return (
    <View style={{ flex: 1 }}>
      <Tabs isScrollable activeTab={tab} action={open} tabs={yearList.map((title) => ({ title }))} />
      {/* Each tap on a year's tab scrolls to its top, also if that year is already open. */}
      <GrowingTrays
        key={taps}
        names={categoryMap[year] ?? []}
        first={monthsAtOnce}
        step={monthsAtOnce}
        renderTray={(month) => (
          <CategoryCarousel
            category={month}
            size={JacketSizes.Medium}
            showGenre
            wrapperStyle={{ marginVertical: 20 }}
          />
        )}
        contentStyle={{ paddingBottom: 80 }}
      />
    </View>
  );
};

/**
 * The boundary has to be outside `Months`, since it catches errors only from components below it,
 * including those thrown by `useAllMonths`.
 */
export const AllMonths = () => (
  <ErrorBoundary>
    <Months />
  </ErrorBoundary>
);
