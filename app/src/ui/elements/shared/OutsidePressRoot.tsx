import { type ReactNode, useEffect, useId } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { forgetClosedPages } from "@/platform/overlay/systemPage";

const handlers = new Map<string, () => void>();
let touched = new Set<string>();

/**
 * Encloses the app, and calls the `onOutsidePress` of every `OutsideTouchHandler` that a touch misses. The capture
 * handlers see each touch, also one on a button, and run from the outside in. So the root waits until the handlers
 * inside have added themselves to `touched`.
 */
export const OutsidePressRoot = ({ children }: { children?: ReactNode }) => {
  const begin = () => {
    forgetClosedPages();
    const marks = new Set<string>();
    touched = marks;
    queueMicrotask(() => {
      for (const [id, press] of [...handlers]) if (!marks.has(id)) press();
    });
    return false;
  };
  return (
    <View onStartShouldSetResponderCapture={begin} style={look.root}>
      {children}
    </View>
  );
};

type OutsideTouchHandlerProps = ViewProps & { onOutsidePress: () => void; disabled?: boolean };

/** Calls `onOutsidePress` for every touch that begins outside it. */
export const OutsideTouchHandler = ({
  onOutsidePress,
  disabled = false,
  ...props
}: OutsideTouchHandlerProps) => {
  const id = useId();
  useEffect(() => {
    if (disabled) return;
    handlers.set(id, onOutsidePress);
    return () => void handlers.delete(id);
  }, [id, disabled, onOutsidePress]);
  return (
    <View
      {...props}
      onStartShouldSetResponderCapture={() => {
        touched.add(id);
        return false;
      }}
    />
  );
};

const look = StyleSheet.create({ root: { flex: 1 } });
