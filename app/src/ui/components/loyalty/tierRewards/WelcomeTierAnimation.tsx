/*
 * Runs the card's entrance, celebration and exit from one effect. The effect starts the slide in
 * and sets three timers, counted from the same moment: confetti on, card out, confetti off. The
 * tier sets how long the card waits for its badge, through timeToBadge. With reduced motion the
 * card is simply put in place and stays, with no timers and no confetti.
 */
import { useEffect, useState } from "react";
import { Animated, type StyleProp, View, type ViewStyle } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useAccount } from "@/providers/AccountProvider";
import { ConfettiBlock } from "@/ui/elements/shared/confetti/ConfettiBlock";
import { Label3 } from "@/ui/elements/text";
import { StatusBands } from "../StatusCard";
import { timeToBadge } from "../useBarFill";

export const SLIDE_DURATION = 1700;

/**
 * How far below its resting place the card waits; at rest translateY is 0.
 */
const AWAY = 1000;
const CELEBRATION = 4500;

type WelcomeTierAnimationProps = { shouldAnimate?: boolean; customStyle?: StyleProp<ViewStyle> };

/** The member's card comes up, fills to the new badge under confetti, and leaves. */
export const WelcomeTierAnimation = ({ shouldAnimate = true, customStyle }: WelcomeTierAnimationProps) => {
  const { loyaltyTier = "New Member", boxes = 0 } = useAccount().account?.loyaltyStats ?? {};
  const [translateY] = useState(() => new Animated.Value(AWAY));
  const [isCelebrating, setIsCelebrating] = useState(false);
  const isStill = useReducedMotion();

  useEffect(() => {
    // Until the flag is true the card keeps its AWAY offset and nothing is scheduled.
    if (!shouldAnimate) return;
    if (isStill) {
      translateY.setValue(0);
      return;
    }
    const slideTo = (toValue: number) =>
      Animated.timing(translateY, {
        toValue,
        duration: SLIDE_DURATION,
        useNativeDriver: nativeDriver,
      }).start();
    // A tier that has no entry in timeToBadge adds 0. Its confetti then starts at 1700 ms, the
    // card leaves at 1700 + 4500 = 6200, and the confetti is removed at 6200 + 1700 = 7900, when
    // the card has finished sliding out.
    const arrival = SLIDE_DURATION + (timeToBadge[loyaltyTier] ?? 0);
    const departure = arrival + CELEBRATION;
    const timers = [
      setTimeout(() => setIsCelebrating(true), arrival),
      setTimeout(() => slideTo(AWAY), departure),
      setTimeout(() => setIsCelebrating(false), departure + SLIDE_DURATION),
    ];
    slideTo(0);
    // Also runs when the tier or the motion setting changes midway. Clearing the timers keeps an
    // old schedule from moving the card of a new run, and the reset lets that run begin from AWAY
    // again.
    return () => {
      for (const timer of timers) clearTimeout(timer);
      translateY.stopAnimation();
      translateY.setValue(AWAY);
      setIsCelebrating(false);
    };
  }, [shouldAnimate, isStill, loyaltyTier, translateY]);

  return (
    <View>
      <Animated.View style={[customStyle, { transform: [{ translateY }] }]}>
        <StatusBands animationDelay={2500}>
          <Label3>{`${boxes} Boxes shipped`}</Label3>
        </StatusBands>
      </Animated.View>
      {isCelebrating && (
        <ConfettiBlock
          name="loyalty"
          time={100}
          isBff={loyaltyTier === "BFF"}
          speedMultiplier={3.75}
          density={2.75}
        />
      )}
    </View>
  );
};
