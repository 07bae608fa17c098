/*
 * Lays out elements that the caller has already built in a `FlatList`, under an optional header.
 * The elements themselves are the list's data, so rendering an item just returns it, and its own
 * key is used before its position.
 */
import type { ReactElement } from "react";
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

/**
 * Other list settings are spread after the component's own, so a caller's value wins. A
 * `contentContainerStyle` passed this way replaces both the default padding and `customStyle`.
 */
type GenericCarouselProps = Partial<Omit<FlatListProps<ReactElement>, "data">> & {
  data: ReactElement[];
  gap?: number;
  customStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  header?: ReactElement | null;
  /** Accepted, but without effect. */
  carouselType?: string;
  carouselSize?: string;
};

/** A list of ready-made elements with even gaps. */
export const GenericCarousel = ({
  data,
  gap = 20,
  customStyle,
  wrapperStyle,
  header,
  horizontal = true,
  carouselType: _type,
  carouselSize: _size,
  ...listSettings
}: GenericCarouselProps) => (
  <View style={wrapperStyle}>
    {header}
    <FlatList
      data={data}
      renderItem={({ item }) => item}
      keyExtractor={(item, index) => item.key ?? String(index)}
      horizontal={horizontal}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, customStyle]}
      ItemSeparatorComponent={() => <View style={horizontal ? { width: gap } : { height: gap }} />}
      {...listSettings}
    />
  </View>
);

const styles = StyleSheet.create({ content: { padding: 20, overflow: "visible" } });
