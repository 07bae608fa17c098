import { type ReactNode, useEffect, useId } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { forgetClosedPages } from "@/platform/overlay/systemPage";

const handlers = new Map<string, () => void>();
let touched = new Set<string>();

/**
 * Encloses the app and hears where each touch begins, also where a button takes it: whoever is asked on the way
 * down answers no. Those inside mark themselves after the root was asked, so it speaks once they have.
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

/** Tells of every touch that begins anywhere else. */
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
