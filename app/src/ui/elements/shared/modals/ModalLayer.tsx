import { Overlay, type OverlayProps } from "@/platform/overlay";
import { SheetTurnsProvider, useSheetTurn } from "@/providers/SheetTurnsProvider";

export type ModalLayerProps = OverlayProps & {
  closeAction?: () => void;
  /** A press opened it: what lies in front is asked to close first. Otherwise it waits until that has left. */
  closesOthers?: boolean;
};

/**
 * What every frame stands on. Frames take turns, but one that is drawn inside another lies over it at once. Nothing
 * is drawn before the frame's turn.
 */
export const ModalLayer = ({
  visible,
  closeAction,
  closesOthers = false,
  children,
  ...overlay
}: ModalLayerProps) => {
  const isShown = useSheetTurn(visible, closesOthers, closeAction);
  return (
    <Overlay visible={isShown} {...overlay}>
      <SheetTurnsProvider>{children}</SheetTurnsProvider>
    </Overlay>
  );
};
