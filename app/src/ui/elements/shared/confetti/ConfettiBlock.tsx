/*
 * Fills a layer with falling pieces bit by bit. After a delay, a timer raises a count, and the
 * render mounts that many pieces. Keys follow the index, so earlier pieces keep falling
 * undisturbed when more are added. The count stops at a fixed maximum and nothing lowers it while
 * the layer is mounted.
 */
import { useContext, useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { useReducedMotion } from "@/platform/reducedMotion";
import { HEADER_HEIGHT } from "@/ui/elements/navigation/AppHeaderNavigation";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { Confetti, type ConfettiKind } from "./Confetti";

type Props = {
  name?: ConfettiKind;
  /** Milliseconds before the first piece is due. */
  time?: number;
  isBff?: boolean;
  colors?: string[];
  speedMultiplier?: number;
  /** Pieces added per tick. */
  density?: number;
};

const maxPieces = 80;
const tickTime = 100;

/** A layer of falling pieces over the screen; touches pass through it. */
export const ConfettiBlock = ({
  name,
  time = 0,
  isBff = false,
  colors,
  speedMultiplier = 1,
  density = 1,
}: Props) => {
  const [count, setCount] = useState(0);
  const { height } = useWindowDimensions();
  const inset = useContext(SafeAreaInsetsContext)?.top ?? 0;

  const isStill = useReducedMotion();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a layer runs once, from when it is first shown
  useEffect(() => {
    // Only the setting at mount matters: with reduced motion no timer starts, and the layer stays
    // empty.
    if (isStill) return;
    // Counted outside the state, because the interval's callback would only ever see the `count`
    // of the first render.
    let made = 0;
    let ticking: ReturnType<typeof setInterval> | undefined;
    const waiting = setTimeout(() => {
      ticking = setInterval(() => {
        if (made >= maxPieces) {
          clearInterval(ticking);
          return;
        }
        // Rounds a fractional density up, but never past the maximum: a density of 30 adds 30, 30
        // and then 20.
        made += Math.ceil(Math.min(density, maxPieces - made));
        setCount(made);
      }, tickTime);
    }, time);
    // During the delay `ticking` is still undefined, which `clearInterval` ignores.
    return () => {
      clearTimeout(waiting);
      clearInterval(ticking);
    };
  }, []);

  // The caller's colours count for `standard` only, and `loyalty` takes the colour of its tier. If
  // the result is undefined, `Confetti` uses its own default.
  const pieceColors = name && { ...colorsOf, standard: colors, loyalty: [tierColor(isBff)] }[name];
  return (
    <View
      style={[
        look.layer,
        { top: -(24 + HEADER_HEIGHT + inset), height: height + 60 },
        name === "bff" && count > 0 && look.behind,
      ]}
    >
      {name && name in colorsOf
        ? Array.from({ length: count }, (_, index) => (
            <Confetti
              key={`piece-${index + 1}`}
              name={name}
              color={pieceColors}
              isBff={isBff}
              speedMultiplier={speedMultiplier}
            />
          ))
        : null}
    </View>
  );
};

const tierColor = (isBff: boolean) => (isBff ? ColorPalette.bffPrimary : ColorPalette.friendPrimary);

/**
 * The keys also decide which names are rendered at all, so a kind without fixed colours still
 * needs an entry here.
 */
const colorsOf: Record<ConfettiKind, string[] | undefined> = {
  standard: undefined,
  audiobook: [ColorPalette.colorEarnings2, ColorPalette.colorEarnings3],
  loyalty: undefined,
  bff: [ColorPalette.bffPrimary],
};

const look = StyleSheet.create({
  layer: {
    position: "absolute",
    left: 0,
    // Not a width of 100 %, which leaves out the page's padding on phones.
    right: 0,
    zIndex: 1,
    overflow: "hidden",
    pointerEvents: "none",
  },
  behind: { zIndex: -100 },
});
