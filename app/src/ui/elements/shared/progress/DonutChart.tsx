/*
 * Draws a progress ring from two circles of the same geometry: a full one in the background colour
 * and, above it, one whose dash pattern shows only the completed share. The children are laid out
 * in the centre of the same square.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type DonutChartProps = {
  percentComplete?: number;
  radius?: number;
  strokeWidth?: number;
  color?: string;
  ringBgColor?: string;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  children?: ReactNode;
};

/** A ring that fills clockwise from twelve o'clock, with its children in the middle. */
export const DonutChart = ({
  percentComplete = 0,
  radius = 15,
  strokeWidth = 2,
  color = ColorPalette.primary5,
  ringBgColor = ColorPalette.gray2,
  top = 0,
  bottom = 0,
  left = 0,
  right = 0,
  children,
}: DonutChartProps) => {
  const size = 2 * radius;
  // A stroke is centred on its path, so the path moves inwards by half the stroke to stay inside
  // the square: radius 15 with stroke 2 gives 14.
  const line = radius - strokeWidth / 2;
  // The gap in the dash pattern is a full circumference, so no second dash appears. With radius 12
  // and stroke 2 the circumference is about 69.1, and 40 per cent draws a dash of about 27.6.
  const length = 2 * Math.PI * line;
  // Limits the input to 0 to 100, so 130 gives 1 and -5 gives 0, which leaves out the arc
  // altogether.
  const share = Math.min(Math.max(percentComplete, 0), 100) / 100;
  const ring = { cx: radius, cy: radius, r: line, strokeWidth };
  return (
    <View
      style={[
        styles.frame,
        {
          width: size,
          height: size,
          marginTop: top,
          marginBottom: bottom,
          marginLeft: left,
          marginRight: right,
        },
      ]}
    >
      <Svg width={size} height={size} fill="none" style={[StyleSheet.absoluteFill]}>
        <Circle {...ring} stroke={ringBgColor} />
        {share > 0 && (
          <Circle
            {...ring}
            testID="donutArc"
            stroke={color}
            strokeDasharray={[share * length, length]}
            transform={`rotate(-90 ${radius} ${radius})`}
          />
        )}
      </Svg>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { alignItems: "center", justifyContent: "center" } });
