import { createContext, use, useEffect, useEffectEvent, useRef, useState } from "react";
import type { ModalProps } from "react-native";
import { useIsPageInFront } from "@/navigation/useIsPageInFront";

/** The page, or a `Modal` that may contain others. iOS lets each of them show one `Modal` at a time. */
interface Holder {
  held?: Holder;
}

const page: Holder = {};
const HolderContext = createContext(page);
const LEAVING_MS = 500;

/** Starts the next test without an open `Modal`. */
export const clearPage = () => {
  page.held = undefined;
};

/**
 * React Native's `Modal` as iOS treats it. One that was refused isn't tried again. One that closes while it shows
 * another closes only that one, and stays as an empty layer that takes every touch.
 */
const PhoneModal = ({ visible = true, onShow, children }: ModalProps) => {
  const holder = use(HolderContext);
  const isInWindow = useIsPageInFront();
  const [self] = useState<Holder>({});
  const [isShown, setIsShown] = useState(false);
  const hasAsked = useRef(false);

  const ask = useEffectEvent(() => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    if (holder.held) return;
    holder.held = self;
    setIsShown(true);
    onShow?.({} as never);
  });
  useEffect(() => {
    if (visible && isInWindow) ask();
  }, [visible, isInWindow]);

  useEffect(() => {
    if (!visible) return;
    return () => {
      hasAsked.current = false;
      setIsShown(false);
      const leaving = self.held ? self : holder;
      const gone = leaving.held;
      if (leaving === holder && gone !== self) return;
      setTimeout(() => {
        if (leaving.held === gone) leaving.held = undefined;
      }, LEAVING_MS);
    };
  }, [visible, holder, self]);

  return isShown && <HolderContext value={self}>{children}</HolderContext>;
};

const { Context } = jest.requireActual("react-native/Libraries/Modal/Modal").default;
export default Object.assign(PhoneModal, { Context });
