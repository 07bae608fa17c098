import { type ReactElement, useContext, useEffect, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, StyleProp, ViewStyle } from "react-native";
import { useAreTraysLoaded } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { ListWithAnimatedPosition } from "@/ui/containers/frames/ListWithAnimatedPosition";
import { trayStep } from "./CategoryCarousel";

type GrowingTraysProps = {
  /** The urls of the categories. */
  names: string[];
  first: number;
  step: number;
  renderTray: (name: string, position: number) => ReactElement | null;
  header?: ReactElement | null;
  /** Stands below the trays while there are more. */
  waiting?: ReactElement;
  contentStyle?: StyleProp<ViewStyle>;
};

/** More trays are shown this many points before the end of the page. */
const nearness = 20;
/** Milliseconds until new trays are laid out. Before that the page's height is too small. */
const settlingTime = 100;

/** A page of trays that shows more of them near its end, and while they do not fill the window. */
export const GrowingTrays = ({
  names,
  first,
  step,
  renderTray,
  header,
  waiting,
  contentStyle,
}: GrowingTraysProps) => {
  const { categoryFilter } = useContext(MerchExp118Context);
  const [count, setCount] = useState(first);
  const [window, setWindow] = useState(0);
  const [content, setContent] = useState(0);
  const shown = names.slice(0, count);
  const hasMore = count < names.length;
  const isLoaded = useAreTraysLoaded(shown, categoryFilter, trayStep);

  const isShort = hasMore && isLoaded && window > 0 && content <= window + nearness;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new height or tray starts the wait anew
  useEffect(() => {
    if (!isShort) return;
    const timer = setTimeout(() => setCount((present) => present + step), settlingTime);
    return () => clearTimeout(timer);
  }, [isShort, content, count, step]);

  const growNearEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    const isNearEnd = layoutMeasurement.height + contentOffset.y >= contentSize.height - nearness;
    if (isNearEnd && hasMore) setCount((present) => present + step);
  };

  return (
    <ListWithAnimatedPosition
      data={shown}
      keyExtractor={(name, position) => `${name}-${position}`}
      renderItem={({ item, index }) => renderTray(item, index)}
      header={header}
      footer={hasMore ? waiting : null}
      customOnScroll={growNearEnd}
      scrollEventThrottle={200}
      showDividerOnScroll
      scrollIndicatorInsets={{ right: 1 }}
      onLayout={({ nativeEvent }) => setWindow(nativeEvent.layout.height)}
      onContentSizeChange={(_width, height) => setContent(height)}
      contentContainerStyle={contentStyle}
    />
  );
};
