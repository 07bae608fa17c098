import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useRef } from "react";
import { Dimensions, View } from "react-native";
import { lifecycle } from "@/platform/lifecycle";
import { measurePosition } from "@/platform/position";

type InViewPortProps = {
  children?: ReactNode;
  disabled?: boolean;
  onChange?: (isInView: boolean) => void;
  /** Milliseconds between two measurements. */
  delay?: number;
};

/** How much of the content may lie above and below the window. */
const ABOVE = 200;
const BELOW = 300;

/** Calls `onChange` each time its content comes into view or leaves it, while its screen is in front. */
export const InViewPort = ({ children, disabled = false, onChange, delay = 100 }: InViewPortProps) => {
  const view = useRef<View>(null);
  const wasInView = useRef(false);
  const isInFront = useIsFocused();

  useEffect(() => {
    if (disabled) wasInView.current = false;
    if (disabled || !isInFront) return;
    let isWatching = true;
    const look = () => {
      // Measuring in the background would only keep a phone awake that plays a book with its screen off.
      if (lifecycle.current() === "background") return;
      measurePosition(view.current, (x, y, width, height) => {
        const window = Dimensions.get("window");
        const isInView =
          y + ABOVE >= 0 && y + height - BELOW <= window.height && x + width > 0 && x + width <= window.width;
        if (!isWatching || isInView === wasInView.current) return;
        wasInView.current = isInView;
        onChange?.(isInView);
      });
    };
    const timer = setInterval(look, delay);
    return () => {
      isWatching = false;
      clearInterval(timer);
    };
  }, [disabled, isInFront, delay, onChange]);

  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
};
