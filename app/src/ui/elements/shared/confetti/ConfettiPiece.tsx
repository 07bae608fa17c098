/*
 * Draws a coloured rectangle that turns full circle every 1.6 seconds. As 0 and 360 degrees look
 * alike, the loop shows no jump.
 */
import { Animated, Easing } from "react-native";
import { useMotion } from "./useMotion";

type Props = { width: number; height: number; color: string };

export const ConfettiPiece = ({ width, height, color }: Props) => {
  const turn = useMotion(0, [{ to: 1, duration: 1600, easing: Easing.out(Easing.ease) }]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return <Animated.View style={{ width, height, backgroundColor: color, transform: [{ rotate }] }} />;
};
