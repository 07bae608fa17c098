import { useEffect, useState } from "react";
import type { OverlayProps } from "./types";

/** How long a layer slides where the platform doesn't do it. */
export const SLIDE_MS = 250;

/** True while `visible` is, and `time` longer. */
export const useLinger = (visible: boolean, time: number) => {
  const [isDrawn, setIsDrawn] = useState(visible);
  if (visible && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(() => setIsDrawn(false), time);
    return () => clearTimeout(timer);
  }, [visible, time]);
  return visible || (isDrawn && time > 0);
};

/** Whether a layer that slides by itself is still drawn. */
export const useSlidingLinger = ({ visible, slides, leaveTime = 0 }: OverlayProps) =>
  useLinger(visible, slides ? SLIDE_MS : leaveTime);
