import { useEffect, useState } from "react";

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
