import { createContext, type ReactNode, useContext, useRef, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { logger } from "@/services/logger";

type UnskipContextValue = {
  isUnskipModalVisible: boolean;
  showUnskipModal: (isVisible: boolean) => void;
  /** The last unskip was refused or failed. */
  error: boolean;
  isPending: boolean;
  /** Runs the action only for a month that is skipped, and never twice at once. */
  unskip: (action: () => Promise<void>) => Promise<void>;
};

export const UnskipContext = createContext<UnskipContextValue>({
  isUnskipModalVisible: false,
  showUnskipModal: () => {},
  error: false,
  isPending: false,
  unskip: async () => {},
});

export const useUnskip = () => useContext(UnskipContext);

/** The state of the sheet in which members take back a skip. Any screen may open it. */
export const UnskipProvider = ({ children }: { children?: ReactNode }) => {
  const isSkipped = useAccount()?.account?.cycleActions?.cycleResponseIsSkip;
  const [isUnskipModalVisible, setIsVisible] = useState(false);
  const [error, setError] = useState(false);
  const [isPending, setIsPending] = useState(false);
  const isRunning = useRef(false);

  const showUnskipModal = (isVisible: boolean) => {
    if (isVisible) setError(false);
    setIsVisible(isVisible);
  };

  const unskip = async (action: () => Promise<void>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsPending(true);
    try {
      if (!isSkipped) throw new Error("The month is not skipped");
      await action();
      setIsVisible(false);
      setError(false);
    } catch (failure) {
      logger.warn("The skip was not taken back", failure);
      setError(true);
    } finally {
      isRunning.current = false;
      setIsPending(false);
    }
  };

  return (
    <UnskipContext value={{ isUnskipModalVisible, showUnskipModal, error, isPending, unskip }}>
      {children}
    </UnskipContext>
  );
};
