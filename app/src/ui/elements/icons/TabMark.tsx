import type { ReactNode } from "react";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { IconDrawing, type IconProps } from "./IconDrawing";

export type TabMarkProps = Omit<IconProps, "color"> & { isActive?: boolean; isDisabled?: boolean };

/** The three forms of a tab's mark: blue on a light fill when active, grey when disabled, else plain. */
export const TabMark = ({
  isActive = false,
  isDisabled = false,
  children,
  ...props
}: TabMarkProps & { children: ReactNode }) => (
  <IconDrawing
    {...props}
    color={isActive ? ColorPalette.primary5 : isDisabled ? ColorPalette.gray4 : ColorPalette.black}
    fill={isActive ? ColorPalette.primary1 : "none"}
  >
    {children}
  </IconDrawing>
);
