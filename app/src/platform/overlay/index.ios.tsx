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

/** What React Native puts into a `Modal`, so that a list in it doesn't take the page's for the one that scrolls it. */
const { Context: ListBorder } = Modal as unknown as { Context: ComponentType<{ children: ReactNode }> };
const { Context: ScrollContext } = ScrollView as unknown as { Context: Context<null> };

/** Tells the layer around another one that it is covered. */
const CoverContext = createContext((_isCovered: boolean) => {});

/**
 * A layer of the app's own window. A `Modal` would do on Android, but iOS refuses a second one without a word, and
 * leaves the outer of two that close together behind, where it takes every touch.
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

  // The page's keyboard would stay, over the layer. One that the layer itself calls comes later.
  useLayoutEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);
  // Of two layers VoiceOver must keep to the one in front, so only that one says so.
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
    // A view of its own: where React Native moves the layer to another one, it comes to lie over those in front of it.
    <View
      collapsable={false}
      // What the layer is written in, such as a card, must not take a press beside the buttons as its own. The layer
      // can't take it: a scroll view stands still while a view around it has the touch. On the phone this one isn't.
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
