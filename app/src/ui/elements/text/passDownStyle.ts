import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { logger } from "@/services/logger";

/** Gives every direct child element the text style of its parent; what that style leaves open stays the child's. */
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
