/*
 * Draws a row of tabs with a line under the active one, and reports each press to the caller and
 * to analytics. The active index belongs to the caller: a press only calls `action`, and the line
 * moves when a new `activeTab` comes in. Each tab sits in a box that takes an equal share of the
 * width or, in a scroller, fits its label.
 */
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { H6Alt, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type TabsProps = {
  activeTab: number;
  action?: (index: number) => void;
  /**
   * Takes the place of the name made from the title, so all tabs then log the same event.
   */
  logClickData?: { eventName: string };
  tabs: { title: string }[];
  isScrollable?: boolean;
};

export const Tabs = ({ activeTab, action, logClickData, tabs, isScrollable = false }: TabsProps) => {
  // Also runs for the tab that is already active. Without `logClickData` the title goes into the
  // event name: "Top Picks" gives `clicked_the_top_picks_tab`.
  const select = (index: number, title: string) => {
    action?.(index);
    logEvent(logClickData ? logClickData.eventName : replaceSpaces(`clicked_the_${title}_tab`));
  };
  // Keyed by index, so two tabs may have the same title.
  const row = tabs.map(({ title }, index) => (
    <View key={index} style={isScrollable ? styles.fitting : styles.share}>
      <Tab label={title} isSelected={index === activeTab} onPress={() => select(index, title)} />
    </View>
  ));
  // Only the scroller has the empty lead of 52 before the first tab; it scrolls away with the row.
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {isScrollable ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.scroller}>
          <View style={styles.lead} />
          {row}
        </ScrollView>
      ) : (
        row
      )}
    </View>
  );
};

type TabProps = { label: string; isSelected: boolean; onPress: () => void };

/**
 * The bottom border is 2 thick in both states and merely transparent when not selected, so
 * selecting a tab does not change its height. A long label is cut to one line.
 */
export const Tab = ({ label, isSelected, onPress }: TabProps) => (
  <View style={[styles.tab, isSelected && styles.selected]}>
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={label}
      aria-selected={isSelected}
      hitSlop={12}
      onPress={onPress}
      style={styles.label}
    >
      {isSelected ? (
        <H6Alt center custom={{ color: ColorPalette.primary5 }} truncationOptions={{ numberOfLines: 1 }}>
          {label}
        </H6Alt>
      ) : (
        <P2Alt center custom={{ color: ColorPalette.gray5 }} truncationOptions={{ numberOfLines: 1 }}>
          {label}
        </P2Alt>
      )}
    </Pressable>
  </View>
);

/** The text with every white-space character replaced, for event names. */
export const replaceSpaces = (text: string, replacement = "_", { lowerCase = true } = {}) =>
  (lowerCase ? text.toLowerCase() : text).replace(/\s/g, replacement);

/**
 * `scroller` grows to at least the width of the window, which gives the `fitting` boxes room to
 * spread when there are few tabs. As they do not shrink, many tabs overflow and scroll.
 */
const styles = StyleSheet.create({
  tabs: {
    flexDirection: "row",
    width: "100%",
    backgroundColor: ColorPalette.white,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  scroller: { flexGrow: 1 },
  lead: { width: 52 },
  share: { flex: 1 },
  // In a scroller the labels need not share the width of the window.
  fitting: { flexGrow: 1, flexShrink: 0, paddingHorizontal: 8 },
  tab: {
    minWidth: 60,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 2,
    borderBottomColor: "transparent",
  },
  selected: { borderBottomColor: ColorPalette.primary5 },
  label: { minHeight: 44, maxWidth: "100%", paddingHorizontal: 4, justifyContent: "center" },
});
