import { type ReactNode, use, useEffect, useRef } from "react";
import type { StyleProp, View, ViewStyle } from "react-native";
import { GlobalMessageBanner } from "@/ui/containers/banners/GlobalMessageBanner";
import { LiveRegion } from "@/ui/elements/shared/LiveRegion";
import { ShowMessageContext } from "./showMessage";

type ErrorProps = {
  children?: ReactNode;
  custom?: StyleProp<ViewStyle>;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
};

/** The error message of a rejected form. The page scrolls to it. */
const FormError = ({ children, custom, top = 10, bottom = 20, left = 0, right = 0 }: ErrorProps) => {
  const block = useRef<View>(null);
  const show = use(ShowMessageContext);
  const text = typeof children === "string" ? children : "";
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new text means that the form was rejected again
  useEffect(() => {
    if (block.current) show?.(block.current);
  }, [show, text]);
  return (
    <LiveRegion
      ref={block}
      accessibilityRole="alert"
      says={children}
      style={[{ marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right }, custom]}
    >
      <GlobalMessageBanner style="error-content" message={children} />
    </LiveRegion>
  );
};

export { FormError as Error };
