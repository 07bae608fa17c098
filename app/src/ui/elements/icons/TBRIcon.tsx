import { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { IconDrawing } from "./IconDrawing";
import type { TabMarkProps } from "./TabMark";

/** A bookmark, filled while the book is on the list. The outline form changes its line colour only. */
export const TBRIcon = ({
  isActive = false,
  isDisabled = false,
  isOutline = false,
  ...props
}: TabMarkProps & { isOutline?: boolean }) => {
  const color = isActive ? ColorPalette.primary5 : isDisabled ? ColorPalette.gray4 : ColorPalette.black;
  return (
    <IconDrawing {...props} color={color} fill={isOutline ? "none" : isActive ? color : ColorPalette.white}>
      <Path d="M7.5 7C7.5 5.3 8.8 4 10.5 4H21.5C23.2 4 24.5 5.3 24.5 7V28L16 21.5L7.5 28Z" />
    </IconDrawing>
  );
};
