import { useEffect, useEffectEvent, useState } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import type { RichText } from "@/types";

export interface BoxRouteMessage {
  modalType?: string;
  modalMessage?: RichText;
}

/**
 * The message in the route's parameters, and the parameters that the header reads. Navigating to the open box again
 * replaces them all. A missing `isDualView` therefore means a new message, even if its text is the same.
 */
export const useBoxRoute = (isDualView: boolean, onError?: (message: BoxRouteMessage) => void) => {
  const { setParams } = useAppNavigation();
  const params = useRouteParams("boxPreview");
  const message: BoxRouteMessage = {
    modalType: (params.modalType as string) || undefined,
    modalMessage: (params.modalMessage as RichText) || undefined,
  };
  const [errorCount, setErrorCount] = useState(0);

  const isNew = params.isDualView === undefined;
  const receive = useEffectEvent(() => {
    if (message.modalType !== "error") return;
    setErrorCount((count) => count + 1);
    onError?.(message);
  });
  const showHeader = useEffectEvent(() => setParams({ hideBox: true, isDualView }));
  useEffect(() => {
    if (isNew) receive();
  }, [isNew]);
  useEffect(() => {
    if (isNew || params.isDualView !== isDualView) showHeader();
  }, [isNew, params.isDualView, isDualView]);

  return { message, errorCount };
};
