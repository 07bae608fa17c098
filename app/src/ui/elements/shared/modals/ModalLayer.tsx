import { useEffect, useEffectEvent, useState } from "react";
import { useIsPageInFront } from "@/navigation/useIsPageInFront";
import { Overlay, type OverlayProps } from "@/platform/overlay";
import { SheetTurnsProvider, useSheetTurn } from "@/providers/SheetTurnsProvider";
import { appEmitter } from "@/services/appEmitter";
import { ShowMessageContext } from "@/ui/elements/form/showMessage";

export type ModalLayerProps = OverlayProps & {
  closeAction?: () => void;
  /** Closes the modal without an answer, for modals whose `closeAction` counts as one. */
  leave?: () => void;
  /**
   * For a modal that a press has opened: asks the one in front to close first. Otherwise it waits until that one has
   * closed.
   */
  closesOthers?: boolean;
  /**
   * Opens over whatever page is in front. If a followed link closes it, it opens again, unanswered, once its own page
   * is in front.
   */
  overAnyPage?: boolean;
};

/**
 * The base of all modals. A modal is only visible while its own page is in front, unless it is `overAnyPage`. Modals
 * take turns, and nothing is rendered before a modal's turn; but one that is rendered inside another opens over it at
 * once. A followed link, such as one from an e-mail, closes the modal, and so does an expired sign-in: otherwise it
 * would cover the screen that opens.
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
  // Includes an `overAnyPage` modal that still waits for its turn. Otherwise it would open over the link's page.
  const covers = isShown || (visible && overAnyPage);
  useEffect(() => (covers ? appEmitter.on("leaveSheets", () => leaveForScreen()) : undefined), [covers]);
  return (
    // The closing animation only runs when the owner closes the modal. When its page leaves, the modal disappears at
    // once.
    <Overlay visible={isShown} leaveTime={visible ? 0 : leaveTime} {...overlay}>
      <ShowMessageContext value={undefined}>
        <SheetTurnsProvider>{children}</SheetTurnsProvider>
      </ShowMessageContext>
    </Overlay>
  );
};
