/*
 * Draws a book's readicons as a wrapping grid, with each drawing beside its name. The window
 * width, corrected for the font scale, decides between the wanted number of columns and a single
 * one. That number then sets the width of an entry and which entries end a row.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";
import { settings } from "@/settings";
import type { PdpInformer } from "@/types";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P1 } from "@/ui/elements/text";

type ReadiconGridProps = { readicon: PdpInformer[]; columns?: number; custom?: StyleProp<ViewStyle> };

/** The narrowest window for several columns. In a smaller one, a word such as "International" would be broken. */
const ROOM_FOR_COLUMNS = 340;

/** A book's themes, each with its drawing. */
export const ReadiconGrid = ({ readicon, columns: wanted = 2, custom }: ReadiconGridProps) => {
  const { width, fontScale } = useWindowDimensions();
  // Larger text counts as a narrower window: 390 points at a font scale of 1.2 leave 325, which is
  // below 340 and gives one column.
  const columns = width / fontScale < ROOM_FOR_COLUMNS ? 1 : wanted;
  return (
    <View style={[styles.grid, custom]}>
      {readicon.map(({ img, name }, position) => (
        <View
          key={name}
          style={[
            styles.entry,
            { width: `${100 / columns}%` },
            columns > 1 && (position + 1) % columns === 0 && styles.lastInRow,
          ]}
        >
          <SVGImage uri={`${settings.staticAssetHost}Readicons/${img}.svg`} width="40px" height="40px" />
          <P1 custom={styles.name}>{name}</P1>
        </View>
      ))}
    </View>
  );
};

/**
 * `lastInRow` moves the 8 points of padding from right to left, so both texts of a two-column row
 * get equal room.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 12 },
  entry: { flexDirection: "row", alignItems: "center", gap: 8, paddingRight: 8 },
  lastInRow: { paddingLeft: 8, paddingRight: 0 },
  name: { flex: 1, minWidth: 0 },
});
