import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { logger } from "@/services/logger";

/**
 * Applies the parent's text style to every direct child element. Properties that this style doesn't set stay the
 * child's.
 */
export const passDownStyle = (children: ReactNode, style: TextStyle): ReactNode =>
  Children.toArray(children).map((child) => {
    if (!isValidElement<{ style?: StyleProp<TextStyle> }>(child) || child.type === Fragment) return child;
    try {
      return cloneElement(child, { style: [child.props.style, style] });
    } catch (error) {
      logger.warn("A text's child could not be restyled", error);
      return child;
    }
  });
