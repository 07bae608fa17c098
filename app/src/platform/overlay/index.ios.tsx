import {
  type ComponentType,
  type Context,
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from "react";
import {
  Animated,
  Easing,
  Keyboard,
  Modal,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from "react-native";
import { FullWindowOverlay } from "react-native-screens";
import { useHasSystemPage } from "./systemPage";
import type { OverlayProps } from "./types";
import { SLIDE_MS, useSlidingLinger } from "./useLinger";

export type { OverlayProps } from "./types";

/**
 * The contexts that React Native resets inside a `Modal`. Without them a list in the layer would take the page's list
 * for its parent.
 */
const { Context: ListBorder } = Modal as unknown as { Context: ComponentType<{ children: ReactNode }> };
const { Context: ScrollContext } = ScrollView as unknown as { Context: Context<null> };

/** Tells the layer around another one that it is covered. */
const CoverContext = createContext((_isCovered: boolean) => {});

/**
 * A layer in the app's own window, in place of a `Modal`. iOS silently refuses to show a second `Modal`, and when two
 * close together it leaves the outer one behind, empty, where it takes every touch.
 */
export const Overlay = (props: OverlayProps) => {
  const isDrawn = useSlidingLinger(props);
  return isDrawn && <Layer {...props} />;
};

const Layer = ({ visible, slides, accessibilityLabel, onShow, onEscape, children }: OverlayProps) => {
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(slides ? height : 0));
  useEffect(() => {
    if (!slides) return offset.setValue(0);
    const motion = Animated.timing(offset, {
      toValue: visible ? 0 : height,
      duration: SLIDE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    motion.start();
    return () => motion.stop();
  }, [visible, slides, height, offset]);

  // Otherwise the page's keyboard would stay open over the layer. A field in the layer opens its own only afterwards.
  useLayoutEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);
  // Only the layer in front may be modal for VoiceOver, which could otherwise stay in one behind it.
  const [isCovered, setIsCovered] = useState(false);
  const coverOuter = use(CoverContext);
  useEffect(() => {
    if (!visible) return;
    coverOuter(true);
    return () => coverOuter(false);
  }, [visible, coverOuter]);
  const makesWay = useHasSystemPage();
  const reportShown = useEffectEvent(() => onShow?.());
  useEffect(() => {
    if (visible) reportShown();
  }, [visible]);

  return (
    // The layer needs a native parent of its own. Otherwise React Native may move it to another parent, which puts it
    // in front of layers that were opened later.
    <View
      collapsable={false}
      // Takes presses beside the layer's buttons. Otherwise the layer's React parent, such as a card, would take them
      // as its own. The layer itself can't: a scroll view doesn't scroll while a view around it holds the touch, and
      // natively this one isn't around it.
      onStartShouldSetResponder={() => true}
      style={styles.anchor}
    >
      <FullWindowOverlay unstable_accessibilityContainerViewIsModal={!isCovered && !makesWay}>
        <ListBorder>
          <ScrollContext value={null}>
            <View
              collapsable={false}
              accessibilityLabel={accessibilityLabel}
              accessibilityElementsHidden={makesWay}
              onAccessibilityEscape={onEscape}
              // The second tap of a double tap neither reaches what is leaving nor falls through to the page.
              pointerEvents={makesWay ? "none" : visible ? "auto" : "box-only"}
              style={[styles.layer, makesWay && styles.unseen]}
            >
              <Animated.View style={[styles.layer, { transform: [{ translateY: offset }] }]}>
                <CoverContext value={setIsCovered}>{children}</CoverContext>
              </Animated.View>
            </View>
          </ScrollContext>
        </ListBorder>
      </FullWindowOverlay>
    </View>
  );
};

const styles = StyleSheet.create({
  anchor: { position: "absolute" },
  layer: { flex: 1 },
  unseen: { opacity: 0 },
});
