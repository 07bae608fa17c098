/*
 * Draws a remote SVG, optionally in a plain box and optionally in an animated one. The caller's
 * style goes to the outermost element only: the drawing itself, the box or the outer animated
 * view. The caller also owns the animated value; nothing here starts or stops it.
 */
import type { ReactNode } from "react";
import { Animated, type StyleProp, View, type ViewStyle } from "react-native";
import { RemoteSvg } from "@/platform/remoteSvg";

/** One transform entry, for example a rotation, whose value the caller animates. */
type Animation = Record<string, Animated.Value | Animated.AnimatedInterpolation<string | number>>;

type Props = {
  uri?: string;
  width?: string | number;
  height?: string | number;
  style?: StyleProp<ViewStyle>;
  withView?: boolean;
  isAnimated?: boolean;
  animation?: Animation;
};

export const SVGImage = ({
  uri = "",
  width = "70px",
  height = "70px",
  style,
  withView = true,
  isAnimated = false,
  animation,
}: Props) => {
  // An empty address renders nothing, not even the box, so no space is kept.
  if (!uri) return null;
  const drawing = (
    <RemoteSvg uri={uri} width={width} height={height} style={withView || isAnimated ? undefined : style} />
  );
  const content = withView ? <View style={isAnimated ? undefined : style}>{drawing}</View> : drawing;
  if (!isAnimated) return content;
  return (
    <AnimatedSVGImage style={style} animation={animation}>
      {content}
    </AnimatedSVGImage>
  );
};

type AnimatedProps = Pick<Props, "style" | "animation"> & { children: ReactNode };

const AnimatedSVGImage = ({ style, animation, children }: AnimatedProps) => {
  // React Native expects a list of transforms, hence the array. It goes on the inner view, so it
  // doesn't replace a transform in the caller's style.
  const transform = animation ? ([animation] as unknown as ViewStyle["transform"]) : undefined;
  return (
    <Animated.View style={style}>
      <Animated.View style={{ transform }}>{children}</Animated.View>
    </Animated.View>
  );
};
