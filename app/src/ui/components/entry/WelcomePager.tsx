/*
 * Lays the pages out in a horizontal scroll view and tells the parent which one is showing. Scroll
 * events go to `follow`, which turns the offset into an index and reports it only if it differs
 * from `selected`. The opening page is reported once on mount.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

type WelcomePagerProps = {
  pages: ReactNode[];
  /** Called for the opening page too. */
  onPageSelected: (index: number) => void;
};

/** Pages side by side, one to a window. */
export const WelcomePager = ({ pages, onPageSelected }: WelcomePagerProps) => {
  const { width } = useWindowDimensions();
  const selected = useRef(0);

  const reportOpening = useEffectEvent(() => onPageSelected(0));
  useEffect(() => reportOpening(), []);

  const follow = (offset: number) => {
    // Pages change at the halfway point: with a width of 400, an offset of 190 gives 0 and 210
    // gives 1. The limits keep a scroll past either end on an existing page.
    const index = Math.min(pages.length - 1, Math.max(0, Math.round(offset / width)));
    if (index === selected.current) return;
    selected.current = index;
    onPageSelected(index);
  };
  return (
    <ScrollView
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      style={styles.pager}
    >
      {pages.map((page, index) => (
        <View key={index} style={{ width }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ pager: { flexGrow: 0 } });
