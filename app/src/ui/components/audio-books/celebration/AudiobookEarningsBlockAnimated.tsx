/*
 * Plays the count of a purchase's Hearbits on a card of icons. `countEarnings` splits the purchase
 * into a first row and, if needed, a next one; timers raise the counter and then swap the rows.
 * The icons and the status bar time their own animations, and the bar works from the final totals,
 * not from the running counter.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { countEarnings, HEARBITS_GOAL } from "@/services/audio/hearbits";
import { EarningsCard, earningBlockStylesheet } from "../EarningsCard";
import { EarningsIconAnimated } from "./EarningsIconAnimated";
import { EarningsStatusBarAnimated } from "./EarningsStatusBarAnimated";

type AudiobookEarningsBlockAnimatedProps = {
  /** All Hearbits of the member, including those of this purchase. */
  totalEarningsCount: number;
  /** The Hearbits of this purchase. */
  earnings?: number;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
};

const FIRST_COUNT_MS = 800;
const NEXT_COUNT_MS = 500;
const NEXT_ROW_MS = 1600;

/**
 * The places of one row, counted from 1.
 */
const places = Array.from({ length: HEARBITS_GOAL }, (_, index) => index + 1);

/** Counts up the Hearbits of a purchase, once, when it is first shown. */
export const AudiobookEarningsBlockAnimated = ({
  totalEarningsCount,
  earnings,
  top = 10,
  bottom = 10,
  left,
  right,
}: AudiobookEarningsBlockAnimatedProps) => {
  // Keeps the values of the first render, so later props neither restart nor change the count.
  const [counted] = useState({ totalEarningsCount, earnings });
  const [{ first, next }] = useState(() => countEarnings(totalEarningsCount, earnings));
  const [{ progress, own, counter }, setCount] = useState(first);

  useEffect(() => {
    void logEvent("sees_earnings");
    // One timer for each new Hearbit in the first row. With two of them the counter goes up by one
    // after 800 ms and again after 1300 ms.
    const timers = Array.from({ length: first.own }, (_, index) =>
      setTimeout(
        () => setCount({ ...first, counter: first.counter + index + 1 }),
        FIRST_COUNT_MS + NEXT_COUNT_MS * index,
      ),
    );
    // Replaces progress, new icons and counter together, which empties the places the next row
    // hasn't reached.
    if (next) timers.push(setTimeout(() => setCount(next), NEXT_ROW_MS));
    return () => timers.forEach(clearTimeout);
  }, [first, next]);

  // Index of a place among the new Hearbits, negative for earlier ones. With a progress of 5, of
  // which 2 are new, place 4 gives 0, place 5 gives 1 and place 3 gives -1.
  const orderOf = (place: number) => place - 1 - (progress - own);
  return (
    <EarningsCard
      top={top}
      bottom={bottom}
      left={left}
      right={right}
      totalEarningsCount={counter}
      aimValue={HEARBITS_GOAL}
    >
      <View style={[earningBlockStylesheet.iconsWrapper, { padding: 20 }]}>
        {places.map((place) => {
          const isNew = place <= progress && orderOf(place) >= 0;
          return (
            <EarningsIconAnimated
              key={place}
              isActive={place <= progress}
              order={isNew ? orderOf(place) : undefined}
            />
          );
        })}
      </View>
      <EarningsStatusBarAnimated {...counted} />
    </EarningsCard>
  );
};
