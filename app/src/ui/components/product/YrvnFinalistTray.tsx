/*
 * Shows the finalists of the award in a bar and outlines the one whose page is open. The finalists
 * come from the award's provider; nothing is requested here, so an empty list leaves a bar with
 * just its header. As in `PdpMiniTray`, the bar measures itself and hands its height to
 * `useClearActionBar`, and `trayRow` lays out the row.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useYrvn } from "@/providers/YrvnProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import type { YrvnFinalist } from "@/types";
import { FinalistListItem } from "@/ui/components/loyalty/FinalistListItem";
import { useClearActionBar } from "@/ui/containers/banners/footHeights";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { useFootEdge } from "@/ui/useFootEdge";
import { PdpMiniTrayHeader } from "./PdpMiniTrayHeader";
import { trayRow } from "./trayRow";

/** The finalists of the annual award, once a screen of the award has read them. */
export const YrvnFinalistTray = ({ currentPdpId }: { currentPdpId?: number | null }) => {
  const { winnerSortedFinalists } = useYrvn();
  const { navigate } = useAppNavigation();
  const { width } = useWindowDimensions();
  // Stays 0 until the bar has been laid out for the first time.
  const [height, setHeight] = useState(0);
  // Without a product the bar isn't drawn, but `height` may still hold an earlier measurement, so
  // 0 is passed in its place.
  useClearActionBar(currentPdpId ? height : 0);
  const edge = useFootEdge(30);
  // Has to come after the hooks, since `currentPdpId` can change between renders of the same tray.
  if (!currentPdpId) return null;
  const row = trayRow(winnerSortedFinalists.length, width);

  // A finalist may have no product. The press is then logged without an id and opens nothing.
  const open = ({ pdp }: YrvnFinalist) => {
    void logEvent("clicked_yrvn_2023_thumbnail", { pdpId: pdp?.id });
    // `isSelection` is set to false for every finalist, so none is opened as a selection.
    if (pdp) navigate("pdp", { itemId: pdp.id, origin: "yrvnFinalists", isSelection: false });
  };

  // A finalist without a product takes its position as key. It can't be outlined by mistake,
  // because `currentPdpId` is known to be set here and never equals a missing id.
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.bar, { paddingBottom: edge }]}
    >
      <PdpMiniTrayHeader title="YRVN 2024 Finalists" />
      <ScrollView
        horizontal
        scrollEnabled={row.scrolls}
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={row.content}
      >
        {winnerSortedFinalists.map((finalist, position) => (
          <View
            key={finalist.pdp?.id ?? position}
            style={[
              styles.frame,
              finalist.pdp?.id === currentPdpId && styles.current,
              { marginRight: row.marginAfter(position) },
            ]}
          >
            <FinalistListItem
              item={finalist}
              size="xxsmall"
              showBadges={false}
              left={0}
              right={0}
              showPdp={open}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * Each frame has a border in the white of the bar, and `current` changes nothing but its colour.
 * If only the current finalist had a border, its picture would be moved by 2 points against the
 * others.
 */
const styles = StyleSheet.create({
  bar: {
    width: "100%",
    paddingTop: 12,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.pureBlack, { x: 6, y: 6, blur: 6 }),
  },
  row: { flexGrow: 0, paddingTop: 12 },
  frame: { borderWidth: 2, borderColor: ColorPalette.white },
  current: { borderColor: ColorPalette.primary5 },
});
