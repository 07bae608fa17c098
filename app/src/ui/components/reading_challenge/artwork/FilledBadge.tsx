import { useId } from "react";
import type { Animated } from "react-native";
import Svg, { LinearGradient, Path, Stop } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { AnimatedRect } from "./AnimatedShapes";
import { type FilledDrawing, gradientStops, lineOf, pathOf } from "./filledDrawing";

export interface FilledBadgeProps {
  isComplete?: boolean;
  showCopy?: boolean;
  /** The top edge of the fill: the canvas's height for an empty badge, 0 for a full one. */
  interpolatedY?: Animated.Value;
  isForRateModal?: boolean;
  /** The background colour behind a small badge. */
  maskColor?: string;
}

const renderingOf = (drawing: FilledDrawing, { isForRateModal, isComplete }: FilledBadgeProps) => {
  if (isForRateModal) return drawing.small;
  return isComplete ? drawing.complete : drawing.progress;
};

/** Always drawn at its natural size. Scaling would put the fill at the wrong height. */
export const FilledBadge = ({ drawing, ...props }: FilledBadgeProps & { drawing: FilledDrawing }) => {
  const { showCopy = true, interpolatedY, maskColor = ColorPalette.white } = props;
  // Must be unique: pages below the current one stay mounted, and browsers use the first gradient with an id.
  const gradient = useId();
  const rendering = renderingOf(drawing, props);
  const { width, height, layers } = rendering;
  // A count beyond the goal leaves the badge full.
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
