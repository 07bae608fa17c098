import { useEffect, useEffectEvent, useState } from "react";
import { useIsPageInFront } from "@/navigation/useIsPageInFront";
import { Overlay, type OverlayProps } from "@/platform/overlay";
import { SheetTurnsProvider, useSheetTurn } from "@/providers/SheetTurnsProvider";
import { appEmitter } from "@/services/appEmitter";
import { ShowMessageContext } from "@/ui/elements/form/showMessage";

export type ModalLayerProps = OverlayProps & {
  closeAction?: () => void;
  /** Closes without an answer, where `closeAction` gives one. */
  leave?: () => void;
  /** A press opened it: what lies in front is asked to close first. Otherwise it waits until that has left. */
  closesOthers?: boolean;
  /** It opens over whatever page is there. What a link has closed comes again, unanswered, on its own page. */
  overAnyPage?: boolean;
};

/**
 * What every frame stands on. A frame is seen over its own page only: one that opens by itself may have to wait for
 * it. Frames take turns, but one that is drawn inside another lies over it at once. Nothing is drawn before the
 * frame's turn. A link that is followed meanwhile, such as one of an e-mail, closes the frame, and so does the end of
 * the sign-in: it would cover the screen that opens.
 */
export const ModalLayer = ({
  visible,
  closeAction,
  leave = closeAction,
  closesOthers = false,
  overAnyPage = false,
  leaveTime,
  children,
  ...overlay
}: ModalLayerProps) => {
  const isPageInFront = useIsPageInFront();
  const [isPutOff, setIsPutOff] = useState(false);
  if (isPutOff && !visible) setIsPutOff(false);
  const hasPage = isPageInFront || (overAnyPage && !isPutOff);
  const isShown = useSheetTurn(visible && hasPage, closesOthers, closeAction);
  const leaveForScreen = useEffectEvent(() => (overAnyPage ? setIsPutOff(true) : leave?.()));
  // A frame for any page that still waits for its turn would open over the link's page.
  const covers = isShown || (visible && overAnyPage);
  useEffect(() => (covers ? appEmitter.on("leaveSheets", () => leaveForScreen()) : undefined), [covers]);
  return (
    // Only its owner's wish sets a frame in motion; with its page it goes at once.
    <Overlay visible={isShown} leaveTime={visible ? 0 : leaveTime} {...overlay}>
      <ShowMessageContext value={undefined}>
        <SheetTurnsProvider>{children}</SheetTurnsProvider>
      </ShowMessageContext>
    </Overlay>
  );
};
