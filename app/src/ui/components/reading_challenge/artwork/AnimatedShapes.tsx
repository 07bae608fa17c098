import type { ComponentProps } from "react";
import { Animated } from "react-native";
import { Path, Rect } from "react-native-svg";

/** The toolkit gives every animated element a `collapsable`, which a browser doesn't know on a drawing. */
type Given<Props> = Props & { collapsable?: boolean };

const PlainPath = ({ collapsable: _, ...props }: Given<ComponentProps<typeof Path>>) => <Path {...props} />;
const PlainRect = ({ collapsable: _, ...props }: Given<ComponentProps<typeof Rect>>) => <Rect {...props} />;

export const AnimatedPath = Animated.createAnimatedComponent(PlainPath);
export const AnimatedRect = Animated.createAnimatedComponent(PlainRect);
