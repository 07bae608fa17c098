/*
 * Lets the user pick one of several named values and slides a thumb over the pick. A press goes
 * through `choose`, which reports the value, checks the segment, starts the slide and sets a timer
 * that names the thumb at its end. The component keeps the choice itself, starting at the first
 * link, and tells its caller only through `action`.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { Shadow } from "@/ui/elements/shared/Shadow";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type SegmentedControlProps<Value extends string> = {
  /**
   * The values serve as React keys, so no two links may share one.
   */
  links: readonly { name: string; value: Value }[];
  action: (value: Value) => void;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
};

/**
 * In milliseconds, for the slide and for the timer that runs beside it.
 */
const slideTime = 160;

/** A pill of choices with a thumb over the chosen one. */
export const SegmentedControl = <Value extends string>({
  links,
  action,
  top = 0,
  bottom = 0,
  left = 20,
  right = 20,
}: SegmentedControlProps<Value>) => {
  const { width } = useWindowDimensions();
  const isStill = useReducedMotion();
  // Counted in segments, not in points: otherwise the thumb would be misplaced after a change of the window's width.
  const [position] = useState(() => new Animated.Value(0));
  // Kept apart from `chosen`: the checked state changes at once, the chosen name reaches the thumb
  // only after the slide.
  const [named, setNamed] = useState(0);
  const [chosen, setChosen] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a pending timer on unmount, so that it cannot set state afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);
  // Stands below the hooks, whose order must be the same in every render, and above the division
  // by the number of links.
  if (links.length === 0) return null;
  // A window of 375 with margins of 20 gives a bar of 335. Two links make segments of 167.5, so
  // position 1 moves the thumb by 167.5.
  const bar = width - left - right;
  const segment = bar / links.length;

  const choose = (index: number, value: Value) => {
    const duration = isStill ? 0 : slideTime;
    action(value);
    setChosen(index);
    setNamed(0);
    Animated.timing(position, { toValue: index, duration, useNativeDriver: nativeDriver }).start();
    // A second press during a slide drops the first timer, which would otherwise name the thumb
    // after the earlier choice.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setNamed(index), duration);
  };

  // The thumb repeats a name that a segment already has, so it is hidden from screen readers and
  // lets touches through to the segment below.
  return (
    <View
      accessibilityRole="radiogroup"
      style={[look.bar, { width: bar, marginTop: top, marginBottom: bottom }]}
    >
      {links.map(({ name, value }, index) => (
        <Pressable
          key={value}
          accessibilityRole="radio"
          aria-checked={index === chosen}
          accessibilityLabel={name}
          onPress={() => choose(index, value)}
          style={look.segment}
        >
          <P1Alt center>{name}</P1Alt>
        </Pressable>
      ))}
      <Animated.View
        aria-hidden
        pointerEvents="none"
        style={[
          look.thumb,
          { width: segment, transform: [{ translateX: Animated.multiply(position, segment) }] },
        ]}
      >
        <P1Alt center>{links[named]?.name}</P1Alt>
      </Animated.View>
    </View>
  );
};

const look = StyleSheet.create({
  bar: {
    alignSelf: "center",
    flexDirection: "row",
    minHeight: 38,
    borderRadius: 19,
    backgroundColor: ColorPalette.gray1,
  },
  segment: { flex: 1, justifyContent: "center" },
  thumb: {
    position: "absolute",
    top: 0,
    bottom: 0,
    left: 0,
    justifyContent: "center",
    borderWidth: 1,
    borderColor: ColorPalette.gray1,
    borderRadius: 19,
    backgroundColor: ColorPalette.white,
    ...Shadow.clickableItemShadow,
  },
});
