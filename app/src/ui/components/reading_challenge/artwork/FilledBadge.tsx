import { useId } from "react";
import type { Animated } from "react-native";
import Svg, { LinearGradient, Path, Stop } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { AnimatedRect } from "./AnimatedShapes";
import { type FilledDrawing, gradientStops, lineOf, pathOf } from "./filledDrawing";

export interface FilledBadgeProps {
  isComplete?: boolean;
  showCopy?: boolean;
  /** Where the fill begins, from the canvas's height, which is empty, to 0, which is full. */
  interpolatedY?: Animated.Value;
  isForRateModal?: boolean;
  /** What lies behind a small badge. */
  maskColor?: string;
}

const renderingOf = (drawing: FilledDrawing, { isForRateModal, isComplete }: FilledBadgeProps) => {
  if (isForRateModal) return drawing.small;
  return isComplete ? drawing.complete : drawing.progress;
};

/** A badge at its natural size: scaled, its fill would stand elsewhere. */
export const FilledBadge = ({ drawing, ...props }: FilledBadgeProps & { drawing: FilledDrawing }) => {
  const { showCopy = true, interpolatedY, maskColor = ColorPalette.white } = props;
  // Pages under the present one keep their badges, and the browser takes the first gradient of a name.
  const gradient = useId();
  const rendering = renderingOf(drawing, props);
  const { width, height, layers } = rendering;
  // Beyond its goal a badge stays full.
  const level = interpolatedY?.interpolate({
    inputRange: [0, height],
    outputRange: [0, height],
    extrapolateLeft: "clamp",
  }) as unknown as number;
  const badge = ColorPalette[drawing.color];
  const paints = {
    badge,
    mask: rendering === drawing.small ? maskColor : ColorPalette.white,
    white: ColorPalette.white,
    black: ColorPalette.black,
    gradient: `url(#${gradient})`,
  };
  const [x1, y1, x2, y2] = drawing.gradient;
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
      {rendering === drawing.complete && (
        <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" {...{ x1, y1, x2, y2 }}>
          {gradientStops(drawing.color).map(({ offset, color }) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </LinearGradient>
      )}
      {layers.map((layer, place) => {
        if (layer === "fill") {
          return (
            <AnimatedRect key={place} testID="fill" x="0" y={level} width="100%" height="100%" fill={badge} />
          );
        }
        if (layer.isCopy && !showCopy) return null;
        const paint = paints[layer.paint];
        const ends = layer.isRound ? ("round" as const) : undefined;
        const look = layer.line
          ? {
              stroke: paint,
              strokeWidth: lineOf(rendering, layer),
              strokeDasharray: layer.dashes,
              strokeMiterlimit: 10,
              strokeLinecap: ends,
              strokeLinejoin: ends,
            }
          : { fill: paint, fillRule: "evenodd" as const, opacity: layer.opacity };
        return <Path key={place} id={layer.id} {...pathOf(drawing, rendering, layer)} {...look} />;
      })}
    </Svg>
  );
};
