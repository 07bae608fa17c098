/*
 * Opens a text bubble beside its anchor on a press or long press. Opening first measures the
 * anchor; the result is kept as state, and its presence is what shows the overlay. The bubble
 * works out its place from that measurement and the window size. A press on the layer, the back
 * control and Escape each clear the state, which closes it.
 */
import { type ReactNode, useRef, useState } from "react";
import { Pressable, StyleSheet, TouchableOpacity, useWindowDimensions, View } from "react-native";
import { Overlay } from "@/platform/overlay";
import { measurePosition } from "@/platform/position";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = {
  /** The anchor, typically an information icon. */
  children: ReactNode;
  popoverText: string;
  width?: number;
  actionType?: "press" | "longPress";
  onOpen?: () => void;
};

type Anchor = { x: number; y: number; width: number; height: number };

const edge = 8;
/**
 * Half the base of the pointer, so the tip lies this far from the pointer's left edge.
 */
const pointerSize = 6;

/** A bubble that points at its anchor. The next tap anywhere closes it; the screen is not dimmed. */
export const Tooltip = ({ children, popoverText, width = 240, actionType = "press", onOpen }: Props) => {
  const anchorRef = useRef<View>(null);
  const [anchor, setAnchor] = useState<Anchor | null>(null);
  const window = useWindowDimensions();

  // The bubble appears, and `onOpen` runs, when the measurement calls back rather than at the
  // press. The position isn't measured again while the bubble is open.
  const open = () =>
    measurePosition(anchorRef.current, (x, y, anchorWidth, height) => {
      setAnchor({ x, y, width: anchorWidth, height });
      onOpen?.();
    });
  const close = () => setAnchor(null);

  return (
    <>
      <TouchableOpacity
        ref={anchorRef}
        activeOpacity={0.98}
        hitSlop={14}
        accessibilityRole="button"
        accessibilityLabel="More information"
        aria-expanded={anchor !== null}
        style={look.anchor}
        {...(actionType === "press" ? { onPress: open } : { onLongPress: open })}
      >
        {children}
      </TouchableOpacity>
      {anchor && (
        <Overlay visible accessibilityLabel="More information" onBack={close} onEscape={close}>
          <Pressable
            style={look.layer}
            onPress={close}
            accessibilityRole="button"
            accessibilityLabel={popoverText}
            accessibilityHint="Closes the explanation"
          >
            <Bubble anchor={anchor} text={popoverText} width={width} window={window} />
          </Pressable>
        </Overlay>
      )}
    </>
  );
};

type BubbleProps = { anchor: Anchor; text: string; width: number; window: { width: number; height: number } };

const Bubble = ({ anchor, text, width, window }: BubbleProps) => {
  const middle = anchor.x + anchor.width / 2;
  // A narrow window takes width from the bubble to keep both margins: 240 in a window of 200
  // becomes 184.
  const bubbleWidth = Math.min(width, window.width - 2 * edge);
  // Centred on the anchor, moved 20 to the right, then held between the margins. With a window of
  // 400, a middle of 380 and a bubble of 240, the wanted 280 is cut to 152.
  const left = Math.min(Math.max(middle - bubbleWidth / 2 + 20, edge), window.width - bubbleWidth - edge);
  // An anchor in the upper half of the window gets its bubble below. Otherwise the bubble starts
  // just above the anchor and is moved up by its own height, which isn't known before layout.
  const isBelow = anchor.y < window.height / 2;
  return (
    <View
      style={[
        look.place,
        isBelow
          ? { top: anchor.y + anchor.height + 2 }
          : { top: anchor.y - 2, transform: [{ translateY: "-100%" }] },
      ]}
    >
      {isBelow && <View style={[look.pointer, look.up, { marginLeft: middle - pointerSize }]} />}
      <View style={[look.bubble, { marginLeft: left, width: bubbleWidth }]}>
        <P3 center custom={look.text}>
          {text}
        </P3>
      </View>
      {!isBelow && <View style={[look.pointer, look.down, { marginLeft: middle - pointerSize }]} />}
    </View>
  );
};

/**
 * The pointer is a box without size whose borders form a triangle. Only the border opposite the
 * tip is coloured, so `up` colours the bottom one.
 */
const look = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, outlineStyle: "solid", outlineWidth: 0 },
  anchor: { alignSelf: "center" },
  place: { position: "absolute", left: 0, right: 0 },
  bubble: { padding: 8, borderRadius: 4, backgroundColor: ColorPalette.black },
  text: { color: ColorPalette.white },
  pointer: {
    width: 0,
    height: 0,
    borderLeftWidth: pointerSize,
    borderRightWidth: pointerSize,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
  },
  up: { borderBottomWidth: 8, borderBottomColor: ColorPalette.black },
  down: { borderTopWidth: 8, borderTopColor: ColorPalette.black },
});
