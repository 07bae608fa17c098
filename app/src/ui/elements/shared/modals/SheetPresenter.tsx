import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  Animated,
  Easing,
  PanResponder,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useHoldsFrame } from "@/providers/SheetTurnsProvider";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { clipped } from "@/ui/theme/clipped";
import { DoubleTapShield } from "../DoubleTapShield";
import { ModalLayer, type ModalLayerProps } from "./ModalLayer";

const SWIPE_TO_CLOSE = 90;
/** By then the backdrop has faded, and the tallest sheet is below the edge. */
const LEAVE_MS = 480;

type SheetProps = {
  visible: boolean;
  /** Whether drags on the sheet move it at this moment. */
  canDrag: () => boolean;
  onSwipeDown: () => void;
  onBackdropPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

type SheetPresenterProps = SheetProps &
  Pick<ModalLayerProps, "closeAction" | "closesOthers" | "onEscape" | "accessibilityLabel">;

/** Lays a sheet over the whole screen: slides it in and out, dims what is behind it and follows the finger. */
export const SheetPresenter = ({
  closeAction,
  closesOthers,
  onEscape,
  accessibilityLabel,
  ...sheet
}: SheetPresenterProps) => (
  <ModalLayer
    visible={sheet.visible}
    leaveTime={LEAVE_MS}
    {...{ closeAction, closesOthers, onEscape, accessibilityLabel }}
  >
    <SlidingSheet {...sheet} />
  </ModalLayer>
);

const SlidingSheet = ({ visible, canDrag, onSwipeDown, onBackdropPress, style, children }: SheetProps) => {
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(height));
  const [dim] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    const to = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, {
        toValue,
        duration: isStill ? 0 : duration,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: nativeDriver,
      });
    const motion = Animated.parallel(
      visible ? [to(offset, 0, 400), to(dim, 1, 400)] : [to(offset, height, 800), to(dim, 0, 400)],
    );
    motion.start();
    return () => motion.stop();
  }, [visible, isStill, height, offset, dim]);

  const holdsFrame = useHoldsFrame();
  // On phones, touches in a modal that is rendered inside this one reach these handlers too.
  const isFree = () => visible && canDrag() && !holdsFrame();
  const handlers = useRef({ isFree, onSwipeDown });
  useEffect(() => {
    handlers.current = { isFree, onSwipeDown };
  });
  const [drag] = useState(() => {
    const springBack = () =>
      Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: nativeDriver }).start();
    return PanResponder.create({
      // Takes touches beside the buttons. Otherwise the layer around the sheet would take them, and phones then don't
      // ask views inside the layer whether they want the drag.
      onStartShouldSetPanResponder: () => handlers.current.isFree(),
      // A row of books in the sheet still scrolls sideways.
      onShouldBlockNativeResponder: () => false,
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        dy > 6 && dy > Math.abs(dx) && handlers.current.isFree(),
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy }) => {
        // The owner decides whether the sheet closes. Until then it returns to its place.
        springBack();
        if (dy > SWIPE_TO_CLOSE) handlers.current.onSwipeDown();
      },
      onPanResponderTerminate: springBack,
    });
  });

  return (
    <View style={[styles.screen, style]}>
      <Animated.View style={[styles.backdrop, { opacity: dim }]}>
        {onBackdropPress && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close"
            onPress={onBackdropPress}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Animated.View>
      <Animated.View style={{ transform: [{ translateY: offset }] }} {...drag.panHandlers}>
        {children}
      </Animated.View>
      <DoubleTapShield />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "flex-end", ...clipped },
  backdrop: { position: "absolute", inset: 0, backgroundColor: `${ColorPalette.pureBlack}99` },
});
