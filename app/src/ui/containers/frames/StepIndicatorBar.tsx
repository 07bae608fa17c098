/*
 * Draws a row of `steps.total` dashes and colours those whose index is below `steps.current`, so
 * the current step counts as done: at step 2 of 4, the dashes 0 and 1 are coloured. With a total
 * of 0 the row is empty and carries no accessibility label.
 */
import { StyleSheet, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The number of steps of a flow and the one that the page belongs to, counted from 1. */
export type Steps = { total: number; current: number };

export const StepIndicatorBar = ({ steps }: { steps: Steps }) => (
  <View
    {...(steps.total > 0 && {
      accessible: true,
      accessibilityRole: "image",
      accessibilityLabel: `Step ${steps.current} of ${steps.total}`,
    })}
    style={styles.bar}
  >
    {Array.from({ length: steps.total }, (_, index) => (
      <View
        key={index}
        style={[styles.dash, index < steps.current && styles.done, index === steps.total - 1 && styles.last]}
      />
    ))}
  </View>
);

/**
 * The last dash drops its margin, so that the row ends flush with the edge of the bar.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", justifyContent: "space-between", width: "100%", maxWidth: 180 },
  dash: { flexGrow: 2, height: 2, marginRight: 5, backgroundColor: ColorPalette.gray2 },
  done: { backgroundColor: ColorPalette.primary5 },
  last: { marginRight: 0 },
});
