import type { ReactElement, Ref } from "react";
import { FlatList, type FlatListProps } from "react-native";
import { AnimatedScrollView } from "./AnimatedScrollView";
import { FootRoom } from "./FootRoom";
import { type AnimatedPositionProps, useAnimatedPosition } from "./useAnimatedPosition";

type ListWithAnimatedPositionProps<Row> = Omit<
  FlatListProps<Row>,
  | "keyExtractor"
  | "ListHeaderComponent"
  | "ListFooterComponent"
  | "onScroll"
  | "onRefresh"
  | "renderScrollComponent"
> &
  AnimatedPositionProps & {
    /** Must return the same text for the same row at any index. */
    keyExtractor: (row: Row, index: number) => string;
    /** Header and footer scroll with the rows. */
    header?: ReactElement | null;
    footer?: ReactElement | null;
    customRef?: Ref<FlatList<Row>>;
  };

/** The twin of `ScrollViewWithAnimatedPosition` for long lists: only the rows near the window are drawn. */
export const ListWithAnimatedPosition = <Row,>({
  header,
  footer,
  customOnScroll,
  scrollEventThrottle = 16,
  showDividerOnScroll,
  customRef,
  style,
  ...props
}: ListWithAnimatedPositionProps<Row>) => {
  const { onScroll, divider } = useAnimatedPosition({ customOnScroll, showDividerOnScroll });
  return (
    <FlatList
      {...props}
      ref={customRef}
      ListHeaderComponent={header}
      ListFooterComponent={
        <>
          {footer}
          <FootRoom />
        </>
      }
      scrollEventThrottle={scrollEventThrottle}
      onScroll={onScroll}
      // Only the scroll view is animated: an animated list would search all its rows for animated values.
      renderScrollComponent={(scroll) => <AnimatedScrollView {...scroll} style={[divider, style]} />}
    />
  );
};
