import type { Animated } from "react-native";
import { StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Shadow } from "@/ui/elements/shared/Shadow";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { AnimatedPath } from "./AnimatedShapes";
import { colorOf, type Piece, paintOf, type RoundDrawing } from "./roundDrawing";

type Moving = Animated.Value | Animated.AnimatedInterpolation<string | number>;

export interface RoundBadgeProps {
  /** The member's count, which may exceed the goal. */
  hasAchieved?: number;
  isComplete: boolean;
  /** The dash offset of the progress stroke: at 0 it covers the whole ring, at minus `circumference` nothing. */
  graphAnimate: Animated.Value;
  circumference: number;
  hasShadow?: boolean;
}

export interface PastBadgeProps extends Omit<RoundBadgeProps, "hasShadow"> {
  /** The disc's colour, which fades in when the badge is complete. */
  interpolatedColor: Moving;
  year?: number;
}

type Props = RoundBadgeProps & Partial<PastBadgeProps> & { drawing: RoundDrawing };

/** Clockwise around the ring. The small gap at twelve o'clock keeps a remnant of the stroke off a full ring. */
const progressPath = "M30.05 3A27 27 0 1 1 29.95 3";

export const RoundBadge = ({ drawing, graphAnimate, circumference, hasShadow = false, ...state }: Props) => (
  <Svg
    viewBox="0 0 60 60"
    width="100%"
    height="100%"
    fill="none"
    style={hasShadow ? [styles.shadow] : undefined}
  >
    {drawing.map((piece, place) => {
      if (!("progress" in piece)) return <DrawnPiece key={place} piece={piece} {...state} />;
      if (state.isComplete && piece.progress === "open") return null;
      return (
        <AnimatedPath
          key={place}
          testID="progress"
          d={progressPath}
          stroke={ColorPalette.rcIncompleteBars}
          strokeWidth={5}
          strokeMiterlimit={10}
          strokeDasharray={String(circumference)}
          strokeDashoffset={graphAnimate}
        />
      );
    })}
  </Svg>
);

type PieceProps = Pick<Props, "hasAchieved" | "isComplete" | "interpolatedColor" | "year"> & { piece: Piece };

const DrawnPiece = ({ piece, interpolatedColor, ...state }: PieceProps) => {
  const paint = paintOf(piece, state);
  if (!paint) return null;
  const { d, id, line, isRound, transform } = piece;
  const shape = { d, id, transform };
  if (paint === "fade") return <AnimatedPath {...shape} fill={interpolatedColor as unknown as string} />;
  const color = colorOf(paint);
  if (!line) return <Path {...shape} fill={color} fillRule="evenodd" />;
  const ends = isRound ? "round" : undefined;
  return (
    <Path
      {...shape}
      stroke={color}
      strokeWidth={line}
      strokeLinecap={ends}
      strokeLinejoin={ends ?? "miter"}
    />
  );
};

const styles = StyleSheet.create({
  // Browsers draw the shadow of the box, which is square unless it is rounded.
  shadow: { ...Shadow.clickableItemShadow, borderRadius: "50%" },
});
