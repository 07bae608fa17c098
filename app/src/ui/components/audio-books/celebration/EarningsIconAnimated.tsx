/*
 * Lays a filled icon over an empty one and shows it by raising its opacity. Icons without an
 * `order` are full at once, the others wait their turn.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { EarningsIcon } from "../EarningsCard";
import { DELAY_BEFORE_ANIMATION_START, DELAY_FOR_EACH_ELEMENT } from "./timing";

type EarningsIconAnimatedProps = {
  isActive: boolean;
  /** The icon's index among the Hearbits of this purchase; `undefined` for earlier ones. */
  order?: number;
};

/** A Hearbit. A newly earned one fades in after those before it. */
export const EarningsIconAnimated = ({ isActive, order }: EarningsIconAnimatedProps) => {
  const isNew = order !== undefined;
  const [opacity] = useState(() => new Animated.Value(isActive && !isNew ? 1 : 0));

  // An effect event reads the current `order` without making the effect depend on it, so a changed
  // order alone doesn't replay the fade.
  const fill = useEffectEvent(() => {
    if (!isNew) return opacity.setValue(1);
    // The third new icon has order 2 and starts after 600 + 700 × 2 = 2000 ms.
    Animated.timing(opacity, {
      toValue: 1,
      delay: DELAY_BEFORE_ANIMATION_START + DELAY_FOR_EACH_ELEMENT * order,
      duration: 400,
      useNativeDriver: nativeDriver,
    }).start();
  });
  useEffect(() => {
    if (isActive) fill();
    // Empties the icon when it stops being active, so that a following row can fill it afresh.
    return () => {
      opacity.stopAnimation();
      opacity.setValue(0);
    };
  }, [isActive, opacity]);

  return (
    <View>
      <EarningsIcon isActive={false} />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        <EarningsIcon isActive />
      </Animated.View>
    </View>
  );
};
