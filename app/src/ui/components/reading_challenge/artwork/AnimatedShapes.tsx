import type { ComponentProps } from "react";
import { Animated } from "react-native";
import { Path, Rect } from "react-native-svg";

/** `Animated` passes `collapsable` to every component, but browsers know no such attribute on SVG elements. */
type Given<Props> = Props & { collapsable?: boolean };

const PlainPath = ({ collapsable: _, ...props }: Given<ComponentProps<typeof Path>>) => <Path {...props} />;
const PlainRect = ({ collapsable: _, ...props }: Given<ComponentProps<typeof Rect>>) => <Rect {...props} />;

export const AnimatedPath = Animated.createAnimatedComponent(PlainPath);
export const AnimatedRect = Animated.createAnimatedComponent(PlainRect);
