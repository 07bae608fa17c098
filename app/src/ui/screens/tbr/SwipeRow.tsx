/*
 * Lays a movable face over a panel of actions and slides the face aside to uncover it. A drag
 * moves the face directly through `position`, and its release springs it open or shut. Focus
 * inside the panel opens the row through the same `slideTo`, so both ways share one resting place.
 * `side` keeps the panel at the edge that is being uncovered.
 */
import { type ReactNode, useState } from "react";
import { Animated, PanResponder, StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type SwipeRowProps = { children: ReactNode; panel: ReactNode; panelWidth: number };
type Side = "left" | "right";

/**
 * A closed row dragged no further than this springs back.
 */
const shortestSwipe = 40;

/** A row that uncovers a panel of actions when it is dragged to either side, or when the keyboard reaches one. */
export const SwipeRow = ({ children, panel, panelWidth }: SwipeRowProps) => {
  const [position] = useState(() => new Animated.Value(0));
  const [side, setSide] = useState<Side>("right");
  const [isDragged, setIsDragged] = useState(false);

  // Created once for the life of the row, so that a render in the middle of a drag keeps the same
  // responder and the same `rest`. The gestures use the `panelWidth` of the first render.
  const [{ slideTo, drag }] = useState(() => {
    // Where the face settles: 0 when shut, plus or minus `panelWidth` when open. Each drag is
    // measured from here.
    let rest = 0;
    const slideTo = (place: number) => {
      rest = place;
      Animated.spring(position, { toValue: place, bounciness: 0, useNativeDriver: nativeDriver }).start();
    };
    // With a panel of 170, a face resting at -170 and dragged by 300 stands at 130; dragged by -50
    // it stays at -170.
    const within = (place: number) => Math.max(-panelWidth, Math.min(panelWidth, place));
    const drag = PanResponder.create({
      // Takes a sideways drag before the row's buttons do, and leaves a vertical one to the page's scrolling.
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderGrant: () => setIsDragged(true),
      onPanResponderMove: (_event, { dx }) => {
        const place = within(rest + dx);
        // A face moved to the right uncovers the left edge, so the panel has to lie there.
        setSide(place > 0 ? "left" : "right");
        position.setValue(place);
      },
      onPanResponderRelease: (_event, { dx }) => {
        const place = within(rest + dx);
        // Only a shut row can open. A drag of -60 on it ends at -170 and one of 30 at 0, while an
        // open row shuts after a drag of whatever length.
        const isOpening = rest === 0 && Math.abs(dx) > shortestSwipe;
        slideTo(isOpening ? Math.sign(place) * panelWidth : 0);
        // Waits for the next timer turn, so that the click which follows the release still finds
        // the face closed to the pointer.
        setTimeout(() => setIsDragged(false));
      },
      onPanResponderTerminate: () => {
        slideTo(0);
        setIsDragged(false);
      },
      // Refuses to hand a drag over once it has begun, so the page's scrolling can't take it
      // halfway.
      onPanResponderTerminationRequest: () => false,
    });
    return { slideTo, drag };
  });

  const followFocus = {
    // The panel is mounted even while covered, so the keyboard can reach its buttons; they must
    // come into view then.
    onFocus: () => slideTo(side === "left" ? panelWidth : -panelWidth),
    onBlur: () => slideTo(0),
  } as ViewProps;
  return (
    <View style={styles.row}>
      <Animated.View
        // Otherwise releasing the mouse after a drag would press what lies under it.
        pointerEvents={isDragged ? "none" : "auto"}
        style={[styles.face, { transform: [{ translateX: position }] }]}
        {...drag.panHandlers}
      >
        {children}
      </Animated.View>
      <View {...followFocus} style={[styles.panel, { width: panelWidth, [side]: 0 }]}>
        {panel}
      </View>
    </View>
  );
};

/**
 * `zIndex` keeps the face above the panel, which comes later in the tree, and `overflow` cuts off
 * the part that slides out. `touchAction` leaves vertical panning to the browser.
 */
const styles = StyleSheet.create({
  row: { overflow: "hidden" },
  face: { zIndex: 1, backgroundColor: ColorPalette.white, touchAction: "pan-y" } as ViewStyle,
  panel: { position: "absolute", top: 0, bottom: 0, backgroundColor: ColorPalette.gray1 },
});
