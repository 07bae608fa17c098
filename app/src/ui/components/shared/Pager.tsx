import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

type PagerProps = {
  pages: ReactNode[];
  /** Called for the opening page too. */
  onPageSelected: (index: number) => void;
  /** The width of a page; the window's when not given. */
  width?: number;
  /** As high as its highest page when not given. */
  height?: number | "100%";
  /** 0 if the pages hold no buttons: otherwise the arrow keys couldn't scroll them. */
  tabIndex?: 0;
};

/** Pages side by side, one in view at a time. */
export const Pager = ({ pages, onPageSelected, width: given, height, tabIndex }: PagerProps) => {
  const window = useWindowDimensions();
  const width = given ?? window.width;
  const selected = useRef(0);

  const reportOpening = useEffectEvent(() => onPageSelected(0));
  useEffect(() => reportOpening(), []);

  const follow = (offset: number) => {
    const index = Math.min(pages.length - 1, Math.max(0, Math.round(offset / width)));
    if (index === selected.current) return;
    selected.current = index;
    onPageSelected(index);
  };
  return (
    <ScrollView
      horizontal
      tabIndex={tabIndex}
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      style={[styles.pager, { width: given, height }]}
    >
      {pages.map((page, index) => (
        <View key={index} style={{ width, height: height && "100%" }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ pager: { flexGrow: 0 } });
