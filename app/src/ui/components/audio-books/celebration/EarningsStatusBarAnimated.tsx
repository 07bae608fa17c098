import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useReducedMotion } from "@/platform/reducedMotion";
import { getEarningsStatusCopy, HEARBITS_GOAL, hasEarnedCredit } from "@/services/audio/hearbits";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { earningBlockStylesheet } from "../EarningsCard";
import { DELAY_BEFORE_ANIMATION_START, DELAY_FOR_EACH_ELEMENT } from "./timing";

const GROWING_MS = 250;
const FADING_MS = 100;
/** The text about the next credit appears after the one about the credit just earned. */
const SECOND_DELAY = DELAY_BEFORE_ANIMATION_START + GROWING_MS + FADING_MS + DELAY_FOR_EACH_ELEMENT;

type EarningsStatusBarAnimatedProps = { totalEarningsCount: number; earnings?: number };

/** Tells of a free credit once the icons are full, and then how far it is to the next. */
export const EarningsStatusBarAnimated = ({
  totalEarningsCount: total,
  earnings = 1,
}: EarningsStatusBarAnimatedProps) => {
  const isFull = total % HEARBITS_GOAL === 0;
  const hasCredit = isFull || hasEarnedCredit(total, earnings);
  const delay = DELAY_BEFORE_ANIMATION_START + DELAY_FOR_EACH_ELEMENT * (earnings - 1);
  return (
    <View style={earningBlockStylesheet.cardBottomWrapper}>
      {!isFull && (
        <Appearing delay={hasCredit ? SECOND_DELAY : delay}>
          <P3 center custom={styles.line}>
            {getEarningsStatusCopy(total)}
          </P3>
        </Appearing>
      )}
      {hasCredit && (
        <Appearing delay={isFull ? delay : DELAY_BEFORE_ANIMATION_START}>
          <View style={styles.pill}>
            <P3 center>You’ve earned a free credit!</P3>
          </View>
        </Appearing>
      )}
    </View>
  );
};

/** Grows to the height of its content, then fades it in. */
const Appearing = ({ delay, children }: { delay: number; children: ReactNode }) => {
  const [room] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const isStill = useReducedMotion();

  useEffect(() => {
    const step = (value: Animated.Value, duration: number) =>
      Animated.timing(value, { toValue: 1, duration, useNativeDriver: false });
    const steps = Animated.sequence([
      Animated.delay(delay),
      step(room, isStill ? 0 : GROWING_MS),
      step(opacity, FADING_MS),
    ]);
    steps.start();
    return () => steps.stop();
  }, [room, opacity, delay, isStill]);

  return (
    <Animated.View style={[styles.room, { opacity, height: Animated.multiply(room, height) }]}>
      <View style={styles.content} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  room: { alignSelf: "stretch", overflow: "hidden" },
  // Absolute: phones measure a child in the flow no higher than its parent, whose height comes from this one.
  content: { position: "absolute", left: 0, right: 0 },
  line: { paddingVertical: 4 },
  pill: {
    alignSelf: "center",
    marginVertical: 4,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 100,
    backgroundColor: ColorPalette.white,
  },
});
