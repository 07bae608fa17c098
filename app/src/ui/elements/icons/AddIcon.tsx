import Svg, { Circle, Path } from "react-native-svg";
import { getIconSize, type JacketSize, JacketSizes } from "@/ui/elements/product/jacketSizes";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type AddIconProps = {
  color?: string;
  size?: JacketSize;
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
};

export const AddIcon = ({
  color = ColorPalette.gray4,
  size = JacketSizes.Large,
  top = 0,
  right = 0,
  bottom = 0,
  left = 0,
}: AddIconProps) => (
  <Svg
    width={getIconSize(size)}
    height={getIconSize(size)}
    viewBox="0 0 32 32"
    fill="none"
    stroke={color}
    strokeWidth={2}
    strokeLinecap="round"
    style={[{ marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left }]}
  >
    <Circle cx={16} cy={16} r={14.33} />
    <Path d="M10.13 16H21.87M16 10.13V21.87" />
  </Svg>
);
