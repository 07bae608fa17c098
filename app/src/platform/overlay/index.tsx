import { Modal } from "react-native";
import type { OverlayProps } from "./types";
import { useLinger } from "./useLinger";

export type { OverlayProps } from "./types";

/** Lays its children over the whole screen: the base of `ModalLayer` and of tooltips. */
export const Overlay = ({ visible, slides, leaveTime = 0, onBack, onEscape: _, ...props }: OverlayProps) => (
  <Modal
    visible={useLinger(visible, leaveTime)}
    transparent
    statusBarTranslucent
    animationType={slides ? "slide" : "none"}
    onRequestClose={onBack}
    {...props}
  />
);
