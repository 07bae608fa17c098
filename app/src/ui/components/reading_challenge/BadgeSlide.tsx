/*
 * Lays out one completed badge from top to bottom: the badge drawn by the caller, a heading, a
 * progress counter and a congratulation. The counter takes its numbers from `item`, and the words
 * come in as props, so the slide holds no state and no wording of its own.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { ReadingChallengeStats } from "@/types";
import { ProgressCounter } from "@/ui/elements/shared/progress/ProgressCounter";
import { H3, P1, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

interface Props {
  item: ReadingChallengeStats;
  /** The badge itself. */
  children: ReactNode;
  heading: string;
  whatCounts?: string;
  congratulation?: string;
}

/** One completed badge: a slide of `BadgeCompletedCard`. */
export const BadgeSlide = ({ item, children, heading, whatCounts, congratulation }: Props) => (
  <ScrollView tabIndex={0} contentContainerStyle={styles.slide} showsVerticalScrollIndicator={false}>
    {children}
    <H3 center top={16} bottom={16} headingLevel={2}>
      {heading}
    </H3>
    <View style={styles.counter}>
      <ProgressCounter current={item.current} total={item.goal} />
      <P2Alt custom={styles.whatCounts}>{whatCounts}</P2Alt>
    </View>
    <P1 center top={16}>
      {congratulation}
    </P1>
  </ScrollView>
);

/**
 * `flexGrow` stretches the content to the height of the scroll view, which lets a short slide sit
 * in the middle while a tall one still scrolls. `flexShrink` makes long text wrap beside the
 * counter instead of running out of the row.
 */
const styles = StyleSheet.create({
  slide: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  counter: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    alignSelf: "stretch",
    gap: 8,
    padding: 8,
    borderRadius: 2,
    backgroundColor: ColorPalette.gray1,
  },
  whatCounts: { flexShrink: 1 },
});
